import type { Vehicle } from '../records/Vehicle';

export const vehiclesText = ([first, ...others]: readonly Vehicle[] = []) =>
  first ? `${first.transportNumber || '-'} 等${others.length + 1}辆车` : '暂无物流信息';
