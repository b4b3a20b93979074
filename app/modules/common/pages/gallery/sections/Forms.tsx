/*
 * Renders one form per family of field types, each from its own map of field definitions. Only the
 * form for typed input is reached from outside: its ref lets the 检查 button validate it and lets a
 * pressed suggestion fill in the contact. The composed form also shows a lookup, in which choosing
 * a customer is tied to a slow request for the manager, and a field drawn by a component defined
 * here.
 */
import { delay } from 'es-toolkit';
import { useRef } from 'react';
import { ApiError } from '@/api/ApiError';
import { messageOf } from '@/api/messageOf';
import { Form } from '@/form/Form';
import type { WidgetProps } from '@/form/fields';
import type { Fields } from '@/form/fieldTypes';
import type { FormHandle } from '@/form/FormStore';
import type { SuggestionPopup } from '@/form/texts/Suggestions';
import { SELECT_TYPE } from '@/modules/component/selectList/SELECT_TYPE';
import { VyButton } from '@/VyComponent/base/VyButton';
import { VyText } from '@/VyComponent/base/VyText';
import { Sample } from '../Sample';

const natures = [
  { label: '企业客户', value: 'ENTERPRISE' },
  { label: '个人客户', value: 'PERSONAL' },
];
/**
 * The value of a term is its index: 包月 is 0, 按日 1, 台班 2 and 其他 3. Reordering the labels therefore
 * changes what a stored value or a default means.
 */
const terms = ['包月', '按日', '台班', '其他'].map((label, value) => ({ label, value }));
const people = ['张三', '张三丰', '李四', '王五'];

/**
 * Using satisfies checks the definitions against Fields but keeps the exact keys, from which the
 * type of the form handle in Forms is derived.
 */
const typed = {
  name: { title: '客户名称', required: true, maxLength: 20 },
  contact: { title: '联系人', valueType: 'searchInput', required: true },
  phone: { title: '手机号', keyboardType: 'phone-pad', maxLength: 11, rules: [{ type: 'phone' }] },
  price: {
    title: '租赁单价',
    unit: '元/台班',
    keyboardType: 'numeric',
    defaultValue: '1200',
    disabled: true,
  },
  count: { title: '需求台量', valueType: 'number', rightTitle: '台', min: 1 },
  onSite: { title: '在场台量', valueType: 'amountInput', min: 1, max: 100, unit: '台', showTips: true },
  remark: { title: '备注', valueType: 'textArea', numberOfLines: 2, showCount: true, maxLength: 200 },
} satisfies Fields;

/**
 * The shift field takes the first three terms, so 其他 is left out, and its default of 1 selects 按日.
 * A numeric default is needed because the values of the terms are numbers.
 */
const chosen = {
  nature: { title: '客户性质', valueType: 'radio', options: natures, defaultValue: 'ENTERPRISE' },
  shift: { title: '计价方式', valueType: 'radioButton', options: terms.slice(0, 3), defaultValue: 1 },
  terms: { title: '计价方式', valueType: 'radioButton', options: terms, required: true },
  source: { title: '客户来源', valueType: 'picker', options: natures, required: true, splitLine: true },
  address: { title: '工程地址', valueType: 'address' },
  locked: {
    title: '所属企业',
    valueType: 'picker',
    options: natures,
    defaultValue: 'PERSONAL',
    disabled: true,
  },
} satisfies Fields;

const dated = {
  day: { title: '进场日期', valueType: 'date', required: true },
  arrival: { title: '到达时间', valueType: 'date', showTime: true, minuteInterval: 15 },
  start: { title: '开工时间', valueType: 'time', defaultValue: '08:30' },
  hours: { title: '作业时段', valueType: 'timeRange' },
} satisfies Fields;

const files = {
  pictures: { title: '工程图片', valueType: 'image', maxSize: 3, multiple: true },
  papers: { title: '附件', valueType: 'fileUpload' },
  idCard: { title: '身份证', valueType: 'idCard' },
} satisfies Fields;

/** A field with a component of its own: each press adds a star. */
const Stars = ({ value, onChange }: WidgetProps<number>) => (
  <VyText selectable={false} style={{ fontSize: 24 }} onPress={() => onChange?.(((value ?? 0) % 5) + 1)}>
    {'★'.repeat(value ?? 0).padEnd(5, '☆')}
  </VyText>
);

/**
 * Lives outside the component, so the alternation of success and failure goes on when the page is
 * left and opened again.
 */
let asked = 0;

/** A slow request, of which every second one fails. */
async function findManager() {
  // The counter is raised only after the delay, so with overlapping requests the order in which
  // they finish decides which one fails.
  await delay(1500);
  if (++asked % 2 === 0) throw new ApiError('网络连接错误！');
  // Only odd counts get here: 1 gives people[1], 张三丰, and 3 gives people[3], 王五. A count of 5
  // wraps round to 张三丰 again.
  return { manager: people[asked % people.length] };
}

/**
 * The key manager has to agree in three places: the field itself, the list in looksUp and the
 * object that findManager returns. The rating is drawn by Stars, which computes value % 5 + 1 on a
 * press, so an unset value becomes 1, 4 becomes 5 and 5 goes back to 1; pressing cannot bring it
 * back to zero.
 */
const composed = {
  customer: {
    title: '客户',
    valueType: 'record',
    from: SELECT_TYPE.pagedCustomer,
    required: true,
    looksUp: { fields: ['manager'], load: findManager },
  },
  manager: { title: '客户经理', editable: false },
  rating: { title: '满意度', valueType: 'custom', content: Stars, required: true },
  demands: {
    title: '设备需求',
    valueType: 'rows',
    add: '添加设备品类',
    max: 3,
    // The number goes into the title, so the rows can be told apart although they share their
    // definitions.
    fields: (_, number) => ({
      category: { title: `设备品类${number}`, required: true },
      count: { title: '设备台量', valueType: 'number', rightTitle: '台', min: 1 },
    }),
  },
  total: { section: '其他', title: '订单总额', editable: false, defaultValue: '12,000.00', unit: '元' },
} satisfies Fields;

export function Forms() {
  // Bound to the first form only. A failed validation there is caught and shown as a toast;
  // without the catch it would be an unhandled rejection.
  const form = useRef<FormHandle<typeof typed>>(null);

  const suggest = (text: string, { showPopup, hidePopup }: SuggestionPopup) => {
    // Matches from the start of the name: 张 finds 张三 and 张三丰, while 三 finds nothing.
    const data = people.filter(name => name.startsWith(text));
    // Every string starts with the empty string, so without the first test an emptied input would
    // offer all the names. No match also closes a popup left from earlier typing.
    if (!text || data.length === 0) return hidePopup();
    showPopup({
      data,
      renderItem: ({ item }) => <VyText selectable={false}>{item}</VyText>,
      onItemPress: ({ item }) => form.current?.setData({ contact: item }),
    });
  };

  return (
    <>
      <Sample wide name="输入">
        <Form
          ref={form}
          fields={typed}
          formTitle="基本信息"
          formTitleMark
          formTitleTips="带*为必填"
          onChangeListener={{ contact: suggest }}
        />
        <VyButton
          title="检查"
          size="small"
          style={{ alignSelf: 'center', marginTop: 10 }}
          onPress={() => form.current?.validateFields().catch((error: unknown) => $toast(messageOf(error)))}
        />
      </Sample>
      <Sample wide name="选择">
        <Form fields={chosen} />
      </Sample>
      <Sample wide name="日期和时间">
        <Form fields={dated} />
      </Sample>
      <Sample wide name="记录、自有内容和多行">
        <Form fields={composed} />
      </Sample>
      <Sample wide name="附件">
        <Form fields={files} />
      </Sample>
    </>
  );
}
