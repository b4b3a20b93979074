import { api } from '@/api/api';
import type { FormValues } from '@/form/fields';
import type { FileAttachment } from '@/form/attachments/FileAttachment';
import { EnterprisePage } from '@/modules/component/party/form/EnterprisePage';
import { InvoicePage } from '@/modules/component/party/form/InvoicePage';
import type { PartyValues } from '@/modules/component/party/form/PartyForm';
import { PartyFormScreen } from '@/modules/component/party/form/PartyFormScreen';
import { isChinese } from '@/modules/component/party/chineseText';
import { isLetter } from '@/modules/component/party/form/partyFields';
import { isPersonal } from '@/modules/component/party/partyCodes';
import { recordAdded, recordChanged } from '@/modules/component/screen/recordChanges';
import { useParams } from '@/modules/component/screen/useParams';
import { events } from '@/services/events';
import type { Customer } from '../Customer';
import { BasePage } from './BasePage';
import { BusinessPage } from './BusinessPage';
import { CollectionPage } from './CollectionPage';
import { customerPages } from './customerPages';
import { customerRequest } from './customerRequest';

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

const personPages = { base: BasePage, invoice: InvoicePage, business: BusinessPage };
const enterprisePages = {
  base: BasePage,
  collection: CollectionPage,
  invoice: InvoicePage,
  enterprise: EnterprisePage,
  business: BusinessPage,
};

/** Starts the verification of the customer. Its outcome shows in the customer's state later on. */
function submitVerify(customerId: string, { authType, authorizationLetter }: FormValues): void {
  const [letter] = (authorizationLetter ?? []) as FileAttachment[];
  const fileId = isLetter(authType) ? letter?.fileId : null;
  api.customer.submitVerify({ customerId, fileId }).catch(error => $warn('[Customer]', error));
}

export function NewCustomer() {
  const params = useParams<'NewCustomer'>();
  const { id, type = 'ENTERPRISE', source, emitType, enterpriseId } = params;
  const personal = isPersonal(type);

  const save = async (pages: PartyValues) => {
    const request = customerRequest(type, pages);
    if (!isChinese(request.contractSignerName as string)) throw new Error('客户签署人只能输入中文');
    if (id) await api.customer.updateCustomerNew({ ...request, id });
    const saved = id ?? (await api.customer.addCustomerNew<string>(request));
    submitVerify(saved, request);
    if (id) void recordChanged(id);
    else recordAdded(api.customer.listNew);

    if (!id && emitType === 'BUSINESS_NEW_CUSTOMER') {
      const { contractSignerName: contacts, contractSignerPhone: phone } = request;
      const name = personal ? contacts : request.enterpriseName;
      events.emit('BUSINESS_NEW_CUSTOMER', { ...request, id: saved, name, contacts, phone });
      // This screen, and the list of customers that led to it.
      return $pop(2);
    }

    $toast(id ? '编辑成功' : '新增成功');
    const open = id && source !== 'list' ? $navigate : $replace;
    open('CustomerDetails', { id: saved });
  };

  return (
    <PartyFormScreen<Customer>
      title={id ? '编辑客户' : `新建${personal ? '个人' : '企业'}客户`}
      personal={personal}
      pages={personal ? personPages : enterprisePages}
      id={id}
      enterpriseId={enterpriseId}
      load={customerId => api.customer.detailsNew({ id: customerId })}
      fill={customerPages}
      save={save}
    />
  );
}
