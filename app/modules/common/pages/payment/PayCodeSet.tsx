/*
 * Asks for an amount, checks it against the highest one allowed, and has the caller make the code.
 * The caller passes `makeCode` as a parameter, so this screen doesn't know what kind of payment it
 * serves. It goes back only once the code has been made; after a failure the user stays here with
 * the amount still filled in.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card, CardSection } from '@/app-components/Card';
import { LabelValueCard } from '@/app-components/LabelValueCard';
import { BottomActionBar } from '@/kit/screen/BottomActionBar';
import { runTask } from '@/kit/screen/runTask';
import { useParams } from '@/kit/screen/useParams';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyInput } from '@/VyComponent/base/VyInput';
import { VyScroll } from '@/VyComponent/base/VyScroll';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';
import { amountProblem } from './amountProblem';
import type { PaidForRow } from './paidFor';
import type { Amount } from './paymentKinds';

declare module '@/services/screens' {
  interface Screens {
    PayCodeSet: {
      /** The amount to prefill. */
      amount2Received?: Amount;
      /** The highest amount allowed. */
      originPrice?: Amount;
      /**
       * What is being paid for, shown as rows below the input. A row with an empty value shows
       * "-".
       */
      paidFor: PaidForRow[];
      /**
       * Gets the amount as the text typed in. The promise must settle only when the work is done,
       * because the screen waits for it before going back, and it must reject on failure.
       */
      makeCode: (amount: string) => Promise<void>;
    };
  }
}

/** Asks for an amount and makes the code for it. */
export function PayCodeSet() {
  // The fallback has rows only, so the other parameters may be undefined here. That is why
  // `makeCode` is called with `?.` below.
  const { amount2Received, originPrice, paidFor = [], makeCode } = useParams<'PayCodeSet'>({ paidFor: [] });
  // `??` replaces just null and undefined, so an amount of 0 is prefilled as "0" and a missing one
  // leaves the input empty. Later changes to the parameter don't affect the input.
  const [amount, setAmount] = useState(String(amount2Received ?? ''));

  const make = () =>
    runTask(async () => {
      // Yields a message if the amount can't be accepted. Throwing it ends the task before a code
      // is made and leaves the message to `runTask`.
      const problem = amountProblem(amount, originPrice);
      if (problem) throw new Error(problem);
      await makeCode?.(amount);
      $goBack();
    });

  return (
    <View style={styles.screen}>
      <VyTitleBar title="设置金额" />
      <VyScroll style={styles.page} contentContainerStyle={styles.content}>
        <Card>
          <CardSection>
            <VyText style={styles.title}>收款金额</VyText>
            <View style={styles.row}>
              <VyText style={styles.yuan}>￥</VyText>
              <VyInput
                autoFocus
                keyboardType="numeric"
                placeholder="请填写收款金额"
                value={amount}
                onChangeText={setAmount}
                style={styles.input}
                textStyle={styles.amount}
              />
            </View>
            <VyText style={styles.hint}>*因不同渠道支付限制，推荐收款金额设置1万以内</VyText>
          </CardSection>
        </Card>
        <LabelValueCard
          labelWidth={px2dp(86)}
          data={paidFor.map(({ label, value }) => ({ label, value: value || '-' }))}
        />
      </VyScroll>
      <BottomActionBar title="生成二维码" onPress={make} />
    </View>
  );
}

/**
 * `input` takes the width that the currency sign leaves in the row.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.bg_secondary },
  page: { flex: 1 },
  content: { gap: px2dp(10), padding: px2dp(10) },
  title: { fontSize: px2dp(16), fontWeight: 'bold' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: px2dp(8),
    borderBottomWidth: 1,
    borderBottomColor: '#EEEEEE',
  },
  yuan: { fontSize: px2dp(22) },
  input: { flex: 1, height: px2dp(52) },
  amount: { fontSize: px2dp(24) },
  hint: { marginTop: px2dp(8), color: '#E60000', fontSize: px2dp(12) },
});
