import { isEqual } from 'es-toolkit';
import { useState } from 'react';
import { api } from '@/api/api';
import type { IdCardImages } from '@/form/attachments/idCardImages';
import type { Enterprise } from '@/modules/component/party/Enterprise';
import { usePartyForm } from '@/modules/component/party/form/PartyForm';
import { PartyPage } from '@/modules/component/party/form/PartyPage';
import { usePartyPickers } from '@/modules/component/party/form/usePartyPickers';
import { useSignerFields } from '@/modules/component/party/form/useSignerFields';
import type { ReasonedTag } from '@/modules/component/party/reasonedTags';
import { messageOf } from '@/modules/component/screen/runTask';
import type { Customer } from '../Customer';
import { baseFields } from './baseFields';

/** The sides of an identity card, and what the server calls them when it reads them. */
const SIDES = { idCardFront: 'infoImgFileId', idCardBack: 'emblemImgFileId' } as const;

/** Who the customer is, who signs for them, and who looks after them. */
export function BasePage() {
  const { record, isEditing, personal, fill, valuesOf } = usePartyForm<Customer>();
  const signer = useSignerFields();
  const [tags, setTags] = useState<ReasonedTag[]>();

  const openPicker = usePartyPickers(({ unifiedSocialCreditCode }: Enterprise) => {
    api.enterprise.getEnterpriseTags<ReasonedTag[] | undefined>({ unifiedSocialCreditCode }).then(
      found => setTags(found ?? []),
      () => setTags([]),
    );
  });

  /** A picture that the server can't read is taken out again. */
  const recognise = async (side: keyof typeof SIDES, pictures: IdCardImages) => {
    const fileId = pictures[side]?.[0]?.fileId;
    if (!fileId) return;
    try {
      await api.common.thirdpartyIDCard({ [SIDES[side]]: fileId });
    } catch (error) {
      // By now another picture may have taken its place.
      if (!isEqual(valuesOf('base')[side], pictures)) return;
      fill('base', { [side]: [] });
      $toast(messageOf(error));
    }
  };

  return (
    <PartyPage
      section="base"
      fields={({ authType }) =>
        baseFields({
          record,
          isEditing,
          personal,
          signatoryVerified: signer.hasSignatoryVerified,
          authType,
          tags: tags ?? record.enterpriseTags,
        })
      }
      onBlur={signer.onBlur}
      onChangeListener={(field, value, popup) => {
        signer.onChange(field, value, popup);
        if (field === 'idCardFront' || field === 'idCardBack') void recognise(field, value as IdCardImages);
      }}
      pickClickListener={openPicker}
    />
  );
}
