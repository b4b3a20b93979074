import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WidgetProps } from '@/form/fields';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyButton } from '@/VyComponent/base/VyButton';
import { VyText } from '@/VyComponent/base/VyText';
import type { Owner } from './deviceForm';
import { replaceWithOwner } from './replaceWithOwner';

/** Names the merchant for whom the device is entered. */
export const OwnerNote = ({ value }: WidgetProps<Owner>) => (
  <Note name={value?.merchantName} text="您当前正在为该商户录入设备" />
);

/** Names the other merchant whom the device belongs to, with a button to go there. */
export const ForeignOwner = ({ value }: WidgetProps<Owner>) => (
  <Note name={value?.merchantName} text={`当前设备属于【${value?.merchantName || '-'}】`}>
    <VyButton
      title="立即前往"
      size="list_btn"
      style={styles.button}
      onPress={() => replaceWithOwner(value?.merchantId)}
    />
  </Note>
);

const Note = ({ name, text, children }: { name?: string; text: string; children?: ReactNode }) => (
  <View style={styles.note}>
    <VyText style={styles.name}>{name || '-'}</VyText>
    <View style={styles.line}>
      <VyText style={styles.text}>{text}</VyText>
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  note: { paddingHorizontal: px2dp(8), paddingVertical: px2dp(12), gap: px2dp(4) },
  name: { fontSize: FontSize.fs_16, fontWeight: '600' },
  line: { flexDirection: 'row', alignItems: 'center', gap: px2dp(8) },
  text: { flex: 1, fontSize: FontSize.fs_13, color: color.text_tertiary },
  button: { paddingHorizontal: px2dp(12), borderRadius: px2dp(13) },
});
