import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { messageOf } from '@/api/messageOf';
import type { DialogHandle } from '@/app-components/Dialog';
import { ask } from '@/kit/screen/ask';
import { BottomActionBar } from '@/kit/screen/BottomActionBar';
import { LoadState } from '@/kit/screen/LoadState';
import { lookUp } from '@/kit/screen/lookUp';
import { runTask } from '@/kit/screen/runTask';
import { useInFront } from '@/kit/screen/useInFront';
import { remountOnNewParams } from '@/kit/screen/useParamsKey';
import { useParams } from '@/kit/screen/useParams';
import { useRequest } from '@/kit/screen/useRequest';
import { useShareModel } from '@/kit/share/ViewShareModelProvider';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyScroll } from '@/VyComponent/base/VyScroll';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import type { PaidForRow } from './paidFor';
import { paymentCard } from './paymentCard';
import { isPaid, type PayCodeRecord, paymentState } from './PayCodeRecord';
import { type Amount, type Payable, paymentKind, remainingAmount } from './paymentKinds';
import { PaymentSheet } from './PaymentSheet';
import { PosterDialog } from './PosterDialog';

declare module '@/services/screens' {
  interface Screens {
    PayCode: Payable & {
      /** False if the user can't change the amount. */
      editabled?: boolean;
      /** The payment by the last code didn't cover the amount due, so a new code is needed for the rest. */
      forRest?: boolean;
    };
  }
}

/** Shows the QR code with which a customer pays an order or a bill. */
export const PayCode = remountOnNewParams(function PayCode() {
  const { editabled = true, forRest = false, ...payable } = useParams<'PayCode'>();
  const [due, setDue] = useState(payable.amount2Received);
  const kind = paymentKind(payable);
  const [code, setCode] = useState<PayCodeRecord>();
  /** Whether the last code is already known to be paid. */
  const isSettled = useRef(false);
  const poster = useRef<DialogHandle>(null);
  const { showShareModel } = useShareModel();
  const whenInFront = useInFront();
  const amount = code?.payAmount ?? due;
  const nextAmount = isPaid(code) ? due : amount;

  const show = (current: PayCodeRecord) => {
    // An order keeps reporting a known payment, which mustn't be subtracted twice. A bill reports it once.
    const isNew = kind.isAlwaysNew || !isSettled.current;
    if (isPaid(current) && isNew) setDue(remainingAmount(due, current.payAmount));
    isSettled.current = isPaid(current);
    setCode(current);
  };

  const makeCode = async (payAmount: Amount, isNamed?: boolean) => {
    const objection = kind.refusalReason?.(payable, payAmount);
    if (objection) throw new Error(objection);
    // From here on, the former code may be invalid, so it is hidden.
    setCode({ payAmount });
    const stored = () => kind.currentCode(payable, due).catch(() => undefined);
    try {
      const made = await kind.newCode(payable, payAmount, isNamed);
      // An order's code has to be loaded separately. It exists even if that fails.
      show({ payAmount, ...made, ...(kind.isAlwaysNew ? undefined : await stored()) });
    } catch (failure) {
      // The code may exist all the same, or have been refused because the customer has just paid.
      const current = await stored();
      if (current) show(current);
      throw failure;
    }
  };

  /** Whether the customer has paid meanwhile. If so, the payment is shown, and no longer asked for. */
  const isPaidMeanwhile = async (): Promise<boolean> => {
    const current = isSettled.current ? undefined : await kind.currentCode(payable, due);
    if (!current || !isPaid(current)) return false;
    show(current);
    return true;
  };

  const enterAmount = (paidFor: PaidForRow[]) =>
    $navigate('PayCodeSet', {
      amount2Received: nextAmount,
      originPrice: payable.type === 'order' ? undefined : due,
      paidFor,
      makeCode: async named => void ((await isPaidMeanwhile()) || (await makeCode(named, true))),
    });

  const request = useRequest(async () => {
    const rows = await kind.paidFor(payable);
    if (!rows) return undefined;
    const current = kind.isAlwaysNew ? undefined : await kind.currentCode(payable);
    isSettled.current = isPaid(current);
    if (current && !(forRest && isPaid(current))) setCode(current);
    // The bank may refuse the amount. The user can then enter another one.
    else if (kind.isForDue && due) await makeCode(due).catch(error => $toast(messageOf(error)));
    else await whenInFront(() => enterAmount(rows));
    return rows;
  });

  const { data: paidFor } = request;
  if (!paidFor) {
    return (
      <View style={styles.screen}>
        <VyTitleBar title="收款码" />
        <LoadState request={request} />
      </View>
    );
  }

  const changeAmount = async () => {
    if ((await lookUp(isPaidMeanwhile)) === false) enterAmount(paidFor);
  };

  const renewCode = async () => {
    const text = '重新生产后原先二维码将失效，是否继续？';
    const mayBePaid = isPaid(code) || code?.billQRCodeUrl;
    if (mayBePaid && !(await ask({ title: '温馨提示', text }))) return;
    await runTask(async () => void ((await isPaidMeanwhile()) || (await makeCode(nextAmount))));
  };

  const sheet = { code, amount, paidFor, channels: kind.channels };
  const sharePoster = { title: '分享收款码图片', onPress: () => poster.current?.show() };
  // A code that is paid, expired or missing can't be shared.
  const canShare = !paymentState(code).over;

  return (
    <View style={styles.screen}>
      <VyTitleBar title="收款码" />
      <VyScroll style={styles.page} contentContainerStyle={styles.content}>
        <PaymentSheet
          {...sheet}
          edit={
            editabled && (
              <VyTouch accessibilityLabel="修改金额" onPress={changeAmount}>
                <VyImageView name="icon_device_edit" style={styles.pen} />
              </VyTouch>
            )
          }
        >
          <VyTouch style={styles.renew} onPress={nextAmount ? renewCode : changeAmount}>
            <VyText selectable={false} style={styles.link}>
              {amount ? '重新生成' : '设置金额'}
            </VyText>
          </VyTouch>
          {!!code?.payEndTime && <VyText style={styles.end}>有效期至{code.payEndTime}</VyText>}
        </PaymentSheet>
      </VyScroll>
      {payable.isLeague ? (
        <BottomActionBar
          title="分享到微信"
          disabled={!canShare || !code?.payOrderId}
          onPress={() => code && showShareModel({ params: paymentCard(paidFor, code, amount) })}
          subTitle={sharePoster.title}
          subDisabled={!canShare}
          subOnPress={sharePoster.onPress}
        />
      ) : (
        <BottomActionBar {...sharePoster} disabled={!canShare} />
      )}
      <PosterDialog ref={poster} name="收款码">
        <PaymentSheet {...sheet} />
      </PosterDialog>
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { flex: 1 },
  content: { flexGrow: 1 },
  pen: { width: px2dp(15), height: px2dp(15) },
  renew: { marginTop: px2dp(8) },
  link: { color: '#3377FF', fontSize: px2dp(13) },
  end: { marginTop: px2dp(4), color: '#999999', fontSize: px2dp(12) },
});
