import { useRef } from 'react';
import { usePicker } from '@/form/choosers/PickerProvider';
import { Form } from '@/form/Form';
import type { Fields } from '@/form/fieldTypes';
import { useAddressSelector } from '@/form/regions/AddressSelectorProvider';
import { chooseAction } from '@/VyComponent/base/chooseAction';
import { VyButton } from '@/VyComponent/base/VyButton';
import {
  type RegionPickerHandle,
  RegionPickerSheet,
} from '@/VyComponent/complex/VyRegionPicker/RegionPickerSheet';
import { Sample } from '../Sample';

const costs = ['运费', '油费、水费', '保险', '停工损失'].map((label, value) => ({ label, value }));

const node = (id: number, label: string, children?: object[]) => ({ id, label, children });
const devices = [
  node(1, '高空作业平台', [
    node(11, '剪叉式', [node(111, '8米'), node(112, '10米')]),
    node(12, '曲臂式', [node(121, '16米')]),
  ]),
  node(2, '叉装车'),
];

const teams = [
  {
    name: '华南大区',
    userList: [
      { userId: '1', realName: '李敏' },
      { userId: '2', realName: '王强' },
    ],
  },
  { name: '西南大区（成都、重庆、贵阳）', userList: [{ userId: '3', realName: '陈立' }] },
];

const purposes = [
  {
    value: 1,
    label: '客户维护',
    children: [
      { value: 11, label: '回访' },
      { value: 12, label: '催款、对账' },
    ],
  },
  { value: 2, label: '市场拓展', children: [{ value: 21, label: '签约' }] },
];

const person = { authorizerIdNumber: '440106199001011234', authorizerPhone: '13800000009' };

const fields = {
  costs: { title: '最多两项', valueType: 'picker', options: costs, pickerType: 'multiple', maxSize: 2 },
  device: { title: '逐级展开', valueType: 'picker', options: devices, type: 'multi' },
  owner: {
    title: '两列',
    valueType: 'picker',
    options: teams,
    pickerType: 'multipleColumns',
    childrenKey: 'userList',
    itemKey: 'name',
    itemChildrenKey: 'realName',
    itemChildrenValue: 'userId',
  },
  purposes: {
    title: '两列多选',
    valueType: 'picker',
    options: purposes,
    pickerType: 'multipleColumns',
    type: 'multi',
  },
  none: { title: '没有选项', valueType: 'picker' },
  city: { title: '到市级', valueType: 'address', level: 'cities', splitLine: true },
  areas: { title: '多个地区', valueType: 'multipleAddress' },
  people: {
    title: '现场授权人',
    valueType: 'multipleSelect',
    customerId: '800001',
    needConfirmDelete: true,
    defaultValue: [
      { id: '1', authorizerName: '张三', ...person },
      { id: '2', authorizerName: '李四', ...person, isTransferEnterpriseAuthorizer: true },
    ],
  },
  papers: {
    title: '图片或PDF',
    valueType: 'pdf&image',
    maxSize: 3,
    placeholder: '单文件大小请控制在10M以内',
  },
} satisfies Fields;

const showResult = (result: unknown) => $toast(JSON.stringify(result).slice(0, 200));

export function Choosers() {
  const sheet = useRef<RegionPickerHandle>(null);
  const { showTimePicker } = usePicker();
  const selectRegion = useAddressSelector();
  const buttons = {
    日期: () => showTimePicker(showResult),
    地区: () => selectRegion(showResult),
    多个地区: () => selectRegion(showResult, { multiple: true }),
    逐级选择: () => sheet.current?.open(),
    操作: async () => showResult((await chooseAction(['从相册选择', '拍照'])) ?? '取消'),
  };
  return (
    <>
      <Sample wide name="字段">
        <Form fields={fields} />
      </Sample>
      <Sample name="从任何页面打开" row>
        {Object.entries(buttons).map(([title, press]) => (
          <VyButton key={title} size="medium" theme="secondary" title={title} onPress={press} />
        ))}
      </Sample>
      <RegionPickerSheet ref={sheet} multiple onChange={showResult} />
    </>
  );
}
