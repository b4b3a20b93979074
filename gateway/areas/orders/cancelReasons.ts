/** Why orders are given up. The app knows 402 and 4 by their ids: they have to be explained. */
export const cancelReasons = [
  {
    id: '1',
    defeatName: '客户原因',
    children: [
      { id: '201', defeatName: '工程延期' },
      { id: '202', defeatName: '工程取消' },
    ],
  },
  {
    id: '3',
    defeatName: '平台原因',
    children: [
      { id: '401', defeatName: '设备无法调拨' },
      { id: '402', defeatName: '资质不符合要求' },
    ],
  },
  { id: '4', defeatName: '其他原因' },
];

/** The lists of reasons in which these are offered. */
export const CANCEL_PAGES = ['CUSTOMER_SUBLET_ORDER_PAGE', 'JOINT_VENTURE_ORDER_PAGE'];
