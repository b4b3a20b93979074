import { StyleSheet, View } from 'react-native';
import { Placeholder } from '@/VyComponent/base/list/Placeholder';
import { color } from '@/VyComponent/base/theme';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';

interface MissingParameterProps {
  title: string;
  /** What comes first. */
  text: string;
}

/** In place of a screen that a push or a web page has named without what it is about. */
export const MissingParameter = ({ title, text }: MissingParameterProps) => (
  <View style={styles.screen}>
    <VyTitleBar title={title} />
    <Placeholder icon="empty" text={text} />
  </View>
);

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: color.white } });
