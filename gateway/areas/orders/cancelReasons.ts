import { choicesInGroups } from '../lookUps/choicesInGroups';

/** Why orders are given up. The app knows 402 and 4 by their ids: they have to be explained. */
export const cancelReasons = choicesInGroups('defeatName', [
  ['1', '客户原因', { 201: '工程延期', 202: '工程取消' }],
  ['3', '平台原因', { 401: '设备无法调拨', 402: '资质不符合要求' }],
  ['4', '其他原因'],
]);

/** The lists of reasons in which these are offered. */
export const CANCEL_PAGES = ['CUSTOMER_SUBLET_ORDER_PAGE', 'JOINT_VENTURE_ORDER_PAGE'];
