export interface TimesheetOperator {
  operatorName?: string;
  operatorPhone?: string;
}

/** The work of one machine for its order: where, for whom and for how long. */
export interface DeskScheduleBaseInfo {
  lesseeName?: string;
  projectName?: string;
  serviceDeviceCode?: string;
  deliveryPlace?: string;
  cooperationMode?: string;
  preEntryTime?: string;
  preLeaveTime?: string;
  leaseBeginTime?: string;
  leaseEndTime?: string;
  deviceCategoryName?: string;
  deviceName?: string;
  qrCode?: string;
  serialNumber?: string;
  operatorInfoList: TimesheetOperator[];
}

declare module '@/api/Calls' {
  interface Calls {
    'deskSchedule.detailBaseInfo': (query: { workBaseInfoId: string }) => DeskScheduleBaseInfo;
  }
}
