import type { FeatureScreen, Screens } from '@/services/screens';

/** The screens that need a record, with the parameters that the layout check opens them with. */
export const SCREEN_PARAMS: { [Name in FeatureScreen]?: Partial<Screens[Name]> } = {
  // Customers, merchants, enterprises, channel partners, projects and visits
  CustomerDetails: { id: '800001' },
  NewCustomer: { id: '800001', type: 'ENTERPRISE' },
  MultipleSelectList: { title: '现场授权人', customerId: '800001', value: [] },
  MerchantDetails: { id: '200001' },
  NewMerchant: { id: '200001', property: 'ENTERPRISE' },
  EnterpriseDetail: { id: '500001' },
  EnterpriseCreate: { id: '500002' },
  ChannelDetails: { userId: '220002' },
  BindBankCard: { userId: '220002' },
  ProjectDetails: { id: '300001' },
  NewProject: { id: '300001' },
  VisitDetails: { id: '320001', cardName: 'CUSTOMER' },
  NewVisit: { id: '320001', type: 'CUSTOMER' },

  // Warehouses, devices and machine operators
  MerchantWarehouseListPage: { id: '200001' },
  WarehouseDetails: { id: '210001' },
  NewWarehouse: { id: '210001', tenantId: '200001' },
  DeviceDetails: { id: '530001' },
  NewDeviceModel: { id: '530001', tenantId: '200001' },
  DeviceNoList: { merchantId: '200001' },
  DeviceInfoEntry: { id: '510001' },
  DeviceBindingResult: { id: '510001' },
  OperatorDetails: { id: '550014' },
  NewOperator: { operatorId: '550001' },
  SelectBot: { tenantId: '200001' },

  // From the clue to the bill
  ClueDetails: { id: '330001' },
  NewClue: { id: '330001' },
  BusinessDetail: { id: '340001' },
  CreateBusiness: { id: '340002' },
  BusinessEstimate: { id: '340062' },
  BusinessApprovalDetail: { id: '340013' },
  ContractDetails: { id: '410001', type: 'tenantContract' },
  ContractForm: { id: '410001', type: 'tenantContract', property: 'ENTERPRISE' },
  CustomerContractDetails: { id: '400007' },
  CustomerContractForm: { id: '400007', nature: 'ENTERPRISE' },
  OrderDetails: { id: '350021', orderType: 'customer' },
  OrderCreate: { id: '350002', orderType: 'customer', businessId: '340063', customerId: '800001' },
  LeagueOrderDetails: { id: '370001' },
  LeagueOrderCreate: { id: '370001', customerId: '800039' },
  SectionFileViewer: { orderId: '370001' },
  BillingDetail: { id: '610001', type: 'BillingCustomer' },
  ServiceBill: { billId: '610003' },
  BillLog: { billId: '610001' },
  PayInfo: { billId: '610001', type: 'customer' },
  PayCode: { type: 'order', id: '370001', isLeague: true, amount2Received: 5000 },

  // Entry
  NewApply: { customerOrderId: '350021' },
  LeagueNewApply: { customerOrderId: '370003' },
  EnterApplyDetail: { enterApplyId: '440010' },
  EnterNotifyDetail: { enterNoticeId: '450016' },
  NoticeTenantPage: { type: 'enter', enterApplyId: '440010' },
  LogisticsList: { enterNoticeId: '450007', logisticsType: 'ENTER_NOTICE', logisticsMethod: 'PLATFORM' },
  DeviceStart: { enterNoticeId: '450017', tenantId: '200006' },
  ChangeLogisticsDevice: { enterNoticeId: '450016', logisticsId: '460016', tenantId: '200006' },
  EnterNotifyDeviceList: { enterNoticeId: '450016', tenantId: '200006' },
  EnterDeviceList: { enterApplyId: '440015' },
  EnterDeviceDetail: { serviceDeviceId: '390021' },
  ChangeEnterInfo: { serviceDeviceId: '390021' },
  EnterConfirm: { enterApplyId: '440013', serviceDeviceIds: ['390024'] },
  EnterConfirmDetail: { enterConfirmId: '465012' },

  // While a machine is on the site
  FulfillmentDetail: { serviceDeviceId: '390001', orderId: '350001', orderType: 'customer' },
  FulfillmentSelectOperater: { serviceDeviceId: '390001', tenantId: '200003' },
  LeagueFulfillmentDetail: { serviceDeviceId: '390014', orderId: '370003' },
  LeagueFulfillmentSelectOperater: { serviceDeviceId: '390014', tenantId: '200003' },
  DeskScheduleDetails: { workBaseInfoId: '390001' },
  WorkOrderDetails: { workOrderId: '570006' },
  NewDeskSchedule: { type: 'update', dataSource: { workOrderId: '570006' } },
  CustomerApplySuspensionDetail: { id: '580006' },
  TenantApplySuspensionDetail: { id: '590005' },
  TenantApplySuspensionRelate: { id: '580006' },
  TenantApplySuspensionEdit: { id: '590005', type: 'FORCE', customerSuspensionId: '580006' },
  ApplySuspensionDeviceDetail: { id: '580006', type: 'customer' },

  // Exit
  ExitNewApply: { customerOrderId: '350001' },
  LeagueExitNewApply: { customerOrderId: '370003' },
  ExitApplyDetail: { exitApplyId: '445007' },
  ExitNotifyDetail: { exitNoticeId: '455008' },
  ExitDeviceList: { exitApplyId: '445008' },
  ExitNotifyDeviceList: { exitNoticeId: '455008' },
  ExitDeviceDetail: { serviceDeviceId: '390007' },
  ChangeExitInfo: { serviceDeviceId: '390007' },
  ExitConfirmDetail: { exitConfirmId: '470010' },
};

/** The mobile number of the user who opens a screen, if it isn't the sales BD. */
export const SCREEN_USERS: { [Name in FeatureScreen]?: string } = {
  MerchantWarehouseListPage: '13800000002',
  WarehouseDetails: '13800000002',
  NewWarehouse: '13800000002',
};
