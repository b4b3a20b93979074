import { NO_TOKEN, get, post } from '../endpoint';

/** Endpoints that several features share: upload, dictionaries, pickers, version, notices, areas, QR scan. */
export const common = {
  upload: post('/third-party/v1/api/file/file-upload'),
  getUserByRole: get('/iam/v1/crmapp/role/get-users-by-role-code'),
  getDictList: post('/server/v1/crmapp/common/dict/list'),
  getDictListTree: post('/third-party/v1/api/dict/dict/list-tree'),
  getThirdPartyDictList: post('/third-party/v1/api/dict/dict/list'),
  getCustomerData: get('/server/v1/crmapp/customer/select-page'),
  getTenantList: get('/server/v1/crmapp/customer/tenant-page'),
  getSubjectList: get('/server/v1/crmapp/subject/list'),
  getVersion: get('/server/v1/common/app/app-version/get-version', NO_TOKEN),
  getNoticeBoardList: get('/server/v1/common/notice-board/list'),
  getDropdownTree: post('/server/v1/admin/common/dropdown/get-dropdown-tree'),
  thirdpartyIDCard: post('/server/v1/common/recognition/thirdparty/idcard'),
  getAreaTree: get('/third-party/v1/common/area/tree'),
  isTestMerchant: get('/merchant-center/v1/web/common/white-list/pilot-merchants'),
  merchantWhiteList: get('/merchant-center/v1/web/common/white-list/get-merchant-info'),
  merchantScanQrCode: get('/merchant-center/v1/web/common/qrcode/scan-qrcode'),
  qrCode: {
    scan: get('/merchant-center/v1/web/common/qrcode/scan-qrcode'),
  },
  area: {
    cityFirstLetterList: get('/third-party/v1/common/area/city-first-letter-list'),
  },
  serviceDeviceFeeList: get('/performance/v1/common/service/fee/list-by-service-device'),
};
