import { StyleSheet } from 'react-native';
import { CheckBox } from '@/modules/component/display/CheckBox';
import { px2dp } from '@/VyComponent/base/metrics';
import { FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';

interface OwnOnlyProps {
  value: boolean;
  onChange: (value: boolean) => void;
}

/** Narrows a list down to what the user created or is related to. */
export const OwnOnly = ({ value, onChange }: OwnOnlyProps) => (
  <VyTouch accessible={false} style={styles.box} onPress={() => onChange(!value)}>
    <CheckBox value={value} onChange={onChange} />
    <VyText selectable={false} style={styles.text}>
      仅看关联与我创建的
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
