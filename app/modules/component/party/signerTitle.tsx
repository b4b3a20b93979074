import { StyleSheet, View } from 'react-native';
import { TEL } from '@/services/phone/TEL';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import type { InfoCardHeader } from '@/kit/InfoCard/CardHeader';
import { LINE_HIT_AREA } from '@/kit/values/TextValue';

interface Signer {
  contractSignerName?: string;
  contractSignerPhone?: string;
}

/**
 * The head of a party's card in a list: the signer and their phone number. With `canCall`, a press on the icon dials
 * it.
 */
export function signerTitle(
  { contractSignerName: title, contractSignerPhone }: Signer,
  { canCall }: { canCall?: boolean } = {},
): InfoCardHeader {
  if (!contractSignerPhone || !(canCall || title)) return { title };
  return {
    title,
    titleStyle: styles.name,
    titleRightView: (
      <View style={styles.phone}>
        <VyText selectable={false} style={styles.number}>
          {contractSignerPhone}
        </VyText>
        <VyImageView
          name="form_icon_phone"
          accessibilityLabel={canCall ? '拨打电话' : undefined}
          hitArea={LINE_HIT_AREA}
          style={styles.icon}
          onPress={canCall ? () => TEL(contractSignerPhone) : undefined}
        />
      </View>
    ),
  };
}

const styles = StyleSheet.create({
  name: { flexGrow: 0, flexBasis: 'auto' },
  // A long name shrinks, the phone number doesn't.
  phone: {
    flexGrow: 1,
    flexShrink: 0,
    marginLeft: px2dp(8),
    flexDirection: 'row',
    alignItems: 'center',
    gap: px2dp(4),
  },
  number: { color: color.text_tip_blue, fontSize: FontSize.fs_14 },
  icon: { width: px2dp(14), height: px2dp(14) },
});
