import type { FieldRule } from '@/form/fields';
import type { DefaultFreight } from '../records/NewEnterApply';

export const freightRules: FieldRule[] = [
  { pattern: /^\d+(\.\d+)?$/, message: '往返运费输入数字' },
  { pattern: /^(0|[1-9]\d*)(\.\d{1,2})?$/, message: '往返运费最多两位小数' },
  { min: 0, max: 10_000_000, message: '往返运费金额范围为0元-10000000元' },
];

/** The freight agreed in the order. It applies only if the address and the machines are those of the order. */
export const agreedFreight = (freight?: Partial<DefaultFreight>) =>
  freight?.sameAddress && freight.sameDeviceCount && freight.sameDeviceNumber
    ? freight.defaultLogisticsAmount
    : undefined;

/** Says why the user has to enter the freight. Returns nothing if the agreed one applies. */
export function freightHint(freight?: Partial<DefaultFreight>): string | undefined {
  const { sameAddress, sameDeviceCount, sameDeviceNumber } = freight ?? {};
  if (sameAddress && sameDeviceCount && sameDeviceNumber) return undefined;
  const what = sameAddress ? '本次进场设备台量' : '本次用车地址';
  return `${what}与订单不同，实际运费可能发生变化，请填写与客户沟通的实际往返运费`;
}
