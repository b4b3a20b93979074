import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';

interface Departure {
  transportNumber?: string;
  driverName?: string;
  driverPhone?: string;
  urgentPhone?: string;
}

/** The vehicle that carries a device, and who can be called about it. */
export const departureRows = (departure: Departure): InfoCardItem[] => [
  { name: '运输车辆', value: departure.transportNumber },
  { name: '司机姓名', value: departure.driverName },
  { name: '司机电话', value: departure.driverPhone, type: 'phone' },
  { name: '紧急联系电话', value: departure.urgentPhone, type: 'phone' },
];
