import { useMemo, useState } from 'react';
import { api } from '@/api/api';
import type { AddressSelection } from '@/form/regions/addressSelection';
import type { SuggestionPopup } from '@/form/Suggestions';
import { useSuggestions } from '@/form/useSuggestions';
import { type BankKeys, bankFields } from './bankFields';
import { type PartySection, usePartyForm } from './PartyForm';
import { PartyPage } from './PartyPage';

const SECTION: PartySection = 'collection';

interface BankBranch {
  /** Full name of the branch. */
  lname: string;
  bank: string;
  bankCode: string;
}

interface BankPageProps {
  keys: BankKeys;
  /** The account can no longer be changed. */
  locked: boolean;
  /** What the stored record has; the user's own input counts over it. */
  stored: { address: boolean; account: boolean };
}

/** The account of an enterprise. Its fields open one after the other, as the branch is looked up by the former ones. */
export function BankPage({ keys, locked, stored }: BankPageProps) {
  const { fill, valuesOf } = usePartyForm();
  const [given, setGiven] = useState<Partial<BankPageProps['stored']>>({});
  const { address, account } = { ...stored, ...given };
  const fields = useMemo(
    () => bankFields(keys, { locked, address, account }),
    [keys, locked, address, account],
  );

  const suggest = useSuggestions<BankBranch>({
    text: ({ lname }) => lname,
    onPick: branch => {
      const { bank, lname, bankCode } = branch;
      fill(SECTION, { [keys.head]: bank, [keys.branch]: lname, [keys.number]: bankCode });
      // Known from now on; the form does not depend on it.
      api.enterprise.thirdparty
        .addCard({ bankInfo: branch, cardNo: valuesOf(SECTION)[keys.account] })
        .catch(error => $warn('[Bank]', error));
    },
    pause: 500,
  });
  const findBranches = (key: string) => {
    const values = valuesOf(SECTION);
    const { provinceName, cityName } = (values[keys.address] ?? {}) as AddressSelection;
    const query = { cardNo: values[keys.account], province: provinceName, city: cityName, key };
    return api.enterprise.thirdparty.getByCardNo<BankBranch[] | undefined>(query).catch(() => undefined);
  };

  const onChange = (field: string, value: unknown, popup: Partial<SuggestionPopup>) => {
    if (field === keys.address) setGiven(held => ({ ...held, address: !!value }));
    if (field === keys.account) setGiven(held => ({ ...held, account: !!value }));
    if (field === keys.branch) {
      const text = typeof value === 'string' ? value : '';
      void suggest(text.length > 1 && (() => findBranches(text)), popup);
    }
  };

  return <PartyPage section={SECTION} fields={fields} onChangeListener={onChange} />;
}
