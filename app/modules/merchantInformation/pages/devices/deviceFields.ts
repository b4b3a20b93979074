import type { Fields } from '@/form/fieldTypes';
import { DEVICE_NO_TYPE } from '@/config/enums/leaseEnums';
import { CategoryCard } from './CategoryCard';
import { type DeviceValues, hasPlate, needsSelfNo } from './deviceForm';
import { type MerchantDeviceSn, isOtherNumber, OTHER_NUMBER } from './deviceNumber';
import { DevicePhotoGrid } from './DevicePhotoGrid';
import { PHOTOS_MISSING, requirePhotos } from './devicePhotos';
import { ForeignOwner, OwnerNote } from './OwnerNote';

interface Opening {
  isNew: boolean;
  /** The device belongs to another merchant. */
  onlyView: boolean;
  warehouses?: readonly object[];
}

const chooseNumber = (owner: DeviceValues['owner']) => (take: (number: object) => void, current: unknown) =>
  $navigate('DeviceNoList', {
    merchantId: owner?.merchantId ?? '',
    selectValue: (current as MerchantDeviceSn | undefined)?.deviceSnNo,
    callback: take,
  });

/** The form fields of a device. Once it has a label, only its photos and the merchant's own number can be changed. */
export const deviceFields =
  ({ isNew, onlyView, warehouses }: Opening) =>
  (values: DeviceValues) => {
    const isNeeded = needsSelfNo(values);
    const mayName = isNew || (!onlyView && !isNeeded);
    return {
      owner: { valueType: 'custom', content: onlyView ? ForeignOwner : OwnerNote, disabled: true },
      category: {
        valueType: 'custom',
        content: CategoryCard,
        required: true,
        requiredTips: '请先添加设备品类',
        disabled: !isNew,
      },
      deviceNoType: {
        title: '设备编号',
        valueType: 'radio',
        required: true,
        options: [DEVICE_NO_TYPE.UNIQUE_NO, DEVICE_NO_TYPE.CAR_NO],
        defaultValue: 'UNIQUE_NO',
        disabled: !isNew,
        sets: (type, { uniqueNo }) =>
          type === 'CAR_NO'
            ? {
                carNo: isOtherNumber(uniqueNo as MerchantDeviceSn)
                  ? ''
                  : (uniqueNo as MerchantDeviceSn).deviceSnNo,
              }
            : { uniqueNo: OTHER_NUMBER },
      },
      uniqueNo: {
        title: '编号',
        valueType: 'record',
        required: true,
        returnType: 'object',
        itemKey: 'deviceSnNo',
        placeholder: '请选择编号',
        allowClear: false,
        defaultValue: OTHER_NUMBER,
        from: chooseNumber(values.owner),
        disabled: !isNew,
        hidden: hasPlate(values),
      },
      carNo: {
        title: '编号',
        required: true,
        placeholder: '请输入编号',
        disabled: !isNew,
        hidden: !hasPlate(values),
      },
      selfNo: {
        title: '自编号',
        required: isNeeded,
        editable: mayName,
        placeholder: mayName ? `请输入自编号，${isNeeded ? '必填' : '选填'}` : undefined,
      },
      warehouseId: {
        title: '停放仓库',
        valueType: 'picker',
        required: true,
        allowClear: false,
        options: warehouses,
        numberOfLines: 2,
        itemKey: 'name',
        itemValue: 'id',
        disabled: !isNew,
      },
      photos: {
        title: '设备照片',
        valueType: 'custom',
        content: DevicePhotoGrid,
        required: true,
        requiredTips: PHOTOS_MISSING,
        rules: [{ validator: requirePhotos }],
        disabled: onlyView,
      },
    } satisfies Fields;
  };
