import type { DeviceEntry, DeviceExit } from '@/modules/order/fulfilment/LeasedDevice';
import { time } from '../../model/clock';
import { personName } from '../../model/names';
import { Records } from '../../model/Records';
import type { MachineOperator } from '../operators/MachineOperator';
import type { SubletOrder } from '../opportunities/SubletOrder';
import type { Order } from './Order';

/** Where a device is, from its departure to its way home. */
export type DeviceStatus = (typeof ROAD)[number] | 'REFUSE_APPROACH';

/**
 * One machine of an order, from its departure to the site until it is home again. All that is listed or counted of
 * machines on a site comes from here.
 */
export interface ServiceDevice {
  id: string;
  /** The order of the customer or of the joint venture. */
  orderId: string;
  /** What a merchant supplies: it tells the merchant, their order, and the kind of machine. */
  subletId: string;
  status: DeviceStatus;
  serialNumber: string;
  /** Only a machine that was made ready for this site carries one. */
  qrCode?: string;
  selfNo?: string;
  operators: DeviceOperator[];
  enter: DeviceEntry;
  exit: DeviceExit;
}

/** Somebody whom the merchant has sent along with a machine. */
export interface DeviceOperator {
  operatorId: string;
  operatorName: string;
  operatorPhone: string;
}

export const deviceOperator = ({ id, name, phone }: MachineOperator): DeviceOperator => ({
  operatorId: id,
  operatorName: name,
  operatorPhone: phone,
});

const ROAD = [
  'ALREADY_DEPART',
  'ALREADY_ARRIVE',
  'WAITING_CONFIRM_APPROACH',
  'RENTING',
  'WAITING_QUIT',
  'WAITING_CONFIRM_EXIT',
  'WAITING_EXIT',
  'COMPLETE_EXIT',
] as const;

/** What is known of a device that has come that far. */
function facts(status: (typeof ROAD)[number], number: number): Pick<ServiceDevice, 'enter' | 'exit'> {
  const from = (step: (typeof ROAD)[number], fields: DeviceEntry & DeviceExit) =>
    ROAD.indexOf(status) >= ROAD.indexOf(step) ? fields : {};
  return {
    enter: {
      preEntryTime: time(-20),
      departTime: time(-21),
      preTime: time(-20),
      transportNumber: `沪A${20310 + number}`,
      driverName: personName(150 + number),
      driverPhone: String(13918000000 + number * 3011),
      enterDeviceRemarks: '操作手柄、备用钥匙',
      ...from('ALREADY_ARRIVE', { arriveTime: time(-20) }),
      ...from('WAITING_CONFIRM_APPROACH', {
        leaseBeginTime: time(-19),
        enterDeliverWayDesc: '电子确认',
        enterUsageTime: 120 + number,
        enterDeliverRemarks: '外观完好，油量充足',
      }),
    },
    exit: {
      ...from('WAITING_QUIT', { preLeaseEndTime: time(1), preLeaveTime: time(2) }),
      ...from('WAITING_CONFIRM_EXIT', { leaseEndTime: time(-1), exitUsageTime: 260 + number }),
      ...from('COMPLETE_EXIT', { leaveTime: time() }),
    },
  };
}

/** The machines of signed orders. Those of the first one all work; of the others some are on their way. */
export const serviceDeviceRecords = (orders: Order[], sublets: SubletOrder[], people: MachineOperator[]) =>
  new Records<ServiceDevice>(
    390001,
    orders
      .filter(({ status }) => status === 'COMPLETED_SIGN')
      .flatMap(({ id: orderId, opportunityId }, place) =>
        sublets
          .filter(sublet => sublet.opportunityId === opportunityId)
          .flatMap(({ id: subletId, merchantId, devices }) =>
            devices.flatMap(({ num, leasingModel }) =>
              Array.from({ length: Number(num) }, () => ({
                orderId,
                subletId,
                operator:
                  leasingModel === 'WET_LEASE'
                    ? people.find(({ tenantIds }) => tenantIds.includes(merchantId))
                    : undefined,
              })),
            ),
          )
          .map(device => ({ ...device, place })),
      )
      .map(({ operator, place, ...device }, number) => {
        const status = place ? ROAD[number % ROAD.length]! : 'RENTING';
        return {
          ...device,
          ...facts(status, number),
          status,
          serialNumber: `SN2025${String(number + 1).padStart(4, '0')}`,
          qrCode: number % 4 === 1 ? String(10000101 + number) : undefined,
          selfNo: number % 3 ? undefined : `${number + 1}号机`,
          operators: operator ? [deviceOperator(operator)] : [],
        };
      }),
  );
