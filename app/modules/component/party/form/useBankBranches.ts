import type { RefObject } from 'react';
import { api } from '@/api/api';
import type { FormValues } from '@/form/fields';
import type { FormHandle } from '@/form/FormStore';
import type { AddressSelection } from '@/form/regions/addressSelection';
import type { SuggestionPopup } from '@/form/texts/Suggestions';
import { useSuggestions } from '@/form/texts/useSuggestions';
import type { BankKeys } from './bankFields';

declare module '@/api/Calls' {
  interface Calls {
    'enterprise.thirdparty.getByCardNo': (query: {
      cardNo: string;
      province?: string;
      city?: string;
      /** Part of the branch's name. */
      key?: string;
    }) => BankBranch[];
    'enterprise.thirdparty.addCard': (form: { bankInfo: BankBranch; cardNo: string }) => void;
  }
}

interface BankBranch {
  /** Full name of the branch. */
  lname: string;
  bank: string;
  bankCode: string;
}

/** Suggests branches of the party's bank while the user types the name of one. */
export function useBankBranches(form: RefObject<FormHandle>, keys: BankKeys) {
  const suggest = useSuggestions<BankBranch>({
    text: ({ lname }) => lname,
    onPick: branch => {
      const { bank, lname, bankCode } = branch;
      form.current.setData({ [keys.head]: bank, [keys.branch]: lname, [keys.number]: bankCode });
      if (!keys.isBranchReported) return;
      const { [keys.account]: cardNo }: FormValues = form.current.getData();
      // The server remembers the branch for the next time. The form doesn't depend on that.
      api.enterprise.thirdparty
        .addCard({ bankInfo: branch, cardNo: cardNo as string })
        .catch(error => $warn('[Bank]', error));
    },
    pause: 500,
  });
  const findBranches = (key: string) => {
    const values: FormValues = form.current.getData();
    const { provinceName, cityName } = (values[keys.address] ?? {}) as AddressSelection;
    const query = { cardNo: values[keys.account] as string, province: provinceName, city: cityName, key };
    return api.enterprise.thirdparty.getByCardNo(query).catch(() => undefined);
  };

  return (field: string, value: unknown, popup: Partial<SuggestionPopup>): void => {
    const text = value as string;
    if (field === keys.branch) void suggest(text.length > 1 && (() => findBranches(text)), popup);
  };
}
