import type { FreightReductionTier } from './DeviceModel';
import { checkTiers } from './freightTiers';

test.each<[string, FreightReductionTier[], string | undefined]>([
  [
    'rises, as numbers do',
    [
      { dayNum: '9', reduction: '9' },
      { dayNum: '10', reduction: '10' },
    ],
    undefined,
  ],
  [
    'asks for the same days twice',
    [
      { dayNum: '30', reduction: '1' },
      { dayNum: '30', reduction: '2' },
    ],
    '天数应大于',
  ],
  [
    'gives the same twice',
    [
      { dayNum: '30', reduction: '5' },
      { dayNum: '60', reduction: '5' },
    ],
    '减免比例应大于',
  ],
  // What is missing is marked in its own input.
  ['is not filled in yet', [{ dayNum: '30', reduction: '5' }, {}], undefined],
])('a policy that %s', (_what, tiers, message) => {
  if (message) expect(() => checkTiers(tiers)).toThrow(message);
  else expect(() => checkTiers(tiers)).not.toThrow();
});
