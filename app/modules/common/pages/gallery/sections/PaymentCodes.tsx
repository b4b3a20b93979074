/*
 * Offers a button for each way to open the PayCode screen, for orders and for bills. A press
 * navigates with the parameters of that case.
 */
import { VyButton } from '@/VyComponent/base/VyButton';
import { Sample } from '../Sample';

const bill = { type: 'customer', billId: '610001', amount2Received: 3200.5 };

const samples = {
  订单: () => $navigate('PayCode', { type: 'order', id: '350001' }),
  联营订单: () =>
    $navigate('PayCode', { type: 'order', id: '370001', isLeague: true, amount2Received: 5000 }),
  账单: () => $navigate('PayCode', bill),
  // The flags come after the spread, so they add to the shared bill without changing it for the
  // other button.
  居间账单: () => $navigate('PayCode', { ...bill, intermediateMode: true, editabled: false }),
};

/** These codes can be paid on the page /outside of the local gateway. */
export const PaymentCodes = () => (
  <Sample name="PayCode" row>
    {Object.entries(samples).map(([title, open]) => (
      <VyButton key={title} size="medium" theme="secondary" title={title} onPress={open} />
    ))}
  </Sample>
);
