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

/** A vehicle as lists show it. Once it has arrived, `preTime` is the time of its arrival. */
export const vehicleRecord = (vehicle: Vehicle): VehicleRecord => ({
  ...omit(vehicle, ['id', 'noticeId', 'arriveTime']),
  logisticsId: vehicle.id,
  preTime: vehicle.arriveTime ?? vehicle.preTime,
});

/** The vehicles of entry or exit notices. */
export const vehiclesOf = (model: Model, notices: { id: string }[]): VehicleRecord[] =>
  notices.flatMap(({ id: noticeId }) => where(model.vehicles.all, { noticeId }).map(vehicleRecord));

/** The machines grouped by vehicle, the newest vehicle first. */
export function groupByVehicle(model: Model, devices: ServiceDevice[]): LoadedVehicle[] {
  return model.vehicles.all
    .map(vehicle => ({ vehicle, load: devices.filter(({ enter }) => enter.vehicleId === vehicle.id) }))
    .filter(({ load }) => load.length)
    .map(({ vehicle, load }) => ({
      ...vehicleRecord(vehicle),
      serviceDevices: load.map(device => deviceRecord(model, device)),
    }));
}
