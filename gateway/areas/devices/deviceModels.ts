import { omit, sumBy } from 'es-toolkit';
import type { DeviceCategory } from '@/modules/component/device/DeviceCategory';
import type { DeviceItemForm } from '@/modules/merchantInformation/pages/deviceModels/DeviceItem';
import type { DeviceQuery } from '@/modules/merchantInformation/pages/deviceModels/DeviceModel';
import { divisionsOf } from '@/services/places/divisions';
import { Authority } from '@/stores/Authority';
import type { AdminPage } from '../../AdminPage';
import { area, type Call } from '../../Area';
import { paginate, where } from '../../lists';
import { time } from '../../model/clock';
import type { Model } from '../../model/createModel';
import { html } from '../../pages/html';
import { refuse, requirePermission, requireFields } from '../../refuse';
import { deviceBrands } from '../referenceData/deviceBrands';
import { deviceCategories, deviceCategoryOf, parametersOf } from '../referenceData/deviceCategories';
import { merchantOf } from '../merchants/merchants';
import type { DeviceItem, DeviceModel } from './DeviceModel';
import { readDeviceModelForm } from './deviceModelForm';

const PRICE = { MONTH: 'monthCost', DAY: 'dayCost', HOUR: 'hourCost', MACHINE_TEAM: 'momentCost' };
const LEASE_MODE = { ALL: '干租、湿租均可', DRY_LEASE: '仅干租', WET_LEASE: '仅湿租' };
const STATE = { NO_RENT: '待出租', RENT: '出租中', DISPATCHING: '调度中' };

/** Whether the value is within a range. An empty limit means that there is none. */
const isWithin = (value: number | string | undefined, start?: string, end?: string) =>
  value !== undefined && (!start || Number(value) >= Number(start)) && (!end || Number(value) <= Number(end));

const isWanted =
  ({ model }: Call, query: DeviceQuery) =>
  ({ tenantId, categoryId, params, leaseMode, prices, counts }: DeviceModel) => {
    const { provinceCode, cityCode, districtCode, timeType = 'MONTH', moneyStart, moneyEnd } = query;
    const category = query.categoryId ?? query.category?.at(-1);
    const places = counts.map(({ storageId }) => divisionsOf(model.warehouses.get(storageId).addr));
    const costs = prices.map(price => (price as unknown as Record<string, number>)[PRICE[timeType]]);
    return (
      (!query.tenantId || tenantId === query.tenantId) &&
      (!category || deviceCategoryOf(categoryId).ids.includes(category)) &&
      where(places, { provinceCode, cityCode, districtCode }).length > 0 &&
      (query.params ?? []).every(({ id, startVal, endVal }) =>
        params.some(({ paramId, paramVal }) => paramId === id && isWithin(paramVal, startVal, endVal)),
      ) &&
      (!query.leaseMode || leaseMode === 'ALL' || leaseMode === query.leaseMode) &&
      ((!moneyStart && !moneyEnd) || costs.some(cost => isWithin(cost, moneyStart, moneyEnd)))
    );
  };

export function removeDeviceModel({ deviceModels, deviceItems }: Model, deviceId: string): void {
  if (where(deviceItems.all, { deviceId, state: 'RENT' }).length) refuse('有设备正在出租，不能删除');
  deviceModels.remove(deviceId);
  deviceItems.all = deviceItems.all.filter(item => item.deviceId !== deviceId);
}

const modelRow = (call: Call) => (device: DeviceModel) => {
  const { id, tenantId, categoryId, params, counts, updateTime } = device;
  const { tenantName, merchantsBdName } = merchantOf(call, tenantId);
  const cities = counts.map(({ storageId }) => call.model.warehouses.get(storageId).addr.cityName);
  return {
    id,
    tenantId,
    tenantName,
    merchantsBdName,
    updateTime,
    deviceCategory: deviceCategoryOf(categoryId).name,
    params: params.map(({ paramName, paramVal, unit }) => `${paramName}: ${paramVal}${unit ?? ''}`),
    totalCount: sumBy(counts, ({ totalCount }) => totalCount),
    count: sumBy(counts, ({ deviceCount }) => deviceCount),
    cityArea: [...new Set(cities)].join('、'),
  };
};

const modelRecord = (call: Call, device: DeviceModel) => {
  const { ids: categorys, needMaster } = deviceCategoryOf(device.categoryId);
  return {
    ...omit({ ...device, ...modelRow(call)(device) }, ['id']),
    params: device.params,
    categorys,
    needMaster,
    leaseModeDesc: LEASE_MODE[device.leaseMode],
    counts: device.counts.map(count => ({
      ...count,
      storageName: call.model.warehouses.get(count.storageId).name,
    })),
  };
};

/** Updates the counts after a machine was added to a warehouse (1) or removed from it (-1). */
function countItem({ model }: Call, { deviceId, storageId, state }: DeviceItem, change: 1 | -1): void {
  const { counts } = model.deviceModels.get(deviceId);
  let [count] = where(counts, { storageId });
  if (!count) counts.push((count = { storageId, totalCount: 0, deviceCount: 0 }));
  count.totalCount += change;
  if (state === 'NO_RENT') count.deviceCount += change;
}

function checkItem({ model }: Call, item: DeviceItemForm): void {
  requireFields(item, { deviceNo: '设备唯一编号', brandId: '品牌', storageId: '停放仓库' });
  if (model.deviceItems.all.some(({ id, deviceNo }) => deviceNo === item.deviceNo && id !== item.id)) {
    refuse('设备唯一编号已存在');
  }
  const { tenantId } = model.deviceModels.get(item.deviceId);
  if (model.warehouses.get(item.storageId).merchantId !== tenantId) refuse('仓库不属于该商户');
}

/** A page with the machines of all merchants. */
const search: AdminPage = {
  title: '设备供给查询',
  show: call =>
    html`${call.model.deviceModels.all.map(modelRow(call)).map(
      ({ deviceCategory, params, tenantName, count }) =>
        html`<section>
          <h2>${deviceCategory}</h2>
          <p>${params.join('，')}</p>
          <p>${tenantName}，闲置待租 ${String(count)} 台</p>
        </section>`,
    )}`,
};

const { addDeviceModel, editDeviceModel, delDeviceModel } = Authority.merchant;
const { addDeviceDetail, editDeviceDetail, delDeviceDetail, viewDeviceDetail } = Authority.merchant;

/** The kinds of machines that merchants rent out, and the single machines of each kind. */
export const deviceModels = area({
  title: '设备型号',
  handlers: {
    'devices.brandList': () => deviceBrands,
    'devices.deviceTree': () => deviceCategories,
    'devices.deviceTreeByTenantId': ({ model }, { tenantId }) => {
      const ids = where(model.deviceModels.all, { tenantId }).flatMap(
        ({ categoryId }) => deviceCategoryOf(categoryId).ids,
      );
      const isOwn = ({ id }: DeviceCategory) => ids.includes(id);
      return deviceCategories
        .filter(isOwn)
        .map(({ subNode = [], ...top }) => ({ ...top, subNode: subNode.filter(isOwn) }));
    },
    'devices.deviceModel': (_call, { categoryId }) =>
      parametersOf(categoryId).map(({ deviceParamId: id, name, deviceParamUnit: unit }) => ({
        id,
        name,
        unit,
      })),

    'devices.list': (call, query) =>
      paginate(call.model.deviceModels.all.filter(isWanted(call, query)).map(modelRow(call)), query),

    'devices.details': (call, { deviceId }) => modelRecord(call, call.model.deviceModels.get(deviceId)),

    'devices.addDevice': ({ model, user }, { id, ...form }) => {
      requirePermission(user, id ? editDeviceModel : addDeviceModel);
      const fields = { ...readDeviceModelForm({ id, ...form }), updateTime: time() };
      model.merchants.get(fields.tenantId);
      return (id ? model.deviceModels.change(id, fields) : model.deviceModels.add(fields)).id;
    },

    'devices.deleteDevice': ({ model, user }, { deviceId }) => {
      requirePermission(user, delDeviceModel);
      removeDeviceModel(model, deviceId);
      return true;
    },

    'devices.deviceDetailList': (call, { deviceId, state, ...query }) => {
      requirePermission(call.user, viewDeviceDetail);
      const { tenantId } = call.model.deviceModels.get(deviceId);
      const items = where(call.model.deviceItems.all, { deviceId, state }).map(item => ({
        ...item,
        tenantId,
        stateDesc: STATE[item.state],
        storageName: call.model.warehouses.get(item.storageId).name,
      }));
      return paginate(items, query);
    },

    'devices.deviceDetailAdd': (call, item) => {
      requirePermission(call.user, addDeviceDetail);
      checkItem(call, item);
      countItem(call, call.model.deviceItems.add(item), 1);
    },

    'devices.deviceDetailSave': (call, item) => {
      requirePermission(call.user, editDeviceDetail);
      checkItem(call, item);
      countItem(call, call.model.deviceItems.get(item.id), -1);
      countItem(call, call.model.deviceItems.change(item.id, item), 1);
    },

    'devices.deviceDetailDel': (call, { id }) => {
      requirePermission(call.user, delDeviceDetail);
      countItem(call, call.model.deviceItems.get(id), -1);
      call.model.deviceItems.remove(id);
    },
  },
  pages: { '/device/search': search },
});
