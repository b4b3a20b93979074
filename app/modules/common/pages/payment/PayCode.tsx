/*
 * Shows a payment code with its amount and lets the user renew it, change the amount or share it.
 * `usePaymentCode` supplies the state and the operations; this component decides what to show for
 * them. Until the data has loaded, only the title and the load state appear. After that the same
 * card is rendered twice, on the page with its controls and in the poster dialog without them.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DialogHandle } from '@/app-components/Dialog';
import { BottomActionBar } from '@/kit/screen/BottomActionBar';
import { LoadState } from '@/kit/screen/LoadState';
import { remountOnNewParams } from '@/kit/screen/useParamsKey';
import { useParams } from '@/kit/screen/useParams';
import { useShareModel } from '@/kit/share/ViewShareModelProvider';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyScroll } from '@/VyComponent/base/VyScroll';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { paymentCard } from './paymentCard';
import { paymentState } from './PayCodeRecord';
import type { Payable } from './paymentKinds';
import { PaymentCodeCard } from './PaymentCodeCard';
import { PosterDialog } from './PosterDialog';
import { usePaymentCode } from './usePaymentCode';

/**
 * Merges into the app's `Screens` interface, which gives `useParams` the type of this screen's
 * parameters.
 */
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
  // `editabled` and `forRest` are taken out here, so `payable` holds just what identifies the
  // payment. Leaving out `editabled` means that the amount can be changed.
  const { editabled = true, forRest = false, ...payable } = useParams<'PayCode'>();
  const { request, code, amount, channels, changeAmount, renewCode } = usePaymentCode(payable, forRest);
  const poster = useRef<DialogHandle>(null);
  const { showShareModel } = useShareModel();

  // All hooks are called above this point. The early return below would otherwise change their
  // number between renders, which React forbids.
  const { data: paidFor } = request;
  if (!paidFor) {
    return (
      <View style={styles.screen}>
        <VyTitleBar title="收款码" />
        <LoadState request={request} />
      </View>
    );
  }

  // Given to both cards, so the poster shows the same code and amount as the page. `edit` and the
  // children are left out there, which keeps the buttons off the shared picture.
  const card = { code, amount, paidFor, channels };
  // The only button for an ordinary payment, and the second one for a league payment, whose first
  // button shares to WeChat.
  const sharePoster = { title: '分享收款码图片', onPress: () => poster.current?.show() };
  // A code that is paid, expired or missing can't be shared.
  const canShare = !paymentState(code).over;

  // The link below the code calls `renewCode` whether or not there is an amount; only its text
  // changes. A league payment can be shared to WeChat only if its code also has a `payOrderId`,
  // while the poster doesn't need one. So a valid code without that id leaves the second button
  // enabled and the first disabled.
  return (
    <View style={styles.screen}>
      <VyTitleBar title="收款码" />
      <VyScroll style={styles.page} contentContainerStyle={styles.content}>
        <PaymentCodeCard
          {...card}
          edit={
            editabled && (
              <VyTouch accessibilityLabel="修改金额" onPress={changeAmount}>
                <VyImageView name="icon_device_edit" style={styles.pen} />
              </VyTouch>
            )
          }
        >
          <VyTouch style={styles.renew} onPress={renewCode}>
            <VyText selectable={false} style={styles.link}>
              {amount ? '重新生成' : '设置金额'}
            </VyText>
          </VyTouch>
          {!!code?.payEndTime && <VyText style={styles.end}>有效期至{code.payEndTime}</VyText>}
        </PaymentCodeCard>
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
        <PaymentCodeCard {...card} />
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
