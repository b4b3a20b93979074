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
    /** The checkout page of a bill has done its part. */
    H5_WRITE_OFF_RESULT: {
      billId?: unknown;
      /** What is left to pay; missing when that is nothing. */
      needToPaidAmount?: unknown;
      payAmount?: unknown;
      /** "CODE", or else a transfer. */
      paymentMethod?: unknown;
    };
  }
}

/** More than that goes by transfer. */
const HIGHEST_BY_CODE = 100_000;

type Payable = Bill | OpenBill;

const totalsOf = (bill: Partial<OpenBill>) => bill.summary ?? bill;

const isPayable = billHasStatus('CONFIRMED', 'PAY_IN_THE', 'PAY_PART_SUCCESS');

/** Merchants' bills are settled elsewhere. */
export const mayPay = (bill: Payable, side: BillSide): boolean =>
  isCustomerBill(side) && isPayable(bill) && userStore.checkAuthority(Authority.billCenter.pay);

/** What the customer has to pay now. */
export function amountDue(bill: Partial<OpenBill>): number | string | undefined {
  const { amount2Received, custAmount2Received } = totalsOf(bill);
  return isIntermediateMode(bill.cooperationMode) ? amount2Received : custAmount2Received;
}

/** Leads to where a customer pays the bill: a code, the account for a transfer, or the checkout page. */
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
/** The screen that has led to the checkout page. */
let opener = '';

/**
 * For the screens that lead to the checkout page: once they are back in front, it has closed. It stays open below a bill
 * that a notification has opened.
 */
export const useCheckout = () =>
  useWhileFocused(
    useCallback(() => {
      if (!appShell.isInterrupted(opener)) endCheckout();
    }, []),
  );

/** Opens the checkout page, whose outcome counts once, and only for this bill. */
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

/** An amount as a page tells it: a missing one is 0, and nothing stands for what is no amount. */
function parseAmount(sent: unknown = 0): number | undefined {
  const amount = Number(sent);
  return Number.isFinite(amount) && amount >= 0 ? amount : undefined;
}
