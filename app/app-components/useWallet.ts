import { useMemo } from 'react';

interface WalletAccount {
  accountState?: string;
  availableBalance?: number | string;
  /** The state of the registration with the payment service. */
  thirdRegisterStatus?: string;
}

/** The states in which the user still has to do something at the payment service. */
const TO_ACTIVATE = ['8', '10'];

export function walletFlags(account: WalletAccount) {
  const { accountState = 'WAITING_OPEN_BANK', availableBalance, thirdRegisterStatus = '' } = account;
  const pendingApproval = accountState === 'WAITING_AUDIT';
  return {
    availableBalance,
    pendingAccountOpening: accountState === 'WAITING_OPEN_BANK',
    pendingApproval,
    pendingActivation: pendingApproval && TO_ACTIVATE.includes(thirdRegisterStatus),
    openAccountFailed: accountState === 'OPEN_BANK_FAIL',
    // The typo is the server's.
    openAccountSuccessfully: accountState === 'OPEN_BANK_SUCESS',
  };
}

/** The balance of a wallet, and flags that follow from its state. */
export const useWallet = (account: WalletAccount | undefined) =>
  useMemo(() => walletFlags(account ?? {}), [account]);
