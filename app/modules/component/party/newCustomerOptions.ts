import { Authority } from '@/stores/Authority';
import type { TitleBarOption } from '@/VyComponent/base/titleBar/BarContent';

/** The ways to add a customer, for the menu of a title bar. The form is opened with `params`. */
export const newCustomerOptions = (params?: object): TitleBarOption[] =>
  (
    [
      { name: '新建企业客户', type: 'ENTERPRISE' },
      { name: '新建个人客户', type: 'PERSONAL' },
    ] as const
  ).map(({ name, type }) => ({
    name,
    icon: 'bubble_add_customer',
    code: Authority.customer.add,
    onPress: () => $navigate('NewCustomer', { type, ...params }),
  }));
