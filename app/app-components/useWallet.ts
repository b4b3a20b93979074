import { useMemo } from 'react';

interface WalletAccount {
  accountState?: string;
  availableBalance?: number | string;
  /** How far the registration with the payment service is. */
  thirdRegisterStatus?: string;
}

/** The user still has something to do there. */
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
    // The server spells it so.
    openAccountSuccessfully: accountState === 'OPEN_BANK_SUCESS',
  };
}

/** How a wallet stands. */
export const useWallet = (account: WalletAccount | undefined) =>
  useMemo(() => walletFlags(account ?? {}), [account]);
