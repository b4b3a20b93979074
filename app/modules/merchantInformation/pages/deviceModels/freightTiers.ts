import type { FormValues } from '@/form/fields';
import type { Fields } from '@/form/fieldTypes';
import type { FreightReductionTier } from './DeviceModel';

export const MAX_TIERS = 10;

/** `number` starts at 1. */
export const tierName = (number: number) => `档位${'一二三四五六七八九十'[number - 1]}`;

export const tierFields = (_: FormValues, number: number) =>
  ({
    dayNum: {
      section: tierName(number),
      title: '运费减免政策天数',
      placeholder: '租赁满',
      unit: '天',
      required: true,
      rules: [{ type: 'integer', min: 1, max: 100000 }],
    },
    reduction: {
      title: '运费减免政策减免比例',
      placeholder: '减免',
      unit: '%',
      required: true,
      rules: [
        { type: 'number', precision: 2 },
        { min: 0.01, max: 100 },
      ],
    },
  }) satisfies Fields;

/** Each tier has to require more days than the one before, and to offer a higher reduction. */
export function checkTiers(tiers: unknown): void {
  const requireRise = (key: keyof FreightReductionTier, message: string) => {
    const values = (tiers as FreightReductionTier[]).map(tier => tier[key]).map(Number);
    if (values.some((value, index) => index > 0 && value <= values[index - 1]!)) throw new Error(message);
  };
  requireRise('dayNum', '高档位的运费减免政策天数应大于低档位的减免政策天数');
  requireRise('reduction', '高档位的运费减免政策减免比例应大于低档位的运费减免政策减免比例');
}
