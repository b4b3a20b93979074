import { omit } from 'es-toolkit';
import type {
  LoadedVehicle,
  LogisticsVehicle as VehicleRecord,
} from '@/modules/site/records/LogisticsVehicle';
import { where } from '../../lists';
import type { Model } from '../../model/createModel';
import { deviceRecord } from './deviceRecord';
import type { ServiceDevice } from './ServiceDevice';
import type { Vehicle } from './SiteNotice';

/** Once it is there, the time that was announced means nothing any more. */
export const vehicleRecord = (vehicle: Vehicle): VehicleRecord => ({
  ...omit(vehicle, ['id', 'noticeId', 'arriveTime']),
  logisticsId: vehicle.id,
  preTime: vehicle.arriveTime ?? vehicle.preTime,
});

/** The vehicles of these notices, of either direction. */
export const vehiclesOf = (model: Model, notices: { id: string }[]): VehicleRecord[] =>
  notices.flatMap(({ id: noticeId }) => where(model.vehicles.all, { noticeId }).map(vehicleRecord));

/** Machines by the vehicle that brought them, the last one first. */
export function groupByVehicle(model: Model, devices: ServiceDevice[]): LoadedVehicle[] {
  return model.vehicles.all
    .map(vehicle => ({ vehicle, load: devices.filter(({ enter }) => enter.vehicleId === vehicle.id) }))
    .filter(({ load }) => load.length)
    .map(({ vehicle, load }) => ({
      ...vehicleRecord(vehicle),
      serviceDevices: load.map(device => deviceRecord(model, device)),
    }));
}
