import { DEVICE_HEIGHT_WORKING_ID } from '@/config/enums/deviceHeightWorkingId';

export interface DeviceCategory {
  id: string;
  name: string;
  /** Ids from the top of the tree down to this category. */
  ids: string[];
  /** Comes with an operator. */
  needMaster: boolean;
  subNode?: DeviceCategory[];
}

/** The app knows the machines for work at height by their top category. */
const HEIGHT_WORK = DEVICE_HEIGHT_WORKING_ID.prod ?? '';

/** Top categories, their kinds, and whether they come with an operator. */
const table: [id: string, name: string, kinds: string, needMaster: boolean][] = [
  ['301', '挖掘机', '小型挖掘机 中型挖掘机 大型挖掘机', true],
  ['302', '起重机', '汽车起重机 履带起重机 随车起重机', true],
  ['303', '压路机', '单钢轮压路机 双钢轮压路机', true],
  ['304', '装载机', '轮式装载机 滑移装载机', true],
  [HEIGHT_WORK, '高空作业平台', '剪叉式平台 直臂式平台 曲臂式平台', false],
];

export const deviceCategories: DeviceCategory[] = table.map(([id, name, kinds, needMaster]) => {
  const subNode = kinds.split(' ').map((kind, index) => {
    const own = `${id}${index + 1}`;
    return { id: own, name: kind, ids: [id, own], needMaster };
  });
  return { id, name, ids: [id], needMaster, subNode };
});

/** The categories under the pricing policy for work at height. */
export const heightWorkIds = deviceCategories
  .filter(({ id }) => id === HEIGHT_WORK)
  .flatMap(({ id, subNode = [] }) => [id, ...subNode.map(kind => kind.id)]);
