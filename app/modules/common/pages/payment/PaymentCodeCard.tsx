import { Image } from 'expo-image';
import { type ReactNode, useState } from 'react';
import { Image as PlainImage, StyleSheet, View } from 'react-native';
import { LabelValue } from '@/app-components/LabelValue';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import { images } from '@/VyComponent/common/images/images';
import type { PaidForRow } from './paidFor';
import { type PayCodeRecord, paymentState } from './PayCodeRecord';
import type { Amount } from './paymentKinds';

interface PaymentCodeCardProps {
  code?: PayCodeRecord;
  amount?: Amount;
  /** Names the apps that can pay. */
  channels: string;
  paidFor: PaidForRow[];
  /** Shown below the code. */
  children?: ReactNode;
  /** Shown next to the amount. */
  edit?: ReactNode;
}

/** The code with the amount and what it is for, as the customer sees it. */
export function PaymentCodeCard({ code, amount, channels, paidFor, children, edit }: PaymentCodeCardProps) {
  const { label, over } = paymentState(code);
  return (
    <View style={styles.ground}>
      <Image source={images.back_bill} style={StyleSheet.absoluteFill} />
      <View style={styles.card}>
        <VyImageView name="bill_logo" style={styles.logo} />
        <CodePicture address={code?.billQRCodeUrl} over={over} />
        <VyText style={styles.channels}>{channels}</VyText>
        {children}
      </View>
      <View style={styles.band}>
        <Image source={images.codebackg} style={StyleSheet.absoluteFill} contentFit="fill" />
        <View style={styles.amountRow}>
          <VyText style={styles.amount}>
            <VyText style={styles.yuan}>¥</VyText>
            {amount ?? '-'}
          </VyText>
          {edit}
        </View>
        <VyText style={styles.state}>{label}</VyText>
      </View>
      <View style={styles.paidFor}>
        {paidFor.map(({ key, label, value }) => (
          <LabelValue
            key={key}
            horizontal
            labelWidth={px2dp(90)}
            label={label}
            value={value || '-'}
            valueStyle={styles.value}
          />
        ))}
      </View>
      <Image source={images.codebackg2} style={styles.edge} contentFit="fill" />
    </View>
  );
}

/** The picture is loaded separately. If that fails, the user can retry by tapping it. */
function CodePicture({ address, over }: { address?: string; over?: string }) {
  const [lost, setLost] = useState<string>();
  const isLost = address !== undefined && address === lost;
  return (
    <View style={styles.code}>
      {!isLost && (
        // On Android, capturing a view as a picture fails if expo-image draws a photo in it.
        <PlainImage
          source={{ uri: address }}
          style={styles.code}
          accessibilityLabel="收款码"
          onError={() => setLost(address)}
        />
      )}
      {(over || isLost) && (
        <View style={styles.veil}>
          <VyText style={styles.over} onPress={over ? undefined : () => setLost(undefined)}>
            {over ?? '二维码加载失败，点击重试'}
          </VyText>
        </View>
      )}
    </View>
  );
}

const CODE = px2dp(195);

const styles = StyleSheet.create({
  ground: {
    flexGrow: 1,
    paddingHorizontal: px2dp(15),
    paddingVertical: px2dp(13),
    backgroundColor: '#FFD200',
  },
  card: {
    alignItems: 'center',
    paddingVertical: px2dp(12),
    paddingHorizontal: px2dp(10),
    borderRadius: px2dp(8),
    backgroundColor: 'white',
  },
  logo: { width: px2dp(128), height: px2dp(36) },
  code: { width: CODE, height: CODE },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
  },
  over: { fontSize: px2dp(12) },
  channels: { marginTop: px2dp(8), color: '#666666', fontSize: px2dp(13) },
  band: { height: px2dp(120), alignItems: 'center', justifyContent: 'center' },
  amountRow: { flexDirection: 'row', alignItems: 'center', gap: px2dp(8) },
  yuan: { color: '#D92500', fontSize: px2dp(18), fontWeight: 'bold' },
  amount: { color: '#D92500', fontSize: px2dp(24), fontWeight: 'bold' },
  state: { marginTop: px2dp(6), fontSize: px2dp(16) },
  paidFor: { minHeight: px2dp(140), gap: px2dp(8), padding: px2dp(15), backgroundColor: 'white' },
  value: { fontSize: px2dp(13) },
  edge: { width: '100%', height: px2dp(6) },
});
