/** Somebody who works a machine. */
export interface DeviceOperator {
  operatorId: string;
  operatorName: string;
  operatorPhone: string;
}

declare module '@/api/Calls' {
  interface Calls {
    'order.listServiceOperator': (query: {
      serviceDeviceId: string;
      tenantId?: string | null;
      operatorInfo?: string;
    }) => DeviceOperator[];
    'order.addServiceOperator': (chosen: {
      serviceDeviceId: string;
      dtoList: readonly DeviceOperator[];
    }) => void;
    'enterConfirm.operatorList': (query: { tenantId: string; operatorInfo?: string }) => DeviceOperator[];
  }
}
