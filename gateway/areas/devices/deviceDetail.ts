import type { DeviceInstanceDetail } from '@/modules/component/device/deviceLabel';
import type { Model } from '../../model/createModel';
import { fullAddress } from '../../model/addresses';
import { samplePicture } from '../files/samplePicture';
import { deviceCategoryOf } from '../referenceData/deviceCategories';
import { merchantName } from '../merchants/Merchant';

const STATUS = {
  WAIT_ONLINE: '待上架',
  ONLINE_WAIT_USE: '待服务',
  IN_SERVICE: '服务中',
  STOP_SERVICE: '已下架',
};

/** All details of a labelled machine. */
export function deviceDetail(model: Model, id: string | undefined): DeviceInstanceDetail {
  const device = model.boundDevices.get(id);
  const { name } = deviceCategoryOf(device.categoryId);
  const warehouse = model.warehouses.get(device.warehouseId);
  const label = model.deviceLabels.all.find(({ deviceId }) => deviceId === device.id);
  return {
    ...device,
    statusDesc: STATUS[device.status],
    qrcodeId: label?.id,
    qrcodeNo: label?.qrcodeNo,
    merchantName: merchantName(model, model.merchants.get(device.merchantId)),
    warehouseName: warehouse.name,
    warehouseAddress: fullAddress(warehouse.addr),
    deviceBaseName: name,
    deviceBaseDetailVO: {
      id: device.categoryId,
      categoryId: device.categoryId,
      name,
      images: samplePicture(name),
    },
  };
}
