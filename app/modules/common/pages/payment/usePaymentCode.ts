import { useRef, useState } from 'react';
import { messageOf } from '@/api/messageOf';
import { ask } from '@/kit/screen/ask';
import { loadForNextStep } from '@/kit/screen/loadForNextStep';
import { runTask } from '@/kit/screen/runTask';
import { useInFront } from '@/kit/screen/useInFront';
import { useRequest } from '@/kit/screen/useRequest';
import type { PaidForRow } from './paidFor';
import { isPaid, type PayCodeRecord } from './PayCodeRecord';
import { type Amount, type Payable, paymentKind, remainingAmount } from './paymentKinds';

/** The code with which a customer pays an order or a bill, and what the user can do with it. */
export function usePaymentCode(payable: Payable, forRest: boolean) {
  const [due, setDue] = useState(payable.amount2Received);
  const kind = paymentKind(payable);
  const [code, setCode] = useState<PayCodeRecord>();
  /** Whether the last code is already known to be paid. */
  const isSettled = useRef(false);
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

  const changeAmount = async () => {
    if ((await loadForNextStep(isPaidMeanwhile)) === false) enterAmount(request.data ?? []);
  };

  const renewCode = async () => {
    if (!nextAmount) return changeAmount();
    const text = '重新生产后原先二维码将失效，是否继续？';
    const mayBePaid = isPaid(code) || code?.billQRCodeUrl;
    if (mayBePaid && !(await ask({ title: '温馨提示', text }))) return;
    await runTask(async () => void ((await isPaidMeanwhile()) || (await makeCode(nextAmount))));
  };

  return {
    /** Loads what is paid for. */
    request,
    code,
    amount,
    channels: kind.channels,
    changeAmount,
    renewCode,
  };
}
