import type { FreightReductionTier } from './DeviceModel';
import { checkTiers } from './freightTiers';

test.each<[string, FreightReductionTier[], string | undefined]>([
  [
    'rises, compared as numbers',
    [
      { dayNum: '9', reduction: '9' },
      { dayNum: '10', reduction: '10' },
    ],
    undefined,
  ],
  [
    'requires the same number of days twice',
    [
      { dayNum: '30', reduction: '1' },
      { dayNum: '30', reduction: '2' },
    ],
    '天数应大于',
  ],
  [
    'offers the same reduction twice',
    [
      { dayNum: '30', reduction: '5' },
      { dayNum: '60', reduction: '5' },
    ],
    '减免比例应大于',
  ],
  // A missing value is reported by its own input instead.
  ['isn’t complete yet', [{ dayNum: '30', reduction: '5' }, {}], undefined],
])('freight tiers are checked: a policy that %s', (_what, tiers, message) => {
  if (message) expect(() => checkTiers(tiers)).toThrow(message);
  else expect(() => checkTiers(tiers)).not.toThrow();
});
