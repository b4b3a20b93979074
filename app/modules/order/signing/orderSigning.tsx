import { StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import { pickSignMethod } from '@/modules/component/order/pickSignMethod';
import { ask } from '@/kit/screen/ask';
import { loadForNextStep } from '@/kit/screen/loadForNextStep';
import { refetchDetails, recordChanged } from '@/kit/screen/recordChanges';
import { runTask } from '@/kit/screen/runTask';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import type { OrderDetail } from '../OrderDetail';
import { ORDER_SIDES } from '../orderSides';

const SIGNING = {
  customer: {
    check: api.order.checkCustomerOrderSign,
    start: api.order.startCustomerOrderSign,
    change: api.order.switchCustomerOrderSign,
    notify: api.order.smsCustomerOrderSign,
  },
  tenant: {
    check: api.order.startSignCheck,
    start: api.order.setTenantOrderSign,
    change: api.order.setTenantOrderSign,
    notify: api.order.smsTenantOrderSign,
  },
};

export type SigningSide = keyof typeof SIGNING;

/** Starts the signing of an order, or changes the way in which it is signed. */
export async function chooseSigning(side: SigningSide, act: 'start' | 'change', order: OrderDetail) {
  const { id } = order;
  const endpoints = SIGNING[side];
  const found = await loadForNextStep(async () => ({ check: await endpoints.check({ id }) }));
  if (!found) return;

  /** Asks for a signing method until the server accepts one, or the user cancels. */
  const askForMethod = async (): Promise<void> => {
    const signMethod = await pickSignMethod({ orderType: side, data: found.check });
    if (!signMethod) return refetchDetails();
    await runTask(
      async () => {
        await endpoints[act]({ id, signMethod });
        recordChanged(id);
        if (signMethod === 'ONLINE_SIGN') await offerNotice(side, order);
      },
      {
        onFailed: message => {
          $toast(message);
          return askForMethod();
        },
      },
    );
  };
  await askForMethod();
}

/** The rows about the person who will be notified to sign. */
function signerRows(side: SigningSide, { basic }: OrderDetail): [label: string, value?: string][] {
  const { word, party } = ORDER_SIDES[side];
  return [
    [`${word}主体：`, basic?.[`${party}Name`]],
    [`${word}签约人：`, basic?.[`${party}SignerName`]],
    ['手机号：', basic?.[`${party}SignerPhone`]],
  ];
}

/** Offers to notify the other party that there is an order to sign. */
export async function offerNotice(side: SigningSide, order: OrderDetail): Promise<void> {
  const { word } = ORDER_SIDES[side];
  const wants = await ask({
    title: `${word}线上签约`,
    text: (
      <View style={styles.notice}>
        <VyImageView name="order_alert_tip" style={styles.picture} />
        <VyText style={styles.text}>可通知{word}登录 APP，完成订单签署</VyText>
        {signerRows(side, order).map(([label, value]) => (
          <View key={label} style={styles.row}>
            <VyText style={styles.label}>{label}</VyText>
            <VyText style={styles.value}>{value || '-'}</VyText>
          </View>
        ))}
      </View>
    ),
    confirm: `通知${word}签约`,
  });
  if (!wants) return;
  await runTask(async () => {
    if (!(await SIGNING[side].notify({ id: order.id }))) throw new Error('服务器开小差，请稍后再试~！');
    $toast(`订单已推送到${word}APP，并已短信通知${word}签约~！`);
  });
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: px2dp(10) },
  picture: { width: px2dp(44), height: px2dp(44) },
  text: { color: color.text_secondary, textAlign: 'center' },
  row: { width: '100%', flexDirection: 'row' },
  label: { width: '40%', color: color.text_tertiary, textAlign: 'right' },
  value: { flex: 1, textAlign: 'left' },
});
