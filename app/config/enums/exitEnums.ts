import { enumTable } from './enumTable';

export const EXIT_APPLY_STATUS = enumTable({
  ALL: '全部',
  WAITING_END_LEASE: '待退租',
  WAITING_CONFIRM: '待确认',
  WAITING_LEAVE: '回仓中',
  COMPLETE_LEAVE: '退场完成',
  CANCEL: '已取消',
});

/** @public */
export const EXIT_CONFIRM_STATUS = enumTable({ ALL: '全部', WAITING_EXAMINE: '待审核', REJECTED: '已驳回' });

/** The state of a leased device, from its departure for the site to its return. */
export const EXIT_DEVICE_STATUS = enumTable({
  ALL: '全部',
  ALREADY_DEPART: '已发车',
  ALREADY_ARRIVE: '已到达',
  WAITING_CONFIRM_APPROACH: '待确认进场',
  REFUSE_APPROACH: '拒绝进场',
  RENTING: '在租中',
  WAITING_QUIT: '待退租',
  WAITING_CONFIRM_EXIT: '待确认退场',
  WAITING_EXIT: '回仓中',
  COMPLETE_EXIT: '已退场',
});

/** Whether the lessor claims compensation when a device leaves. */
export const COMPENSATE_OPTION = enumTable({
  YES: { label: '需要索赔', value: true },
  NO: { label: '无需索赔', value: false },
});
