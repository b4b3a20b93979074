import { act } from '@testing-library/react-native';
import { http } from '@/api/fetchFactory';
import { openScreen, advanceTime } from '@tests/openScreen';
import { press } from '@tests/press';

test.each([
  ['NewCustomer', { id: '800006', type: 'PERSONAL' }, 'customer.updateCustomerNew', '13800000001'],
  ['NewMerchant', { id: '200007', property: 'PERSONAL' }, 'merchant.edit', '13800000002'],
] as const)(
  "%s sends back a code that a person's form has no field for, even if the record lacks its nature",
  async (form, opened, endpoint, mobile) => {
    const { model, successfulRequests } = await openScreen(form, opened, mobile);
    const party = form === 'NewCustomer' ? model.customers.get(opened.id) : model.merchants.get(opened.id);
    party.profile.authType = 'REMIT';
    http.interceptors.response.use(reply => {
      Object.assign((reply.data as { data?: object }).data ?? {}, { nature: null, property: null });
      return reply;
    });
    act(() => $replace(form, opened));
    await advanceTime(500);
    await press('保存');
    expect(successfulRequests).toContain(endpoint);
    expect(party.profile.authType).toBe('REMIT');
  },
);
