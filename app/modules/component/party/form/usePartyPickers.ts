import type { MapAddress } from '@/services/places/MapAddress';
import { addressText } from '../../display/useFormatAddress';
import type { Enterprise } from '../Enterprise';
import { divisionsOf } from './partyAddress';
import { usePartyForm } from './PartyForm';

/** Opens the screens on which the party's enterprise and address are chosen. An enterprise is named on other pages too. */
export function usePartyPickers(onEnterprise?: (enterprise: Enterprise) => void) {
  const { fill, valuesOf } = usePartyForm();

  const takeEnterprise = (enterprise: Enterprise) => {
    const { name, unifiedSocialCreditCode, legalPerson } = enterprise;
    const entry = { enterpriseName: name, unifiedSocialCreditCode, legalPerson };
    fill('base', { enterprise, ...entry });
    fill('enterprise', entry);
    if (unifiedSocialCreditCode) fill('invoice', { invoiceSubject: name, txIdNum: unifiedSocialCreditCode });
    onEnterprise?.(enterprise);
  };
  const takeAddress = (address: Partial<MapAddress>) =>
    fill('base', {
      addr: {
        label: addressText(address),
        value: { ...address, province: address.provinceName, city: address.cityName },
      },
      area: divisionsOf(address),
    });

  return (field: string) => {
    if (field === 'enterprise') $navigate('EnterprisePicker', { onSelect: takeEnterprise });
    if (field === 'addr') {
      const defaultAddress = valuesOf('base').addr as Partial<MapAddress> | undefined;
      $navigate('AddressPickerPage', { defaultAddress, onSelectChange: takeAddress });
    }
  };
}
