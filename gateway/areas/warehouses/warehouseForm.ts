import type { WarehouseForm } from '@/modules/merchantInformation/pages/warehouses/Warehouse';
import { divisionsOf } from '@/services/places/divisions';
import type { MapAddress } from '@/services/places/MapAddress';
import type { AllFields } from '../../model/AllFields';
import { requireFields, requireMobile } from '../../refuse';
import type { Warehouse } from './Warehouse';

/** Checks the form and turns it into the warehouse's fields. */
export function readWarehouseForm(form: WarehouseForm): AllFields<Omit<Warehouse, 'id' | 'merchantId'>> {
  requireFields(form, { name: '仓库名称', address: '详细地址', provinceCode: '详细地址' });
  requireFields(form.address, { lat: '仓库位置', lng: '仓库位置' });
  requireFields(form.storageScope, { regions: '租赁覆盖区域' });
  requireMobile(form.phone, '联系人电话');
  // The app doesn't send fields that the user has cleared. They are set to undefined here, which clears the stored
  // values.
  return {
    name: form.name,
    contacts: form.contacts,
    phone: form.phone,
    remark: form.remark,
    images: form.images,
    addr: { ...form.address, ...divisionsOf(form) } as MapAddress,
    regions: form.storageScope.regions,
  };
}
