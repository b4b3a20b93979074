import { choicesInGroups } from '../referenceData/choicesInGroups';

/** The reasons for cancelling an order. The app requires an explanation for those with the ids 402 and 4. */
export const cancelReasons = choicesInGroups('defeatName', [
  ['1', '客户原因', { 201: '工程延期', 202: '工程取消' }],
  ['3', '平台原因', { 401: '设备无法调拨', 402: '资质不符合要求' }],
  ['4', '其他原因'],
]);

/** The pages for which the app requests these reasons. */
export const CANCEL_PAGES = ['CUSTOMER_SUBLET_ORDER_PAGE', 'JOINT_VENTURE_ORDER_PAGE'];
