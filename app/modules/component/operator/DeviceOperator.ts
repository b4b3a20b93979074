/** A machine operator. */
export interface DeviceOperator {
  operatorId: string;
  operatorName: string;
  operatorPhone: string;
}

/** A machine operator who can be assigned to a machine on a site. All fields from the server have to be sent back. */
export interface ServiceOperator {
  operatorName: string;
  operatorPhone: string;
  [other: string]: unknown;
}

declare module '@/api/Calls' {
  interface Calls {
    'order.listServiceOperator': (query: {
      serviceDeviceId: string;
      tenantId?: string | null;
      operatorInfo?: string;
    }) => ServiceOperator[];
    'order.addServiceOperator': (chosen: {
      serviceDeviceId: string;
      dtoList: readonly ServiceOperator[];
    }) => void;
    'enterConfirm.operatorList': (query: { tenantId: string; operatorInfo?: string }) => DeviceOperator[];
  }
}
