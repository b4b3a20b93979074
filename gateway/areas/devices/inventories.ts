import { uniqBy } from 'es-toolkit';
import { Authority } from '@/stores/Authority';
import { type AdminPage } from '../../AdminPage';
import { area, type Call } from '../../Area';
import { paginate, where } from '../../lists';
import { html } from '../../pages/html';
import { refuse, requirePermission } from '../../refuse';
import { samplePicture } from '../files/samplePicture';
import { deviceCategoryOf } from '../referenceData/deviceCategories';
import type { DeviceModel } from './DeviceModel';
import { removeDeviceModel } from './deviceModels';

interface OfDevice {
  deviceBaseId: string;
  merchantId: string;
}

const modelsOf = ({ model }: Call, tenantId: string) => where(model.deviceModels.all, { tenantId });

const brandsOf = ({ model }: Call, { id: deviceId }: DeviceModel) =>
  where(model.deviceItems.all, { deviceId }).map(({ brandId, brand: brandName }) => ({ brandId, brandName }));

/** The merchant's warehouses, with the number of machines of this model in each. */
function inventoryOf({ model }: Call, { tenantId, counts }: DeviceModel) {
  return where(model.warehouses.all, { merchantId: tenantId }).map(({ id: warehouseId, name }) => {
    const [stored] = where(counts, { storageId: warehouseId });
    return {
      id: stored && warehouseId,
      warehouseId,
      warehouseName: name,
      totalCount: stored?.totalCount ?? 0,
      count: stored?.deviceCount ?? 0,
    };
  });
}

const inventoryRow = (call: Call) => (device: DeviceModel) => {
  const deviceName = deviceCategoryOf(device.categoryId).name;
  return {
    deviceBaseId: device.id,
    deviceName,
    image: samplePicture(deviceName)[0],
    deviceParamList: device.params.map(({ paramName: name, paramVal: val, unit }) => ({
      name,
      val,
      unit,
      renameParam: true,
    })),
    deviceInventoryList: inventoryOf(call, device),
  };
};

const detail: AdminPage = {
  title: '设备详情',
  show: (call, { deviceBaseId }: Partial<OfDevice>) => {
    const { deviceName, deviceInventoryList } = inventoryRow(call)(call.model.deviceModels.get(deviceBaseId));
    return html`<section>
      <h2>${deviceName}</h2>
      ${deviceInventoryList.map(({ warehouseName, totalCount }) => html`<p>${warehouseName}：${String(totalCount)}</p>`)}
    </section>`;
  },
  onMessage: {
    deleteDeviceInventory: ({ model, user }, { deviceBaseId }: Partial<OfDevice>) => {
      requirePermission(user, Authority.merchantCenter.device.delete);
      removeDeviceModel(model, String(deviceBaseId));
      return [['goBack']];
    },
  },
};

/** The stock of a merchant, as the app's merchant centre shows it. */
export const inventories = area({
  title: '库存',
  handlers: {
    'merchantCenter.device.merchantBrands': (call, { merchantId }) =>
      uniqBy(
        modelsOf(call, merchantId).flatMap(device => brandsOf(call, device)),
        ({ brandId }) => brandId,
      ),

    'merchantCenter.device.merchantCategories': (call, { merchantId }) =>
      [...new Set(modelsOf(call, merchantId).map(({ categoryId }) => categoryId))].map(categoryId => ({
        categoryId,
        categoryName: deviceCategoryOf(categoryId).name,
      })),

    'merchantCenter.device.deviceInventories': (call, { merchantId, categoryId, brandId, ...query }) => {
      const found = where(modelsOf(call, merchantId), { categoryId }).filter(
        device => where(brandsOf(call, device), { brandId }).length || !brandId,
      );
      return paginate(found.map(inventoryRow(call)), query);
    },

    'merchantCenter.device.deviceInventoryDetail': (call, { deviceBaseId }) =>
      inventoryRow(call)(call.model.deviceModels.get(deviceBaseId)),

    'merchantCenter.device.editDeviceInventory': (
      { model, user },
      { deviceBaseId, deviceWarehouseInventoryList },
    ) => {
      requirePermission(user, Authority.merchantCenter.device.edit);
      if (deviceWarehouseInventoryList.some(({ totalCount, count }) => count > totalCount)) {
        refuse('闲置待租台量不能超过总台量');
      }
      const counts = deviceWarehouseInventoryList
        .filter(({ totalCount }) => totalCount)
        .map(({ warehouseId: storageId, totalCount, count: deviceCount }) => ({
          storageId,
          totalCount,
          deviceCount,
        }));
      if (!counts.length) refuse('各仓库的库存数量不可同时为0');
      model.deviceModels.change(deviceBaseId, { counts });
    },
  },
  pages: { '/device/detail': detail },
});
