import dayjs from 'dayjs';
import { api } from '@/api/api';
import { dictionary } from '@/form/choosers/dictionary';
import type { FormValues } from '@/form/fields';
import type { Fields } from '@/form/fieldTypes';
import { choosePlace } from '@/kit/choosing/choosePlace';
import { addressText } from '@/kit/display/addressText';
import { SELECT_TYPE } from '@/modules/component/selectList/SELECT_TYPE';
import type { MapAddress } from '@/services/places/MapAddress';
import { CLUE_LEVELS } from './CLUE_LEVELS';

interface PickedCustomer {
  contacts?: string;
  phone?: string;
}

const contactOfCustomer = (customer: PickedCustomer | null) =>
  customer ? { customerContacts: customer.contacts ?? '', customerPhone: customer.phone ?? '' } : {};

/** The fields about the customer. If `isSettled`, the customer is given and can't be changed. */
export const clueCustomerFields = (isSettled: boolean) =>
  ({
    customerId: {
      title: '客户名称',
      valueType: 'record',
      required: true,
      from: SELECT_TYPE.pagedCustomer,
      disabled: isSettled,
      sets: contactOfCustomer,
    },
    customerContacts: { title: '客户联系人', required: true, maxLength: 10 },
    customerPhone: { title: '联系人电话', required: true, maxLength: 12, rules: [{ type: 'phone' }] },
    clueLevel: {
      title: '线索级别',
      valueType: 'picker',
      options: CLUE_LEVELS,
      placeholder: '选择线索级别',
    },
  }) satisfies Fields;

function refusePast(day: unknown): void {
  if (dayjs(day as string).isBefore(dayjs(), 'day')) throw new Error('需求时间节点不能早于今天');
}

/** The form's value for a place on the map, which shows its address. */
export const placeChoice = (place: Partial<MapAddress>) => ({ label: addressText(place), value: place });

function refuseRemovingLast(_row: FormValues, count: number): void {
  if (count === 1) throw new Error('至少保留一个设备需求');
}

/** The fields about the demand: when, where, and which machines. */
export const clueDemandFields = {
  expiration: {
    title: '需求时间节点',
    valueType: 'date',
    required: true,
    rules: [{ validator: refusePast }],
  },
  division: {
    title: '施工地点',
    valueType: 'address',
    required: true,
    placeholder: '请选择省市区',
  },
  address: {
    title: '具体地址',
    valueType: 'record',
    required: true,
    icon: 'form_icon_location',
    from: choosePlace(placeChoice),
  },
  addressDescription: { title: '地址补充说明', maxLength: 50, placeholder: '如标志性建筑物、门牌号等' },
  constructionType: {
    title: '施工类型',
    valueType: 'picker',
    ...dictionary('clueConstructionType'),
    splitLine: true,
  },
  deviceCategory: {
    nameInMessages: '设备需求',
    valueType: 'rows',
    add: '添加设备品类',
    remove: '删除设备',
    beforeRemove: refuseRemovingLast,
    fields: {
      deviceCategoryIds: {
        title: '设备需求',
        valueType: 'picker',
        required: true,
        type: 'multi',
        itemKey: 'name',
        itemValue: 'ids',
        childrenKey: 'subNode',
        load: api.merchantCenter.device.enableTree,
        placeholder: '请选择',
      },
      deviceAmount: {
        title: '设备台量',
        valueType: 'number',
        required: true,
        defaultValue: 1,
        min: 1,
        max: 999999,
        maxLength: 6,
        rightTitle: '台',
        rules: [{ type: 'integer', min: 1, max: 999999 }],
      },
    },
  },
} satisfies Fields;
