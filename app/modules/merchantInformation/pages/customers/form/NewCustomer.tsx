import { api } from '@/api/api';
import { attachmentsOf } from '@/form/attachments/FileAttachment';
import { isAuthorizationLetterAuth } from '@/modules/component/party/form/partyFields';
import { PartyFormScreen } from '@/modules/component/party/form/PartyFormScreen';
import { isPersonal, type PartyNature } from '@/modules/component/party/partyCodes';
import { recordAdded } from '@/kit/screen/recordChanges';
import { showSaved } from '@/kit/screen/showSaved';
import { useParams } from '@/kit/screen/useParams';
import { events } from '@/services/events';
import type { CustomerForm } from '../Customer';
import { showNewCustomer } from '../showNewCustomer';
import { customerBank, customerPages } from './customerPages';
import { customerRequest } from './customerRequest';
import { customerValues } from './customerValues';

declare module '@/services/screens' {
  interface Screens {
    NewCustomer: {
      /** The customer to edit. */
      id?: string;
      type?: PartyNature;
      /** Where the form was opened from, if not from the customer's details: a row of the list, or a new order. */
      source?: 'list' | 'order';
      /** The event that passes the new customer to the form that asked for one. */
      emitType?: string;
      enterpriseId?: string;
      /** The title of the page to open first. */
      initialTab?: string;
    };
  }
}

/** Starts the customer's verification without waiting for it: the result appears in the customer's status later. */
function submitVerify(customerId: string, { authType, authorizationLetter }: CustomerForm): void {
  const [letter] = attachmentsOf(authorizationLetter);
  const fileId = isAuthorizationLetterAuth(authType) ? letter?.fileId : null;
  api.customer.submitVerify({ customerId, fileId }).catch(error => $warn('[Customer]', error));
}

export function NewCustomer() {
  const params = useParams<'NewCustomer'>();
  const { id, type = 'ENTERPRISE', source, emitType, enterpriseId, initialTab } = params;
  const personal = isPersonal(type);
  const isEditing = id !== undefined;

  const showResult = (saved: string, request: CustomerForm) => {
    if (saved) submitVerify(saved, request);
    if (!isEditing) recordAdded(api.customer.listNew);

    if (saved && !isEditing && emitType === 'BUSINESS_NEW_CUSTOMER') {
      const { contractSignerName: contacts, contractSignerPhone: phone } = request;
      const name = personal ? contacts : request.enterpriseName;
      events.emit('BUSINESS_NEW_CUSTOMER', {
        ...request,
        id: saved,
        name,
        contacts: contacts || name,
        phone,
      });
      // Closes this screen and the list of customers below it.
      return $pop(2);
    }

    $toast(isEditing ? '编辑成功' : '新增成功');
    if (!isEditing) return showNewCustomer(saved, request.salesBdId);
    const open = source ? showSaved : $navigate;
    open('CustomerDetails', { id: saved });
  };

  return (
    <PartyFormScreen
      title={isEditing ? '编辑客户' : `新建${personal ? '个人' : '企业'}客户`}
      pages={customerPages(personal, isEditing)}
      initialTab={initialTab}
      bank={customerBank}
      id={id}
      enterpriseId={enterpriseId}
      load={customerId => api.customer.detailsNew({ id: customerId })}
      // The fields depend on `type`, and a record may lack its nature.
      fill={customer => customerValues({ ...customer, nature: type })}
      request={values => customerRequest(type, values)}
      save={async (customer: CustomerForm & { id: string }) => {
        if (id === undefined) return api.customer.addCustomerNew(customer);
        await api.customer.updateCustomerNew(customer);
        return id;
      }}
      onSaved={showResult}
    />
  );
}
