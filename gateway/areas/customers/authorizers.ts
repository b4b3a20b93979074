import type { AuthorizerForm } from '@/form/authorizers/SiteAuthorizer';
import { area, type Call } from '../../Area';
import { where } from '../../lists';
import type { AllFields } from '../../model/AllFields';
import { refuse, requireFields, requireIdCardNumber, requireMobile } from '../../refuse';
import { allOrders } from '../orders/workflow';
import { readableCustomer } from './customerRights';

const LABELS = { authorizerName: '姓名', authorizerPhone: '手机号' };

function check(form: AuthorizerForm): AllFields<AuthorizerForm> {
  requireFields(form, LABELS);
  requireMobile(form.authorizerPhone, '手机号');
  requireIdCardNumber(form.authorizerIdNumber);
  const { customerId, authorizerName, authorizerIdNumber, authorizerPhone } = form;
  return { customerId, authorizerName, authorizerIdNumber, authorizerPhone };
}

const peopleOf = ({ model }: Call, customerId: string) =>
  model.authorizers.all.filter(person => person.customerId === customerId);

const MAX_AUTHORIZERS = 10;

/** The person with that id, if the user may see their customer. */
function authorizerOf(call: Call, id: string) {
  const person = call.model.authorizers.get(id);
  readableCustomer(call, person.customerId);
  return person;
}

/** The people who may act for a customer on site. */
export const authorizers = area({
  title: '现场授权人',
  handlers: {
    'customer.authorizerList': (call, { id }) => {
      const { signerId } = readableCustomer(call, id);
      const { mobile } = call.model.signers.get(signerId);
      return peopleOf(call, id).map(person => ({ ...person, isSigner: person.authorizerPhone === mobile }));
    },

    'customer.addAuthorizer': (call, form) => {
      readableCustomer(call, form.customerId);
      // To replace a person, the app adds the new one before it deletes the old one, so there may briefly be one too
      // many.
      if (peopleOf(call, form.customerId).length > MAX_AUTHORIZERS)
        refuse(`最多保存${MAX_AUTHORIZERS}名授权人`);
      call.model.authorizers.add(check(form));
    },

    'customer.editAuthorizer': (call, form) => {
      const { id } = authorizerOf(call, form.id);
      const fields = check(form);
      call.model.authorizers.change(id, fields);
      // Orders keep copies of these fields. A person whose identity number is added can then sign on the site.
      for (const { order } of allOrders(call.model))
        for (const named of where(order.authorizers, { id })) Object.assign(named, fields);
    },

    'customer.deleteAuthorizer': (call, { id }) => call.model.authorizers.remove(authorizerOf(call, id).id),
  },
});
