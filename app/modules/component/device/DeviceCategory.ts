declare module '@/api/Calls' {
  interface Calls {
    'devices.deviceTree': () => DeviceCategory[];
    'devices.deviceTreeByTenantId': (query: { tenantId: string }) => DeviceCategory[];
    'merchantCenter.device.enableTree': () => DeviceCategory[];
  }
}

export interface DeviceCategory {
  id: string;
  name: string;
  /** Ids from the top of the tree down to this category. */
  ids: string[];
  /** Machines of this category can be leased together with a machine operator. */
  needMaster?: boolean;
  subNode?: DeviceCategory[];
}
