import { sumBy } from 'es-toolkit';
import { divisionsOf } from '@/services/places/divisions';
import { Authority } from '@/stores/Authority';
import type { Area, Call } from '../../Area';
import type { Clue } from './Clue';
import { customerOf, customerRecord } from '../customers/customerRecord';
import { ofReadableCustomers, readableCustomer } from '../customers/customerRights';
import { deviceCategoryOf, parametersOf } from '../lookUps/deviceCategories';
import { dictText } from '../lookUps/dictionaries';
import { findUser } from '../people/users';
import { requireCode, requireFields } from '../../refuse';

const clueRow = (call: Call) => (clue: Clue) => ({
  ...clue,
  customerName: customerOf(call, clue.customerId).name,
  creator: findUser({ id: clue.creatorId }).realName,
  salesBdName: findUser({ id: clue.salesBdId }).realName,
  clueStatusLabel: dictText('CLUE_STATUS', clue.clueStatus),
  isExpiration: clue.clueStatus === 'EXPIRED',
  deviceNum: sumBy(clue.devices, ({ amount }) => amount),
});

/** A clue with all that an opportunity can be made of. */
function clueRecord(call: Call, clue: Clue) {
  const customer = customerRecord(call, readableCustomer(call, clue.customerId));
  return {
    ...clueRow(call)(clue),
    customerNature: customer.nature,
    customerContacts: customer.contacts,
    customerPhone: customer.phone,
    ...divisionsOf(customer),
    address: customer.addr,
    deviceCategory: clue.devices.map(({ categoryId, amount }) => {
      const { ids, name } = deviceCategoryOf(categoryId);
      return {
        deviceCategoryIds: ids,
        deviceCategoryId: categoryId,
        deviceCategoryName: name,
        deviceAmount: amount,
        deviceParameters: parametersOf(categoryId)
          .filter(({ keyParam }) => keyParam)
          .map(({ deviceParamId: id, name, deviceParamUnit: unit }) => ({ id, name, unitId: id, unit })),
      };
    }),
  };
}

export const clues: Area = {
  title: '线索',
  handlers: {
    'clue.details': (call, { id }: { id: string }) => clueRecord(call, call.model.clues.get(id)),

    'clue.listById': (call, query: { id: string }) => {
      requireCode(call.user, Authority.menu.clue);
      requireFields(query, { id: '客户' });
      return ofReadableCustomers(call, call.model.clues.all, query.id).map(clueRow(call));
    },
  },
};
