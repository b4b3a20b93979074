import dayjs from 'dayjs';
import { omit, pick } from 'es-toolkit';
import { api } from '@/api/api';
import type { Fields, ValuesOf } from '@/form/fieldTypes';
import { ConfirmChoice, pickOne } from '@/kit/choosing/pickOne';
import type { Carrier, LogisticsVehicle, NoticeKey } from '../records/LogisticsVehicle';

const CARRIERS: { value: Carrier; label: string }[] = [
  { value: 'PLATFORM', label: '平台物流' },
  { value: 'TENANT', label: '商户物流' },
  { value: 'CUSTOMER', label: '客户物流' },
];

/** A vehicle as the value of its form field. */
export const vehicleChoice = (vehicle: LogisticsVehicle) => ({
  ...vehicle,
  value: vehicle.logisticsId,
  label: [vehicle.transportNumber, vehicle.driverPhone].filter(Boolean).join(' | '),
});

const pickVehicle = (noticeKey: NoticeKey, current?: Partial<LogisticsVehicle> | null) =>
  pickOne<LogisticsVehicle>({
    title: '选择物流信息',
    load: api.logistics.list,
    query: { ...noticeKey, enterNoticeId: noticeKey.fulfillId },
    idKey: 'logisticsId',
    emptyLabel: '暂无物流信息，请联系物流BD添加…',
    nameOf: ({ transportNumber }) => transportNumber,
    detailOf: ({ driverName, driverPhone, urgentPhone, preTime }) =>
      [
        `司机：${[driverName, driverPhone].filter(Boolean).join(' ')}`,
        urgentPhone && `紧急联系电话：${urgentPhone}`,
        `预计到达时间：${preTime || '-'}`,
      ]
        .filter(Boolean)
        .join('\n'),
    initialChoice: vehicles =>
      vehicles.find(({ logisticsId }) => logisticsId === current?.logisticsId) ??
      (vehicles.length === 1 ? vehicles[0] : undefined),
    Footer: ConfirmChoice,
  });

/** Two hours from now, rounded down to the full hour. */
export const inTwoHours = () => dayjs().add(2, 'hour').format('YYYY-MM-DD HH:00:00');

const mobile = [{ type: 'phone' }] as const;

const entered = {
  transportNumber: { title: '运输车牌号', required: true, maxLength: 10 },
  driverName: { title: '司机', maxLength: 20 },
  driverPhone: { title: '司机电话', required: true, rules: mobile },
  urgentPhone: { title: '紧急联系电话', rules: mobile },
  preTime: { title: '预计到达时间', valueType: 'date', showTime: true, required: true },
} satisfies Fields;

/** A vehicle of the platform is picked from the stored ones. The data of any other one is entered here. */
export function vehicleFields(
  { logisticsMethod }: { logisticsMethod?: Carrier },
  noticeKey: NoticeKey,
  /** The current carrier of the notice, or of the vehicle. */
  carrier?: Carrier,
  /** Returns the default time of arrival. */
  expected?: () => string,
) {
  const isKnown = logisticsMethod === 'PLATFORM';
  const byCustomer = carrier === 'CUSTOMER';
  return {
    logisticsMethod: {
      section: '物流信息',
      title: '物流类型',
      valueType: 'picker',
      required: true,
      allowClear: false,
      repeats: true,
      disabled: byCustomer,
      options: CARRIERS.filter(({ value }) => (value === 'CUSTOMER') === byCustomer),
      defaultValue: carrier,
      sets: () => ({
        logisticsInfo: null,
        transportNumber: null,
        driverName: null,
        driverPhone: null,
        urgentPhone: null,
        preTime: expected?.(),
      }),
    },
    logisticsInfo: {
      title: '物流信息',
      valueType: 'record',
      returnType: 'object',
      required: true,
      hidden: !isKnown,
      from: async (take, current) => {
        const vehicle = await pickVehicle(noticeKey, current as Partial<LogisticsVehicle> | undefined);
        if (vehicle) take(vehicleChoice(vehicle));
      },
    },
    transportNumber: { ...entered.transportNumber, hidden: isKnown },
    driverName: { ...entered.driverName, hidden: isKnown },
    driverPhone: { ...entered.driverPhone, hidden: isKnown },
    urgentPhone: { ...entered.urgentPhone, hidden: isKnown },
    preTime: { ...entered.preTime, hidden: isKnown, defaultValue: expected?.() },
  } satisfies Fields;
}

type VehicleValues = ValuesOf<ReturnType<typeof vehicleFields>>;

const ENTERED = Object.keys(entered) as (keyof typeof entered)[];

/** The vehicle as it is sent: the picked one for the platform, otherwise what was entered. */
export function vehicleRequest({ logisticsMethod, logisticsInfo, ...values }: VehicleValues) {
  const carrier = logisticsMethod as Carrier;
  if (carrier !== 'PLATFORM') return { logisticsMethod: carrier, ...pick(values, ENTERED) };
  const vehicle = omit(logisticsInfo as ReturnType<typeof vehicleChoice>, ['value', 'label']);
  return { ...vehicle, logisticsMethod: carrier, logisticsInfo: vehicle.logisticsId };
}
