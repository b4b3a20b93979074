/** Somebody who works a machine. */
export interface DeviceOperator {
  operatorId: string;
  operatorName: string;
  operatorPhone: string;
}

/** Somebody who may go along with a machine on a site. All that the server says of them goes back to it. */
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
