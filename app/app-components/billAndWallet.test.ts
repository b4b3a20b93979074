import { billFlags } from './useBill';
import { walletFlags } from './useWallet';

const raised = (flags: object) =>
  Object.entries(flags)
    .filter(([, value]) => value === true)
    .map(([name]) => name);

test.each([
  [{}, []],
  [{ status: 'CONFIRMED' }, ['hasConfirmed', 'pendingPayment', 'pendingSettlement']],
  [{ status: 'PAY_IN_THE' }, ['pendingPayment']],
  [{ status: 'PAY_PART_SUCCESS', customerStatus: 'CONFIRMED' }, ['hasCustomerConfirmed', 'hasPaid']],
  [
    { tenantStatus: 'APPROVING', confirmType: 'ELECTRONIC' },
    ['pendingMerchantConfirmation', 'isElectronicConfirmation'],
  ],
])('a bill with %j has the flags %j', (bill, flags) => expect(raised(billFlags(bill))).toEqual(flags));

test.each([
  [{}, ['pendingAccountOpening']],
  [{ accountState: 'WAITING_AUDIT', thirdRegisterStatus: '8' }, ['pendingApproval', 'pendingActivation']],
  [{ accountState: 'WAITING_AUDIT', thirdRegisterStatus: '9' }, ['pendingApproval']],
  [{ accountState: 'OPEN_BANK_SUCESS' }, ['openAccountSuccessfully']],
])('a wallet with %j has the flags %j', (account, flags) =>
  expect(raised(walletFlags(account))).toEqual(flags),
);
