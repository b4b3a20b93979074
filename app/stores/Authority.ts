/** The permission codes that the app checks, by name. Their spelling is the server's. */
export const Authority = {
  /** Entries of the main lists. */
  menu: {
    merchant: 'MERCHANT',
    customer: 'CUSTOMER',
    project: 'PROJECT',
    visit: 'VISIT',
    operator: 'OPERATOR',
    device: 'DEVICE',
    clue: 'CLUE',
    business: 'BUSINESS',
    order: 'ORDER',
    contract: 'CONTRACT',
    warehouse: 'MERCHANT_WAREHOUSE',
  },
  /** Merchants with their warehouses, device models and devices. */
  merchant: {
    add: 'MERCHANT_ADD',
    edit: 'MERCHANT_EDIT',
    transfer: 'MERCHANT_TRANSFER',
    addWarehouse: 'MERCHANT_WAREHOUSE_ADD',
    editWarehouse: 'MERCHANT_WAREHOUSE_EDIT',
    delWarehouse: 'MERCHANT_WAREHOUSE_DEL',
    viewDevice: 'MERCHANT_DEVICE',
    addDeviceModel: 'MERCHANT_DEVICE_MODEL_ADD',
    editDeviceModel: 'MERCHANT_DEVICE_MODEL_EDIT',
    delDeviceModel: 'MERCHANT_DEVICE_MODEL_DEL',
    viewDeviceDetail: 'MERCHANT_DEVICE_DETAILS',
    addDeviceDetail: 'MERCHANT_DEVICE_DETAILS_ADD',
    editDeviceDetail: 'MERCHANT_DEVICE_DETAILS_EDIT',
    delDeviceDetail: 'MERCHANT_DEVICE_DETAILS_DEL',
  },
  /** Customers, assisting BDs and customer-project relations. */
  customer: {
    add: 'CUSTOMER_ADD',
    edit: 'CUSTOMER_EDIT',
    transfer: 'CUSTOMER_TRANSFER',
    addDistribute: 'CUSTOMER_DETAIL_ADD_COOPERATE',
    relProject: 'PROJECT_REL',
    customerDetailProjectBy: 'CUSTOMER_DETAIL_PROJECT_BY',
    customerDetailProjectUpdate: 'CUSTOMER_DETAIL_PROJECT_UPDATE',
    customerDetailProjectDelete: 'CUSTOMER_DETAIL_PROJECT_DELETE',
  },
  project: {
    add: 'PROJECT_ADD',
    edit: 'PROJECT_EDIT',
  },
  /** Visits to merchants, customers and projects and the visit tabs. */
  visit: {
    add: 'VISIT_ADD',
    edit: 'VISIT_EDIT',
    addMerchant: 'VISIT_ADD_MERCHANT',
    addCustomer: 'VISIT_ADD_CUSTOMER',
    addProject: 'VISIT_ADD_PROJECT',
    editMerchant: 'VISIT_EDIT_MERCHANT',
    editCustomer: 'VISIT_EDIT_CUSTOMER',
    editProject: 'VISIT_EDIT_PROJECT',
    viewCustomer: 'VISIT_TAB_CUSTOMER',
    viewMerchant: 'VISIT_TAB_MERCHANT',
    viewProject: 'VISIT_TAB_PROJECT',
  },
  clue: {
    add: 'CLUE_ADD',
    edit: 'CLUE_EDIT',
    transfer: 'CLUE_TRANSFER',
  },
  /** Business opportunities on the customer side. */
  customerBusiness: {
    viewBusiness: 'CUSTOMER_BUSINESS',
    addBusiness: 'CUSTOMER_BUSINESS_ADD',
    addBusinessMore: 'CUSTOMER_BUSINESS_ADD_MORE',
    editBusiness: 'CUSTOMER_BUSINESS_EDIT',
    businessDefeated: 'CUSTOMER_BUSINESS_DEFEATED',
    businessEstimate: 'CUSTOMER_BUSINESS_ESTIMATE',
    addOrder: 'CUSTOMER_ORDER_ADD',
  },
  /** Business opportunities on the merchant side. */
  merchantBusiness: {
    viewBusiness: 'MERCHANT_BUSINESS',
    businessDefeated: 'MERCHANT_BUSINESS_DEFEATED',
    addOrder: 'MERCHANT_ORDER_ADD',
  },
  order: {
    deliver: 'ORDER_DELIVER',
    leagueOrderList: 'LEAGUE_LIST',
  },
  /** League (joint-venture) orders. */
  leagueOrder: {
    approvalResult: 'LEAGUE_QUERY_APPROVAL_RESULT',
    approvalProgress: 'LEAGUE_QUERY_APPROVAL_PROGRESS',
    cancelOrder: 'LEAGUE_CANCEL',
    changeOrder: 'LEAGUE_ADD',
    payCode: 'LEAGUE_PAY_CODE',
  },
  customerOrder: {
    viewOrder: 'CUSTOMER_ORDER',
    changeOrder: 'CUSTOMER_ORDER_CHANGE',
    cancelOrder: 'CUSTOMER_ORDER_CANCEL',
    signOrder: 'CUSTOMER_ORDER_START_SIGN',
    signOrderUpload: 'CUSTOMER_ORDER_SIGN_UPLOAD',
    changeSign: 'CUSTOMER_ORDER_SWITCH_SIGN',
    smsSign: 'CUSTOMER_ORDER_SEND_SIGN_NOTICE',
    approvalResult: 'CUSTOMER_ORDER_QUERY_APPROVAL_RESULT',
    approvalProgress: 'CUSTOMER_ORDER_QUERY_APPROVAL_PROGRESS',
    addBusinessMore: 'CUSTOMER_ORDER_ADD_BUSINESS_MORE',
    applySuspension: 'CUSTOMER_ORDER_APPLY_SUSPENSION',
    payCode: 'CUSTOMER_ORDER_CODE',
    transferEnterpriseOrder: 'CUSTOMER_ORDER_TRANSFER_ENTERPRISE_ORDER',
  },
  merchantOrder: {
    viewOrder: 'MERCHANT_ORDER',
    changeOrder: 'MERCHANT_ORDER_CHANGE',
    cancelOrder: 'MERCHANT_ORDER_CANCEL',
    signOrder: 'MERCHANT_ORDER_SIGN',
    signOrderUpload: 'MERCHANT_ORDER_SIGN_UPLOAD',
    changeSign: 'MERCHANT_ORDER_SIGN_METHOD',
    smsSign: 'MERCHANT_ORDER_SIGNER_SMS',
    approvalResult: 'MERCHANT_ORDER_APPROVAL_RESULT',
    approvalProgress: 'MERCHANT_ORDER_APPROVAL_PROGRESS',
  },
  customerContract: {
    viewContract: 'CUSTOMER_CONTRACT',
    addContract: 'CUSTOMER_CONTRACT_ADD',
    changeContract: 'CUSTOMER_CONTRACT_CHANGE',
    signContract: 'CUSTOMER_CONTRACT_SIGN',
    signContractUpload: 'CUSTOMER_CONTRACT_SIGN_UPLOAD',
    uploadContract: 'CUSTOMER_CONTRACT_UPLOAD',
    downloadContract: 'CUSTOMER_CONTRACT_DOWNLOAD',
    cancelContract: 'CUSTOMER_CONTRACT_CANCEL',
  },
  merchantContract: {
    viewContract: 'MERCHANT_CONTRACT',
    addContract: 'MERCHANT_CONTRACT_ADD',
    changeContract: 'MERCHANT_CONTRACT_CHANGE',
    signContract: 'MERCHANT_CONTRACT_SIGN',
    uploadContract: 'MERCHANT_CONTRACT_UPLOAD',
    cancelContract: 'MERCHANT_CONTRACT_CANCEL',
    downloadContract: 'MERCHANT_CONTRACT_DOWNLOAD',
  },
  /** Timesheets (台班单). Names and codes are the same. */
  deskSchedule: {
    DESK_SCHEDULE_CUSTOMER: 'DESK_SCHEDULE_CUSTOMER',
    DESK_SCHEDULE_TENANT: 'DESK_SCHEDULE_TENANT',
    DESK_SCHEDULE_CONFIRM: 'DESK_SCHEDULE_CONFIRM',
    DESK_SCHEDULE_REJECT: 'DESK_SCHEDULE_REJECT',
  },
  /** Applications for entry and exit that belong to league orders. */
  leagueEnterApply: {
    enterApply: 'LEAGUE_ENTER_APPLY_PRE_APPLY',
    exitApply: 'LEAGUE_EXIT_APPLY_PRE',
  },
  /** Applications for device entry (进场申请), and confirmations. */
  enterApply: {
    enterApply: 'ENTER_APPLY_PRE_APPLY',
    enterApplyTab: 'ENTER_APPLY',
    enterApplyCancel: 'ENTER_APPLY_CANCEL',
    enterApplyDistribute: 'ENTER_APPLY_DISTRIBUTE',
    enterDeviceArrive: 'ENTER_DEVICE_ARRIVE',
    enterConfirmLaunch: 'ENTER_CONFIRM_LAUNCH',
    enterConfirmEditEnterInfo: 'ENTER_CONFIRM_EDIT_ENTER_INFO',
    enterConfirmAdd: 'ENTER_CONFIRM_ADD',
    enterConfirmRefuse: 'ENTER_CONFIRM_REFUSE',
    enterUploadConfirmOrder: 'ENTER_UPLOAD_CONFIRM_ORDER',
    enterApplyCheck: 'ENTER_APPLY_SCANV',
    enterApplyUpdate: 'ENTER_APPLY_UPDATE',
    enterApplyRefuse: 'ENTER_APPLY_REFUSE',
  },
  /** Entry notices. */
  enterNotify: {
    enterNotifyTab: 'ENTER_NOTIFY',
    enterNotifyCancel: 'ENTER_NOTIFY_CANCEL',
    enterNotifyArrive: 'ENTER_NOTIFY_ARRIVE',
    enterNotifyDeviceConfirm: 'ENTER_NOTIFY_DEVICE_CONFIRM',
    enterNotifyLogisticsInfoEdit: 'ENTER_NOTIFY_LOGISTICS_INFO_EDIT',
    enterNotifyChange: 'ENTER_NOTIFY_CHANGE',
  },
  /** Review of entry confirmations. */
  enterConfirm: {
    enterConfirmTab: 'ENTER_CONFIRM',
    examinePass: 'ENTER_CONFIRM_EXAMINE_PASS',
    examineReject: 'ENTER_CONFIRM_EXAMINE_REJECT',
  },
  /** Applications for device exit (退场申请), and confirmations. */
  exitApply: {
    exitApply: 'EXIT_APPLY_PRE',
    exitApplyTab: 'EXIT_APPLY',
    exitApplyCancel: 'EXIT_APPLY_CANCEL',
    exitApplyDistribute: 'EXIT_APPLY_DISTRIBUTE',
    exitConfirmLaunch: 'EXIT_CONFIRM_LAUNCH',
    exitConfirmEdit: 'EXIT_CONFIRM_EDIT',
    exitConfirmAdd: 'EXIT_CONFIRM_ADD',
    exitUploadConfirmOrder: 'EXIT_UPLOAD_CONFIRM_ORDER',
    exitAppylCheck: 'EXIT_APPLY_SCANV',
    exitAppylCancel: 'EXIT_APPLY_CANCEL_BTN',
  },
  /** Exit notices. */
  exitNotify: {
    exitNotifyTab: 'EXIT_NOTIFY',
    exitConfirmLeave: 'EXIT_CONFIRM_LEAVE',
    exitNotifyChange: 'EXIT_NOTIFY_CHANGE',
  },
  /** Review of exit confirmations. */
  exitConfirm: {
    exitConfirmTab: 'EXIT_CONFIRM',
    examinePass: 'EXIT_CONFIRM_EXAMINE_PASS',
    examineReject: 'EXIT_CONFIRM_EXAMINE_REJECT',
  },
  enterprise: {
    enterpriseAdd: 'ENTERPRISE_ADD',
    enterpriseEdit: 'ENTERPRISE_EDIT',
  },
  /** Approval of enterprise and personal contracts: the lists and their buttons. */
  contractApprove: {
    enterpriseContractApprove: 'ENTERPRISE_CONTRACT_APPROVE',
    enterpriseContractApproveBtn: 'ENTERPRISE_CONTRACT_APPROVE_BTN',
    personContractApprove: 'PERSON_CONTRACT_APPROVE',
    personContractApproveBtn: 'PERSON_CONTRACT_APPROVE_BTN',
  },
  /** Carrier vehicles. */
  logistics: {
    logisticsList: 'LOGISTICS_LIST',
    logisticsCreate: 'LOGISTICS_CREATE',
    logisticsEdit: 'LOGISTICS_EDIT',
    logisticsDelete: 'LOGISTICS_DEL',
  },
  applySuspension: {
    /** Suspensions of customers. */
    customer: {
      tab: 'SUSPENSION_CUSTOMER',
      editDeliverBD: 'SUSPENSION_CUSTOMER_EDIT_DELIVER_BD',
      distributeDeliverBD: 'SUSPENSION_CUSTOMER_DISTRIBUTE_DELIVER_BD',
      cancel: 'SUSPENSION_CUSTOMER_CANCEL',
      edit: 'SUSPENSION_CUSTOMER_EDIT',
      recreate: 'SUSPENSION_CUSTOMER_RECREATE',
      approvalResult: 'SUSPENSION_CUSTOMER_APPROVAL_RESULT',
      createApproval: 'SUSPENSION_CUSTOMER_CREATE_APPROVAL',
      remindSign: 'SUSPENSION_CUSTOMER_REMIND_SIGN',
    },
    /** Suspensions of merchants. */
    tenant: {
      tab: 'SUSPENSION_MERCHANT',
      cancel: 'SUSPENSION_MERCHANT_CANCEL',
      edit: 'SUSPENSION_MERCHANT_EDIT',
      recreate: 'SUSPENSION_MERCHANT_RECREATE',
      create: 'SUSPENSION_MERCHANT_CREATE',
    },
  },
  merchantCenter: {
    /** The merchant centre's device inventory and QR binding. */
    device: {
      view: 'NEW_MERCHANT_DEVICE',
      delete: 'DELETE_DEVICE_INVENTORY',
      add: 'ADD_DEVICE_INVENTORY',
      edit: 'EDIT_DEVICE_INVENTORY',
      inventoryEdit: 'DEVICE_INVENTORY_EDIT_DEVICE',
      bindEdit: 'DEVICE_INSTANCE_BIND_EDIT',
      unbind: 'DEVICE_INSTANCE_UNBIND',
      onOffline: 'DEVICE_INVENTORY_ON_OFFLINE',
      qrcode: 'MERCHANT_QRCODE_SCAN',
    },
  },
  /** Bills. */
  billCenter: {
    comfirm: 'BILLING_COMFIRM',
    log: 'BILLING_LOG',
    export: 'BILLING_EXPORT',
    exportDetailExcel: 'BILLING_EXPORT_EXCEL',
    pay: 'BILLING_PAY',
  },
} as const;
