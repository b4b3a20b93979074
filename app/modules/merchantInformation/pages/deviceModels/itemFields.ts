import { api } from '@/api/api';
import type { Fields } from '@/form/fieldTypes';
import type { OptionItem } from '@/stores/dictStore';
import { ITEM_STATES } from './DeviceItem';

/** The merchant's warehouses, as options of a picker. */
const warehousesOf = async (query?: { tenantId?: string }): Promise<OptionItem<string>[]> => {
  const { records = [] } = await api.warehouse.warehouseList({ page: 1, size: 999, ...query });
  return records.map(({ id, name }) => ({ value: id, label: name }));
};

/** The form fields of a single machine. */
export const itemFields = (tenantId?: string) =>
  ({
    deviceNo: {
      title: '设备唯一编号',
      required: true,
      placeholder: '填写设备唯一编号',
      maxLength: 30,
      rules: [
        {
          pattern: /^[\w~!@#$%^&*-]*$/,
          message: '设备唯一编号仅支持英文（大小写）、数字和符号，不支持中文',
        },
      ],
    },
    licensePlateNumber: { title: '车牌号' },
    deviceSelfNumber: { title: '设备自编号' },
    brand: {
      title: '品牌',
      valueType: 'picker',
      required: true,
      returnType: 'object',
      load: api.devices.brandList,
      itemKey: 'name',
      itemValue: 'id',
      placeholder: '选择品牌',
    },
    deviceType: { title: '设备型号', placeholder: '填写型号，如SY305H', maxLength: 30 },
    storageId: {
      title: '停放仓库',
      valueType: 'picker',
      required: true,
      load: warehousesOf,
      numberOfLines: 2,
      query: { tenantId },
    },
    madeTime: { title: '出厂日期', valueType: 'date', placeholder: '选择出厂日期' },
    workHours: {
      title: '工作小时数',
      unit: '小时',
      placeholder: '填写工作小时数',
      maxLength: 11,
      rules: [{ type: 'number' }, { min: 0.01 }, { max: 99999999.99 }, { precision: 2 }],
    },
    state: {
      title: '设备状态',
      valueType: 'radioBlock',
      options: ITEM_STATES,
      defaultValue: 'NO_RENT',
    },
    message: {
      title: '设备备注',
      valueType: 'textArea',
      numberOfLines: 3,
      maxLength: 50,
      placeholder: '填写补充说明，50字以内',
    },
    pictures: {
      title: '上传设备图片',
      valueType: 'image',
      multiple: true,
      maxSize: 5,
      placeholder:
        '建议上传设备外观、铭牌、购买合同等照片，最多上传5张；支持jpg/jpeg/png/gif/bmp格式，单张图片大小请控制在10M以内。',
    },
  }) satisfies Fields;
