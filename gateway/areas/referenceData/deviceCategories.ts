import { DEVICE_HEIGHT_WORKING_ID } from '@/config/enums/deviceHeightWorkingId';
import type { DeviceCategory } from '@/modules/component/device/DeviceCategory';
import { refuse } from '../../refuse';

/** The app recognises machines for work at height by the id of their top category. */
const HEIGHT_WORK = DEVICE_HEIGHT_WORKING_ID.prod ?? '';

/** Top categories: their subcategories, the parameters of their machines, and whether these need an operator. */
const table: [id: string, name: string, kinds: string, parameters: string, needMaster: boolean][] = [
  ['301', '挖掘机', '小型挖掘机 中型挖掘机 大型挖掘机', '整机重量/吨 斗容量/m³', true],
  ['302', '起重机', '汽车起重机 履带起重机 随车起重机', '最大起重量/吨', true],
  ['303', '压路机', '单钢轮压路机 双钢轮压路机', '工作质量/吨', true],
  ['304', '装载机', '轮式装载机 滑移装载机', '额定载重/吨', true],
  [HEIGHT_WORK, '高空作业平台', '剪叉式平台 直臂式平台 曲臂式平台', '最大工作高度/米', false],
];

export const deviceCategories: DeviceCategory[] = table.map(([id, name, kinds, , needMaster]) => {
  const subNode = kinds.split(' ').map((kind, index) => {
    const own = `${id}${index + 1}`;
    return { id: own, name: kind, ids: [id, own], needMaster };
  });
  return { id, name, ids: [id], needMaster, subNode };
});

export const deviceCategoryOf = (id: string): DeviceCategory =>
  deviceCategories.flatMap(top => [top, ...(top.subNode ?? [])]).find(category => category.id === id) ??
  refuse('设备品类不存在');

/** The parameters of machines in that category. `keyParam` marks the required ones. */
export function parametersOf(categoryId: string) {
  const [top] = deviceCategoryOf(categoryId).ids;
  const [, , , parameters = ''] = table.find(([id]) => id === top) ?? [];
  const keys = parameters.split(' ').map((parameter, index) => {
    const [name = '', deviceParamUnit = ''] = parameter.split('/');
    return { deviceParamId: `${top}01${index}`, name, deviceParamUnit, keyParam: true };
  });
  return [...keys, { deviceParamId: `${top}020`, name: '出厂年份', deviceParamUnit: '年', keyParam: false }];
}

/** The categories under the pricing policy for work at height. */
export const heightWorkIds = deviceCategories
  .filter(({ id }) => id === HEIGHT_WORK)
  .flatMap(({ id, subNode = [] }) => [id, ...subNode.map(kind => kind.id)]);
