import { useCallback } from 'react';
import { isIntermediateMode } from '@/modules/component/opportunity/cooperationMode';
import { recordChanged } from '@/kit/screen/recordChanges';
import { events } from '@/services/events';
import { appShell } from '@/services/appShell';
import { pagePath } from '@/services/webPages/pageAddress';
import { Authority } from '@/stores/Authority';
import { userStore } from '@/stores/userStore';
import { useWhileFocused } from '@/VyComponent/base/useWhileFocused';
import type { Bill, OpenBill } from '../Bill';
import { type BillSide, isCustomerBill } from '../billSides';
import { billHasStatus } from '../billState';

declare module '@/services/events' {
  interface AppEvents {
    /** The user has finished on the checkout page of a bill. */
    H5_WRITE_OFF_RESULT: {
      billId?: unknown;
      /** The amount still to be paid; missing if there is none. */
      needToPaidAmount?: unknown;
      payAmount?: unknown;
      /** "CODE" for a payment code. Anything else means a transfer. */
      paymentMethod?: unknown;
    };
  }
}

/** The highest amount in yuan that can be paid by code. More has to be paid by transfer. */
const HIGHEST_BY_CODE = 100_000;

type Payable = Bill | OpenBill;

const totalsOf = (bill: Partial<OpenBill>) => bill.summary ?? bill;

const isPayable = billHasStatus('CONFIRMED', 'PAY_IN_THE', 'PAY_PART_SUCCESS');

/** Whether the user can pay a bill in the app. Merchants' bills are settled elsewhere. */
export const mayPay = (bill: Payable, side: BillSide): boolean =>
  isCustomerBill(side) && isPayable(bill) && userStore.checkAuthority(Authority.billCenter.pay);

/** What the customer has to pay now. */
export function amountDue(bill: Partial<OpenBill>): number | string | undefined {
  const { amount2Received, custAmount2Received } = totalsOf(bill);
  return isIntermediateMode(bill.cooperationMode) ? amount2Received : custAmount2Received;
}

/** Opens the screen for paying a bill: the payment code, the account for a transfer, or the checkout page. */
export function payBill(bill: Payable): void {
  const { id: billId } = bill;
  const { amount2Received } = totalsOf(bill);
  if (!isIntermediateMode(bill.cooperationMode)) return openCheckout(billId, amount2Received);
  if (Number(amount2Received ?? 0) > HIGHEST_BY_CODE) $navigate('PayInfo', { billId, type: 'customer' });
  else {
    const exactly = { amount2Received, editabled: false, intermediateMode: true };
    $navigate('PayCode', { billId, type: 'customer', ...exactly });
  }
}

let endCheckout = () => {};
/** The screen that opened the checkout page. */
let opener = '';

/**
 * For screens that open the checkout page. Once such a screen is in front again, the page has been closed, and its
 * result is no longer accepted. That isn't so for a bill that a notification opens: the page is still open below it.
 */
export const useCheckout = () =>
  useWhileFocused(
    useCallback(() => {
      if (!appShell.isInterrupted(opener)) endCheckout();
    }, []),
  );

/** Opens the checkout page. Its result is accepted only once, and only for this bill. */
function openCheckout(billId: string, amount2Received?: number | string): void {
  endCheckout();
  opener = appShell.currentScreenId() ?? '';
  endCheckout = events.on('H5_WRITE_OFF_RESULT', result => {
    const [left, paid] = [parseAmount(result.needToPaidAmount), parseAmount(result.payAmount)];
    if (String(result.billId) !== String(billId) || left === undefined || paid === undefined) return;
    endCheckout();
    recordChanged(billId);
    if (left === 0) $push('CustomWebView', { uri: pagePath`/bill/payment-result?payAmount=${paid}` });
    else if (result.paymentMethod === 'CODE') {
      $replace('PayCode', { billId, type: 'customer', amount2Received: left });
    } else $replace('PayInfo', { billId, type: 'customer' });
  });
  $navigate('CustomWebView', {
    uri: pagePath`/bill/checkout/customer/${billId}`,
    par: { billId, type: 'customer', amount2Received },
  });
}

/** Parses an amount from the web page: 0 if it is missing, undefined if it is invalid. */
function parseAmount(sent: unknown = 0): number | undefined {
  const amount = Number(sent);
  return Number.isFinite(amount) && amount >= 0 ? amount : undefined;
}
