import { sumBy } from 'es-toolkit';
import { divisionsOf } from '@/services/places/divisions';
import { Authority } from '@/stores/Authority';
import { area, type Call } from '../../Area';
import { type PageQuery, paginate, search, where } from '../../lists';
import { time } from '../../model/clock';
import { refuse, requirePermission, requireFields } from '../../refuse';
import { customerOf } from '../customers/customerRecord';
import { ofReadableCustomers, readableCustomer } from '../customers/customerRights';
import { deviceCategoryOf, parametersOf } from '../referenceData/deviceCategories';
import { dictText } from '../referenceData/dictionaries';
import { salesRegionsOf, worksIn } from '../people/salesRegions';
import { findUser, usersWithRole } from '../people/users';
import type { Clue } from './Clue';
import { readClueForm } from './clueForm';

/** The clues of the BDs, or those that came through channel partners. */
export const readableClues = (call: Call, from: 'own' | 'channel'): Clue[] =>
  ofReadableCustomers(call, call.model.clues.all).filter(
    ({ channelUserId }) => !!channelUserId === (from === 'channel'),
  );

/** A clue with all the fields that an opportunity can be created from. */
const clueRecord = (call: Call) => (clue: Clue) => {
  const { devices, ...visible } = clue;
  const customer = customerOf(call, clue.customerId);
  return {
    ...visible,
    ...divisionsOf(clue.address),
    customerName: customer.name,
    customerNature: customer.nature,
    customerAddress: customer.addr.address,
    creator: findUser({ id: clue.creatorId }).realName,
    salesBdName: findUser({ id: clue.salesBdId }).realName,
    regionName: salesRegionsOf(clue.salesBdId).store?.name,
    clueLevelLabel: clue.clueLevel,
    clueStatusLabel: dictText('CLUE_STATUS', clue.clueStatus),
    constructionTypeLabel: dictText('CLUE_CONSTRUCTION_TYPE', clue.constructionType),
    isExpiration: clue.clueStatus === 'EXPIRED',
    deviceNum: sumBy(devices, ({ amount }) => amount),
    deviceCategory: devices.map(({ categoryId, amount }) => {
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
};

const list = (call: Call, clues: Clue[], { customerName, ...query }: PageQuery & { customerName?: string }) =>
  paginate(search(clues.map(clueRecord(call)), customerName, ['customerName']), query);

/** The clue, if it's still pending. */
function pendingClue(call: Call, id: string | undefined): Clue {
  const clue = call.model.clues.get(id);
  readableCustomer(call, clue.customerId);
  return clue.clueStatus === 'PENDING' ? clue : refuse('线索状态已变化，请刷新后重试');
}

export const clues = area({
  title: '线索',
  handlers: {
    'clue.list': (call, { regionId, salesBdId, clueLevel, ...query }) => {
      requirePermission(call.user, Authority.menu.clue);
      const rows = where(readableClues(call, 'own'), { salesBdId, clueLevel });
      return list(
        call,
        rows.filter(row => !regionId || worksIn(regionId, row.salesBdId)),
        query,
      );
    },

    'clue.channelList': (call, { channelUserId, clueStatus, ...query }) => {
      requirePermission(call.user, Authority.menu.clue);
      return list(call, where(readableClues(call, 'channel'), { channelUserId, clueStatus }), query);
    },

    'clue.details': (call, { id }) => {
      const clue = call.model.clues.get(id);
      readableCustomer(call, clue.customerId);
      return clueRecord(call)(clue);
    },

    'clue.listById': (call, query) => {
      requirePermission(call.user, Authority.menu.clue);
      requireFields(query, { id: '客户' });
      // The app offers to edit these, which isn't possible for clues of channel partners.
      return ofReadableCustomers(call, readableClues(call, 'own'), query.id).map(clueRecord(call));
    },

    'clue.add': (call, form) => {
      requirePermission(call.user, Authority.clue.add);
      return call.model.clues.add({
        ...readClueForm(call, form),
        creatorId: call.user.id,
        salesBdId: call.model.customers.get(form.customerId).salesBdId,
        clueStatus: 'PENDING',
        createTime: time(),
      }).id;
    },

    'clue.update': (call, { id, ...form }) => {
      requirePermission(call.user, Authority.clue.edit);
      const clue = pendingClue(call, id);
      if (clue.channelUserId) refuse('渠道线索不能修改');
      if (clue.customerId !== form.customerId) refuse('客户不能修改');
      call.model.clues.change(clue.id, readClueForm(call, form));
    },

    'clue.invalid': (call, { id, ...form }) => {
      requirePermission(call.user, Authority.clue.transfer);
      requireFields(form, { msg: '无效原因' });
      pendingClue(call, id);
      call.model.clues.change(id, { msg: form.msg, clueStatus: 'INVALID' });
    },

    'clue.deliver': (call, { ids, salesBdId }) => {
      requirePermission(call.user, Authority.clue.transfer);
      if (!usersWithRole('SALES_BD').some(({ id }) => id === salesBdId)) refuse('请选择销售BD');
      for (const id of ids) {
        const clue = call.model.clues.get(id);
        readableCustomer(call, clue.customerId);
        clue.salesBdId = salesBdId;
      }
    },
  },
});
