import type { LogisticsVehicle } from '../records/LogisticsVehicle';

export const vehiclesText = ([first, ...others]: readonly LogisticsVehicle[] = []) =>
  first ? `${first.transportNumber || '-'} 等${others.length + 1}辆车` : '暂无物流信息';
