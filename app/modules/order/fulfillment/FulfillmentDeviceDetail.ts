import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { FulfillmentRecord, ServiceDevice } from '@/modules/component/order/fulfillment';
import type { MapAddress } from '@/services/places/MapAddress';

declare module '@/api/Calls' {
  interface Calls {
    'order.fulfillmentDetail': (query: { serviceDeviceId: string }) => FulfillmentDeviceDetail;
    'order.fulfillmentTenantDetail': (query: { serviceDeviceId: string }) => FulfillmentDeviceDetail;
  }
}

/** The entry of a machine onto the site. */
interface DeviceEntry {
  departTime?: string;
  /** The expected time of arrival. */
  preTime?: string;
  arriveTime?: string;
  leaseBeginTime?: string;
  /** The time at which the customer expected it. */
  preEntryTime?: string;
  refuseEnterRemarks?: string;
  refuseEnterImgUrls?: FileAttachment[] | null;
  transportNumber?: string;
  driverName?: string;
  driverPhone?: string;
  urgentPhone?: string;
  enterDeviceRemarks?: string;
  logisticsImgUrls?: FileAttachment[] | null;
  enterDeliverWayDesc?: string;
  enterUsageTime?: number | string;
  enterDeliverRemarks?: string;
  timeoutReason?: string;
  enterRemarks?: string;
  enterDeliverImgUrls?: FileAttachment[] | null;
  enterNoticeInfoId?: string;
  enterNoticeInfoCode?: string;
  enterConfirmInfoId?: string;
  enterConfirmInfoCode?: string;
}

/** The exit of a machine from the site. */
interface DeviceExit {
  preLeaseEndTime?: string;
  preLeaveTime?: string;
  leaseEndTime?: string;
  leaveTime?: string;
  exitDeliverWayDesc?: string;
  exitDeliverRemarks?: string;
  exitUsageTime?: number | string;
  exitDeliverDesc?: string;
  compensateReason?: string;
  exitRemarks?: string;
  exitDeviceImgUrls?: FileAttachment[] | null;
  exitNoticeInfoId?: string;
  exitNoticeInfoCode?: string;
  exitConfirmInfoId?: string;
  exitConfirmInfoCode?: string;
}

/** A machine of an order, with its entry and exit. */
export interface FulfillmentDeviceDetail
  extends ServiceDevice, Pick<FulfillmentRecord, 'deviceName' | 'leasingModel'> {
  deviceLeasingTags: string[];
  cityName?: string;
  districtName?: string;
  customerOrderId?: string;
  tenantOrderId?: string;
  constructionVO?: {
    projectName?: string;
    provinceName?: string;
    cityName?: string;
    projectAddr?: Partial<MapAddress> | null;
  } | null;
  enterVO?: DeviceEntry | null;
  exitVO?: DeviceExit | null;
}
