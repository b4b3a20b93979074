import { StyleSheet } from 'react-native';
import { CheckBox } from '../display/CheckBox';
import { px2dp } from '@/VyComponent/base/metrics';
import { FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';

interface OwnOnlyProps {
  text: string;
  value: boolean;
  onChange: (value: boolean) => void;
}

/** A checkbox that narrows a list down to the user's own records. Shown beside the number of rows. */
export const OwnOnly = ({ text, value, onChange }: OwnOnlyProps) => (
  <VyTouch accessible={false} style={styles.box} onPress={() => onChange(!value)}>
    <CheckBox label={text} value={value} onChange={onChange} />
    <VyText selectable={false} style={styles.text}>
      {text}
    </VyText>
  </VyTouch>
);

const styles = StyleSheet.create({
  box: {
    marginLeft: 'auto',
    flexDirection: 'row',
    alignItems: 'center',
    gap: px2dp(6),
    paddingHorizontal: px2dp(12),
    paddingVertical: px2dp(6),
  },
  text: { fontSize: FontSize.fs_12 },
});
