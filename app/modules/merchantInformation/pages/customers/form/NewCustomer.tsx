import { isEqual } from 'es-toolkit';
import { api } from '@/api/api';
import { messageOf } from '@/api/messageOf';
import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { IdCardImages } from '@/form/attachments/idCardImages';
import type { FormValues } from '@/form/fields';
import type { FormHandle } from '@/form/HeldValues';
import { isChinese } from '@/modules/component/party/chineseText';
import type { Enterprise } from '@/modules/component/party/Enterprise';
import { isLetter } from '@/modules/component/party/form/partyFields';
import { PartyFormScreen } from '@/modules/component/party/form/PartyFormScreen';
import { isPersonal } from '@/modules/component/party/partyCodes';
import type { ReasonedTag } from '@/modules/component/party/reasonedTags';
import { recordAdded } from '@/modules/component/screen/recordChanges';
import { showSaved } from '@/modules/component/screen/showSaved';
import { useParams } from '@/modules/component/screen/useParams';
import { events } from '@/services/events';
import type { Customer } from '../Customer';
import { bank, customerPages } from './customerPages';
import { customerRequest } from './customerRequest';
import { customerValues } from './customerValues';

declare module '@/services/screens' {
  interface Screens {
    NewCustomer: {
      /** The customer to edit. */
      id?: string;
      /** ENTERPRISE or PERSONAL */
      type?: string;
      /** "list" when a row of the list led here. */
      source?: string;
      /** The event by which a business form takes the new customer. */
      emitType?: string;
      enterpriseId?: string;
    };
  }
}

/** Starts the verification of the customer. Its outcome shows in the customer's state later on. */
function submitVerify(customerId: string, { authType, authorizationLetter }: FormValues): void {
  const [letter] = (authorizationLetter ?? []) as FileAttachment[];
  const fileId = isLetter(authType) ? letter?.fileId : null;
  api.customer.submitVerify({ customerId, fileId }).catch(error => $warn('[Customer]', error));
}

/** The sides of an identity card, and what the server calls them when it reads them. */
const SIDES = { idCardFront: 'infoImgFileId', idCardBack: 'emblemImgFileId' } as const;

/** A picture that the server can't read is taken out again. */
async function recognise(side: keyof typeof SIDES, pictures: IdCardImages, form: FormHandle): Promise<void> {
  const fileId = pictures[side]?.[0]?.fileId;
  if (!fileId) return;
  try {
    await api.common.thirdpartyIDCard({ [SIDES[side]]: fileId });
  } catch (error) {
    // By now another picture may have taken its place.
    if (!isEqual(form.getData()[side], pictures)) return;
    form.setData({ [side]: [] });
    $toast(messageOf(error));
  }
}

async function showTags({ unifiedSocialCreditCode }: Enterprise, form: FormHandle): Promise<void> {
  const fillIn = form.expectData();
  const tags = api.enterprise.getEnterpriseTags<ReasonedTag[]>({ unifiedSocialCreditCode });
  fillIn({ enterpriseTags: await tags.catch(() => []) });
}

function followChange(field: string, value: unknown, form: FormHandle): void {
  if (field === 'enterprise' && value) void showTags(value as Enterprise, form);
  if (field === 'idCardFront' || field === 'idCardBack') void recognise(field, value as IdCardImages, form);
}

export function NewCustomer() {
  const params = useParams<'NewCustomer'>();
  const { id, type = 'ENTERPRISE', source, emitType, enterpriseId } = params;
  const personal = isPersonal(type);
  const isEditing = id !== undefined;

  const follow = (saved: string, request: FormValues) => {
    if (saved) submitVerify(saved, request);
    if (!isEditing) recordAdded(api.customer.listNew);

    if (saved && !isEditing && emitType === 'BUSINESS_NEW_CUSTOMER') {
      const { contractSignerName: contacts, contractSignerPhone: phone } = request;
      const name = personal ? contacts : request.enterpriseName;
      events.emit('BUSINESS_NEW_CUSTOMER', { ...request, id: saved, name, contacts, phone });
      // This screen, and the list of customers that led to it.
      return $pop(2);
    }

    $toast(isEditing ? '编辑成功' : '新增成功');
    const open = isEditing && source !== 'list' ? $navigate : showSaved;
    open('CustomerDetails', { id: saved });
  };

  return (
    <PartyFormScreen<Customer, string>
      title={isEditing ? '编辑客户' : `新建${personal ? '个人' : '企业'}客户`}
      pages={customerPages(personal, isEditing)}
      bank={bank}
      id={id}
      enterpriseId={enterpriseId}
      load={customerId => api.customer.detailsNew({ id: customerId })}
      fill={customerValues}
      onChange={followChange}
      request={values => {
        if (!isChinese(values.contractSignerName as string)) throw new Error('客户签署人只能输入中文');
        return customerRequest(type, values);
      }}
      save={async customer => {
        if (id === undefined) return api.customer.addCustomerNew(customer);
        await api.customer.updateCustomerNew(customer);
        return id;
      }}
      onSaved={follow}
    />
  );
}
