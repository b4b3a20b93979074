import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyGradients } from '@/VyComponent/base/VyGradients';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyScroll } from '@/VyComponent/base/VyScroll';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';
import { VyTouch } from '@/VyComponent/base/VyTouch';

interface OrderCreatedPageProps {
  rows: InfoCardItem[];
  /** `NextSteps` and `SigningHint`s. */
  children: ReactNode;
}

/** Shown after an order was created: its data, and the next steps. */
export const OrderCreatedPage = ({ rows, children }: OrderCreatedPageProps) => (
  <View style={styles.screen}>
    <VyTitleBar type="ONLY_SAFE_VIEW" />
    <VyTouch style={styles.done} onPress={() => $goBack()}>
      <VyText selectable={false}>完成</VyText>
    </VyTouch>
    <VyScroll contentContainerStyle={styles.content}>
      <VyImageView name="order_create_success" style={styles.picture} />
      <VyText style={styles.title}>创建成功</VyText>
      <InfoCard horizontalLayout linearTitle="订单信息" content={rows} style={styles.card} />
      {children}
    </VyScroll>
  </View>
);

export const NextSteps = ({ children }: { children: ReactNode }) => (
  <View style={styles.buttons}>{children}</View>
);

export const SigningHint = ({ heading, text }: { heading: string; text: string }) => (
  <View style={styles.hint}>
    <View style={styles.headingRow}>
      <VyGradients colors={[color.white, BLUE]} style={styles.line} />
      <VyText style={styles.heading}>{heading}</VyText>
      <VyGradients colors={[BLUE, color.white]} style={styles.line} />
    </View>
    <VyText style={styles.text}>{text}</VyText>
  </View>
);

const BLUE = '#E3ECFF';

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.white },
  done: { alignSelf: 'flex-end', padding: px2dp(12) },
  content: { alignItems: 'center', paddingHorizontal: px2dp(16), paddingBottom: px2dp(24) },
  picture: { width: px2dp(54), height: px2dp(54) },
  title: { marginTop: px2dp(16), color: '#00BE4F', fontSize: FontSize.fs_18 },
  card: { width: '100%', marginTop: px2dp(18), backgroundColor: '#F8F9FA' },
  hint: { marginTop: px2dp(24), gap: px2dp(8) },
  headingRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: px2dp(20) },
  line: { width: px2dp(70), height: px2dp(3) },
  heading: { fontWeight: 'bold', textAlign: 'center' },
  text: { color: color.text_secondary, lineHeight: px2dp(26), textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: px2dp(10), marginTop: px2dp(24) },
});
