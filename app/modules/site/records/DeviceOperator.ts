/** Somebody who works a machine. */
export interface DeviceOperator {
  operatorId: string;
  operatorName: string;
  operatorPhone: string;
}

declare module '@/api/Calls' {
  interface Calls {
    'enterConfirm.operatorList': (query: { tenantId: string; operatorInfo?: string }) => DeviceOperator[];
  }
}
