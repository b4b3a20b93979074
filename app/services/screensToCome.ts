/**
 * Screens that are still to be built, though others may lead to them already. Until then they say that they are to
 * come, and take any parameters. Whoever builds one takes its name off here.
 */
export type ScreenToCome =
  // Common pages
  // Merchants, warehouses, devices and operators
  // Clues, opportunities and channels
  | 'BusinessEstimate'
  // Devices enter a site
  | 'EnterWork'
  | 'EnterApplyDetail'
  | 'NewApply'
  | 'EnterWorkNewApplyStep2'
  | 'LeagueNewApply'
  | 'LeagueEnterWorkNewApplyStep2'
  | 'EnterDeviceList'
  | 'EnterDeviceDetail'
  | 'RefuseEnter'
  | 'ChangeEnterInfo'
  | 'EnterNotifyDetail'
  | 'EnterNotifyDeviceList'
  | 'DeviceStart'
  | 'AddDeviceCard'
  | 'ChangeLogisticsDevice'
  | 'EnterConfirm'
  | 'EnterConfirmDetail'
  | 'EnterConfirmReject'
  | 'SelectBot'
  // Devices leave a site
  | 'ExitWork'
  | 'ExitApplyDetail'
  | 'ExitNewApply'
  | 'ExitNewApplyConfirm'
  | 'LeagueExitNewApply'
  | 'LeagueExitNewApplyConfirm'
  | 'ExitDeviceList'
  | 'ExitDeviceDetail'
  | 'ExitConfirm'
  | 'ExitConfirmDetail'
  | 'ExitConfirmReject'
  | 'ChangeExitInfo'
  | 'ExitNotifyDetail'
  | 'ExitNotifyDeviceList'
  | 'NoticeTenantPage'
  | 'UploadConfirmOrder'
  | 'NewLogistics'
  | 'LogisticsList'
  | 'LogisticsListShow'
  // Desk schedules, work orders and suspensions
  | 'DeskScheduleDetails'
  | 'NewDeskSchedule'
  | 'WorkOrderList'
  | 'WorkOrderDetails'
  | 'ApplySuspensionList'
  | 'CustomerApplySuspensionDetail'
  | 'TenantApplySuspensionDetail'
  | 'TenantApplySuspensionRelate'
  | 'ApplySuspensionDeviceDetail'
  | 'ApplySuspensionEdit'
  | 'ApplySuspensionType'
  | 'TenantApplySuspensionEdit';
