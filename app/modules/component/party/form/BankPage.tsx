import { debounce } from 'es-toolkit';
import { useEffect, useMemo, useState } from 'react';
import { api } from '@/api/api';
import type { AddressSelection } from '@/form/regions/addressSelection';
import type { SuggestionPopup } from '@/form/Suggestions';
import { latest } from '@/services/latest';
import { VyText } from '@/VyComponent/base/VyText';
import { type BankKeys, bankFields } from './bankFields';
import { type PartySection, usePartyForm } from './PartyForm';
import { PartyPage } from './PartyPage';

const SECTION: PartySection = 'collection';
const PAUSE = 500;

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

  const findBranches = useMemo(() => {
    const begin = latest();
    return debounce(async (text: string, { showPopup, hidePopup }: Partial<SuggestionPopup>) => {
      const isNewest = begin();
      if (text.length < 2) return hidePopup?.();
      const values = valuesOf(SECTION);
      const { provinceName, cityName } = (values[keys.address] ?? {}) as AddressSelection;
      const cardNo = values[keys.account];
      const query = { cardNo, province: provinceName, city: cityName, key: text };
      const branches = await api.enterprise.thirdparty
        .getByCardNo<BankBranch[] | undefined>(query)
        .catch(() => undefined);
      if (!isNewest()) return;
      if (!branches?.length) return hidePopup?.();
      showPopup?.({
        data: branches,
        renderItem: ({ item }) => <VyText selectable={false}>{item.lname}</VyText>,
        onItemPress: ({ item }) => {
          fill(SECTION, { [keys.head]: item.bank, [keys.branch]: item.lname, [keys.number]: item.bankCode });
          // Known from now on; the form does not depend on it.
          api.enterprise.thirdparty
            .addCard({ bankInfo: item, cardNo })
            .catch(error => $warn('[Bank]', error));
        },
      });
    }, PAUSE);
  }, [fill, valuesOf, keys]);
  useEffect(() => () => findBranches.cancel(), [findBranches]);

  const onChange = (field: string, value: unknown, popup: Partial<SuggestionPopup>) => {
    if (field === keys.address) setGiven(held => ({ ...held, address: !!value }));
    if (field === keys.account) setGiven(held => ({ ...held, account: !!value }));
    if (field === keys.branch) void findBranches(typeof value === 'string' ? value : '', popup);
  };

  return <PartyPage section={SECTION} fields={fields} onChangeListener={onChange} />;
}
