import type { FormValues } from '@/form/fields';
import type { Fields } from '@/form/fieldTypes';
import { divisionsOf } from '@/services/places/divisions';
import type { MapAddress } from '@/services/places/MapAddress';
import type { RegionTreeNode } from '@/services/places/regions';
import type { Warehouse, WarehouseForm } from './Warehouse';

/** The form fields of a warehouse. The address of a new one starts with the user's position. */
export const warehouseFields = (_: FormValues, { id }: Partial<Warehouse>) =>
  ({
    name: { title: '仓库名称', required: true, maxLength: 20 },
    mapAddress: {
      title: '详细地址',
      valueType: 'map',
      required: true,
      defaultTarget: !id,
      placeholder: '选择仓库地址',
    },
    regions: {
      title: '租赁覆盖区域',
      valueType: 'multipleAddress',
      required: true,
      placeholder: '请选择覆盖区域，多选',
      splitLine: true,
    },
    contacts: { title: '联系人', maxLength: 10 },
    phone: { title: '联系人电话', maxLength: 11, rules: [{ type: 'phone' }], placeholder: '商户联系人电话' },
    remark: { title: '仓库备注', maxLength: 200, placeholder: '填写补充说明，200字以内' },
    images: {
      title: '上传仓库图片',
      valueType: 'image',
      multiple: true,
      maxSize: 10,
      placeholder: '建议上传仓库内外实拍图；目前支持jpg/jpeg/png/gif/bmp格式，单张图片大小请控制在10M以内。',
    },
  }) satisfies Fields;

/** The form's values for a stored warehouse. Saving also sends back what the form doesn't show. */
export const warehouseValues = ({ address, storageScope, ...warehouse }: Warehouse): FormValues => ({
  ...warehouse,
  mapAddress: { ...divisionsOf(warehouse), ...address },
  regions: storageScope?.regions,
});

interface WarehouseValues extends Partial<Omit<WarehouseForm, 'address' | 'storageScope'>> {
  mapAddress?: Partial<MapAddress>;
  regions?: RegionTreeNode[];
}

/** Builds the request from the form's values. The region is sent in fields of its own. */
export const warehouseRequest = ({
  mapAddress,
  regions = [],
  ...warehouse
}: WarehouseValues): Partial<WarehouseForm> => ({
  ...warehouse,
  ...(mapAddress && divisionsOf(mapAddress)),
  address: mapAddress,
  storageScope: { regions, tenantStorageId: warehouse.id },
});
