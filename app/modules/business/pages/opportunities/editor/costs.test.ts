import { startingCosts } from './costs';
import type { CostCatalogEntry } from './CostRow';

const CATALOG: CostCatalogEntry[] = [
  { id: '1', name: '进场运费', priceStatus: 'NEED', status: 'ENABLED', presetType: 'PRESET' },
  { id: '2', name: '燃油费', priceStatus: 'UNNEEDED', status: 'ENABLED', presetType: 'PRESET' },
  { id: '3', name: '吊装费', priceStatus: 'NEED', status: 'ENABLED', presetType: 'RISK' },
  { id: '4', name: '看护费', priceStatus: 'NEED', status: 'DISABLED', presetType: 'PRESET' },
];

test('a new opportunity begins with the preset costs', () => {
  const amounts = startingCosts(null, CATALOG).map(({ costName, money }) => [costName, money]);
  expect(amounts).toEqual([
    ['进场运费', 0],
    ['燃油费', -1],
  ]);
});

test('if a stored cost lacks undertakeObject, its bearer is taken from undertakeObjectCode', () => {
  const [cost] = startingCosts([{ costId: '1', undertakeObjectCode: 'PARTY_B' }], CATALOG);
  expect(cost?.undertakeObject).toBe('PARTY_B');
});

test('a stored opportunity keeps all its costs, but not the amounts of those that no longer have one', () => {
  const row = (costId: string, money: number) => ({
    costId,
    costName: '如约定',
    undertakeObject: 'PARTY_B',
    priceStatus: 'NEED',
    money,
  });
  expect(startingCosts([row('1', 800), row('2', 50), row('9', 70)], CATALOG)).toEqual([
    expect.objectContaining(row('1', 800)),
    expect.objectContaining({ ...row('2', -1), priceStatus: 'UNNEEDED' }),
    row('9', 70),
  ]);
});
