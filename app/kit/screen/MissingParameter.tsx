import { StyleSheet, View } from 'react-native';
import { Placeholder } from '@/VyComponent/base/list/Placeholder';
import { color } from '@/VyComponent/base/theme';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';

interface MissingParameterProps {
  title: string;
  /** Tells the user what to do first. */
  text: string;
}

/** Shown instead of a screen that a notification or a web page has opened without what it needs. */
export const MissingParameter = ({ title, text }: MissingParameterProps) => (
  <View style={styles.screen}>
    <VyTitleBar title={title} />
    <Placeholder icon="empty" text={text} />
  </View>
);

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: color.white } });
