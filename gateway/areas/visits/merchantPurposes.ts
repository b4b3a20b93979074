import { choicesInGroups } from '../referenceData/choicesInGroups';

/** The purposes of visits to merchants. */
export const merchantPurposes = choicesInGroups('name', [
  ['1', '拓展商户', { 11: '初次拜访', 12: '洽谈签约' }],
  ['2', '核实设备', { 21: '现场验机', 22: '更新设备信息' }],
  ['3', '商户维护', { 31: '对账结算', 32: '客情维护' }],
]);

/** The purposes that the chosen sub-purposes belong to, in the server's format. */
export const purposeIdsOf = (chosen: readonly string[]): string =>
  merchantPurposes
    .filter(({ children = [] }) => children.some(({ id }) => chosen.includes(id)))
    .map(({ id }) => id)
    .join(',');
