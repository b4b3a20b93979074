import type { Carrier, VehicleOwner } from '../records/LogisticsVehicle';

/** The notice whose vehicles are looked at, in either direction. */
export interface LogisticsListParams {
  /** Who sends them. */
  logisticsMethod?: Carrier;
  logisticsType: VehicleOwner['fulfillType'];
  enterNoticeId?: string;
  exitNoticeId?: string;
  /** There and back, in yuan. */
  logisticsAmount?: number | string;
}

export const vehicleOwner = ({
  logisticsType = 'ENTER_NOTICE',
  enterNoticeId = '',
  exitNoticeId = '',
}: Partial<LogisticsListParams>): VehicleOwner => ({
  fulfillId: logisticsType === 'ENTER_NOTICE' ? enterNoticeId : exitNoticeId,
  fulfillType: logisticsType,
});
