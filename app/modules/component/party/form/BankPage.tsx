import { api } from '@/api/api';
import type { AddressSelection } from '@/form/regions/addressSelection';
import { useSuggestions } from '@/form/texts/useSuggestions';
import { type BankKeys, bankFields } from './bankFields';
import { usePartyForm } from './PartyForm';
import { PartyPage } from './PartyPage';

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
}

/** The account of an enterprise. Its fields open one after the other, as the branch is looked up by the former ones. */
export function BankPage({ keys, locked }: BankPageProps) {
  const { fill, valuesOf } = usePartyForm();

  const suggest = useSuggestions<BankBranch>({
    text: ({ lname }) => lname,
    onPick: branch => {
      const { bank, lname, bankCode } = branch;
      fill('collection', { [keys.head]: bank, [keys.branch]: lname, [keys.number]: bankCode });
      // Known from now on; the form does not depend on it.
      api.enterprise.thirdparty
        .addCard({ bankInfo: branch, cardNo: valuesOf('collection')[keys.account] })
        .catch(error => $warn('[Bank]', error));
    },
    pause: 500,
  });
  const findBranches = (key: string) => {
    const values = valuesOf('collection');
    const { provinceName, cityName } = (values[keys.address] ?? {}) as AddressSelection;
    const query = { cardNo: values[keys.account], province: provinceName, city: cityName, key };
    return api.enterprise.thirdparty.getByCardNo<BankBranch[] | undefined>(query).catch(() => undefined);
  };

  return (
    <PartyPage
      section="collection"
      fields={values =>
        bankFields(keys, { locked, address: !!values[keys.address], account: !!values[keys.account] })
      }
      onChangeListener={(field, value, popup) => {
        const text = value as string;
        if (field === keys.branch) void suggest(text.length > 1 && (() => findBranches(text)), popup);
      }}
    />
  );
}
