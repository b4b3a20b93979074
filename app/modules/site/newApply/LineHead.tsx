import { StyleSheet, View } from 'react-native';
import type { CustomWidgetProps } from '@/form/fields';
import { CheckButton } from '@/kit/display/CheckButton';
import { TagRow } from '@/kit/display/TagRow';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import type { OrderLine } from './NewApplyStep1Data';

/** The heading of the fields for one model. Pressing it ticks or unticks the model. */
export function LineHead({ value, form, onChange }: CustomWidgetProps<boolean>) {
  const { deviceName, deviceLeasingTags, tags = deviceLeasingTags } = form.submitted.line as OrderLine;
  const press = () => onChange?.(!value);
  return (
    <VyTouch accessible={false} activeOpacity={0.7} style={styles.head} onPress={press}>
      <CheckButton checked={!!value} label={deviceName} onPress={press} />
      <View style={styles.texts}>
        <VyText selectable={false} numberOfLines={1} style={styles.name}>
          {deviceName}
        </VyText>
        <TagRow hollow color="red" tags={tags} />
      </View>
    </VyTouch>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', gap: px2dp(8), padding: px2dp(12), backgroundColor: color.white },
  texts: { flex: 1 },
  name: { fontWeight: '600' },
});
