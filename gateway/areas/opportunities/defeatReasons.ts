import { choicesInGroups } from '../referenceData/choicesInGroups';

/** Why opportunities are lost. */
export const defeatReasons = choicesInGroups('defeatName', [
  ['1', '价格原因', { 101: '报价高于同行', 102: '客户预算不足' }],
  ['2', '设备原因', { 201: '无可租设备', 202: '无法按时进场' }],
  ['3', '工程取消'],
]);

export const defeatReasonOf = (id?: string) =>
  defeatReasons.flatMap(reason => [reason, ...(reason.children ?? [])]).find(reason => reason.id === id);
