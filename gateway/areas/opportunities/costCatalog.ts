import type { CostCatalogEntry } from '@/modules/business/pages/opportunities/editor/CostRow';

const cost = (
  id: string,
  name: string,
  presetType: string,
  priceStatus: CostCatalogEntry['priceStatus'],
) => ({
  id,
  name,
  presetType,
  priceStatus,
  status: 'ENABLED',
});

/** The costs of a lease besides the rent. 3 and 5 are the freight there and back. */
export const costCatalog: CostCatalogEntry[] = [
  cost('3', '进场运费', 'PRESET', 'NEED'),
  cost('5', '退场运费', 'PRESET', 'NEED'),
  cost('6', '燃油费', 'PRESET', 'UNNEEDED'),
  cost('7', '设备保险费', 'RISK', 'NEED'),
  cost('8', '夜间照明费', 'RISK', 'NEED'),
  cost('9', '吊装费', 'RISK', 'NEED'),
  { ...cost('10', '轨道铺设费', 'RISK', 'NEED'), status: 'DISABLED' },
];
