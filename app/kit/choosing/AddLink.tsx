import { StyleSheet, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';

interface AddLinkProps {
  text: string;
  link: string;
  onPress: () => void;
}

/** A link for users who can't find what they are looking for. */
export const AddLink = ({ text, link, onPress }: AddLinkProps) => (
  <View style={styles.line}>
    <VyText style={styles.text}>{text}</VyText>
    <VyTouch onPress={onPress}>
      <VyText selectable={false} style={styles.link}>
        {link}
      </VyText>
    </VyTouch>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', paddingHorizontal: px2dp(15), paddingVertical: px2dp(10) },
  text: { color: color.text_tertiary },
  link: { color: '#6699ff' },
});
