import { pick } from 'es-toolkit';
import { useEffect, useMemo, useState } from 'react';
import { api } from '@/api/api';
import type { FileAttachment } from '@/form/upload/UploadResult';
import { addressText } from '@/modules/component/display/useFormatAddress';
import type { Enterprise } from '@/modules/component/party/Enterprise';
import { isLetter } from '@/modules/component/party/form/partyFields';
import { usePartyForm } from '@/modules/component/party/form/PartyForm';
import { PartyPage } from '@/modules/component/party/form/PartyPage';
import { useSignerFields } from '@/modules/component/party/form/useSignerFields';
import { hasVerified, isPersonal } from '@/modules/component/party/partyCodes';
import type { ReasonedTag } from '@/modules/component/party/reasonedTags';
import { messageOf } from '@/modules/component/screen/runTask';
import { useDictLists } from '@/modules/component/screen/useDictLists';
import { useDeviceEvent } from '@/modules/component/useDeviceEvent';
import type { MapAddress } from '@/services/MapAddress';
import { userStore } from '@/stores/userStore';
import type { Customer } from '../Customer';
import { baseFields } from './baseFields';
import { REGION_KEYS } from './customerRequest';

/** How customers are found; empty when the list can't be had. */
function useSources(): object[] {
  const [sources, setSources] = useState<object[]>([]);
  useEffect(() => {
    api.customer.getCustomerSourceTree<object[]>().then(setSources, error => $warn('[Customer]', error));
  }, []);
  return sources;
}

/** The server reads a side of the identity card; a picture that it can't read is taken out again. */
const RECOGNITION = { idCardFront: 'infoImgFileId', idCardBack: 'emblemImgFileId' } as const;

/** Who the customer is, who signs for them, and who looks after them. */
export function BasePage() {
  const { record, isEditing, nature, fill, valuesOf } = usePartyForm<Customer>();
  const signer = useSignerFields();
  const lists = useDictLists('salesPrimaryRegion', 'enterpriseType', 'personnelSize', 'customerLevel');
  const sources = useSources();
  const [authType, setAuthType] = useState<unknown>();
  const [pickedTags, setTags] = useState<ReasonedTag[]>();
  const tags = pickedTags ?? record.enterpriseTags;

  const authSettled = hasVerified(record.enterpriseRealNameAuth) || !!record.hasContract;
  const customerVerified = record.customerVerified ?? authSettled;
  const letter = isLetter(authType ?? record.authType);
  const fields = useMemo(
    () =>
      baseFields({
        personal: isPersonal(nature),
        isEditing,
        customerVerified,
        authSettled,
        signatoryVerified: signer.hasSignatoryVerified,
        letter,
        defaultBd: isEditing ? undefined : userStore.checkRole('SALES_BD'),
        tags,
        lists,
        sources,
      }),
    [
      nature,
      isEditing,
      customerVerified,
      authSettled,
      signer.hasSignatoryVerified,
      letter,
      tags,
      lists,
      sources,
    ],
  );

  useDeviceEvent('signerSelect', ({ id, signerName, signerPhone, signerIdNumber }) =>
    fill('base', {
      contractSignerId: id,
      contractSignerName: signerName,
      contractSignerPhone: signerPhone,
      contractSignerIdNumber: signerIdNumber,
    }),
  );

  const takeEnterprise = (enterprise: Enterprise) => {
    const { name, unifiedSocialCreditCode, legalPerson } = enterprise;
    fill('base', { enterprise, enterpriseName: name, unifiedSocialCreditCode, legalPerson });
    fill('enterprise', { enterpriseName: name, unifiedSocialCreditCode, legalPerson });
    if (unifiedSocialCreditCode) fill('invoice', { invoiceSubject: name, txIdNum: unifiedSocialCreditCode });
    api.enterprise.getEnterpriseTags<ReasonedTag[] | undefined>({ unifiedSocialCreditCode }).then(
      found => setTags(found ?? []),
      () => setTags([]),
    );
  };

  const takeAddress = (address: MapAddress) =>
    fill('base', {
      addr: {
        label: addressText(address),
        value: { ...address, province: address.provinceName, city: address.cityName },
      },
      area: pick(address, [...REGION_KEYS]),
    });

  const recognise = async (side: keyof typeof RECOGNITION, pictures?: FileAttachment[]) => {
    const fileId = pictures?.[0]?.fileId;
    if (!fileId) return;
    try {
      await api.common.thirdpartyIDCard({ [RECOGNITION[side]]: fileId });
    } catch (error) {
      fill('base', { [side]: [] });
      $toast(messageOf(error));
    }
  };

  return (
    <PartyPage
      section="base"
      fields={fields}
      onBlur={signer.onBlur}
      onChangeListener={(field, value, popup) => {
        signer.onChange(field, value, popup);
        if (field === 'authType') setAuthType((value as { value?: string } | null)?.value ?? null);
        if (field === 'idCardFront' || field === 'idCardBack') {
          void recognise(field, (value as { [side: string]: FileAttachment[] })[field]);
        }
      }}
      pickClickListener={field => {
        if (field === 'enterprise') $push('EnterprisePicker', { onSelect: takeEnterprise });
        if (field === 'addr') {
          $navigate('AddressPickerPage', {
            defaultAddress: valuesOf('base').addr,
            onSelectChange: takeAddress,
          });
        }
      }}
    />
  );
}
