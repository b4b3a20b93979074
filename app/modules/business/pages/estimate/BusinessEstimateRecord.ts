import { uniq } from 'es-toolkit';
import { toList } from '@/api/normalizeReply';
import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import type { RecordSection } from '@/kit/screen/RecordSections';

declare module '@/api/Calls' {
  interface Calls {
    'business.estimateDetail': (query: { businessId: string }) => BusinessEstimateRecord;
  }
}

/** A number of machines of one category, with the price that the customer pays or the merchant gets. */
export interface EstimatedDevice {
  deviceCategoryName?: string;
  tenantName?: string;
  num?: number;
  /** `unitPrice` is without tax, `taxUnitPrice` includes it. */
  unitPrice?: number;
  taxUnitPrice?: number;
  taxRate?: number | null;
}

/** The server's estimate of an opportunity's profit. Its figures are in yuan, percent or days. */
export interface BusinessEstimateRecord {
  createTime?: string;
  customerName?: string;
  salesBdName?: string;
  merchantsBdNames: string[];
  leasingDays?: number;
  customerDevices: EstimatedDevice[];
  tenantDevices: EstimatedDevice[];
  [figure: string]: unknown;
}

type Row = [name: string, figure: string, unit?: string];

const MARGIN: [title: string | undefined, rows: Row[]][] = [
  [
    undefined,
    [
      ['客端物流税率', 'clientLogisticsTaxRate', '%'],
      ['商端物流税率', 'tenantLogisticsTaxRate', '%'],
    ],
  ],
  [
    '对客收入测算(元）',
    [
      ['租金收入', 'clientRentalIncome'],
      ['租金销项税', 'clientRentalOutputTax'],
      ['物流收入', 'clientLogisticsIncome'],
      ['物流销项税', 'clientLogisticsOutputTax'],
    ],
  ],
  [
    '对商支出测算(元）',
    [
      ['租金支出', 'tenantRentalExpend'],
      ['租金进项税', 'tenantRentalInputTax'],
      ['物流支出', 'tenantLogisticsExpend'],
      ['物流进项税', 'tenantLogisticsInputTax'],
    ],
  ],
  [
    '租金毛利测算',
    [
      ['租金增值税赋', 'rentalValueAddedTax', '元'],
      ['租金毛利', 'rentalGrossProfit', '元'],
      ['租金毛利率', 'rentalGrossProfitRate', '%'],
    ],
  ],
  [
    '总毛利测算',
    [
      ['总增值税赋', 'valueAddedTax', '元'],
      ['总毛利', 'grossProfit', '元'],
      ['总毛利率', 'grossProfitRate', '%'],
    ],
  ],
];

const FINANCING: Row[] = [
  ['对客账期', 'clientPaymentDays', '天'],
  ['融资年利率', 'financingApr', '%'],
  ['资金成本', 'costFunds', '元'],
];

const FREIGHT: Row[] = [
  ['减免抵减收入(元)', 'reducedIncome'],
  ['运费减免比例', 'freightReductionRatio', '%'],
];

const COMMISSIONS: Row[] = [
  ['客端佣金', 'clientCommission', '元'],
  ['商端佣金', 'tenantCommission', '元'],
  ['城市经理佣金', 'cityManagerCommission', '元'],
  ['佣金合计', 'totailCommission', '元'],
  ['资金成本', 'costFunds', '元'],
  ['项目利润', 'profit', '元'],
];

const figures = (estimate: BusinessEstimateRecord, rows: readonly Row[]): InfoCardItem[] =>
  rows.map(([name, figure, unit]) => ({ name, value: estimate[figure], unit }));

/** The tabs of the estimate, with the figures that each tab shows. */
export const estimatePages = (
  estimate: BusinessEstimateRecord,
): { name: string; sections: RecordSection[] }[] => [
  {
    name: '销售毛利测算',
    sections: MARGIN.map(([title, rows]) => ({ title, rows: figures(estimate, rows) })),
  },
  { name: '财务成本测算', sections: [{ rows: figures(estimate, FINANCING) }] },
  { name: '运费减免测算', sections: [{ rows: figures(estimate, FREIGHT) }] },
  { name: '佣金费用与利润测算', sections: [{ rows: figures(estimate, COMMISSIONS) }] },
];

/** The rows with the BDs and the transport costs of both sides. */
export const dealRows = (estimate: BusinessEstimateRecord): InfoCardItem[] => [
  { name: '客端销售', value: estimate.salesBdName },
  { name: '商端销售', value: uniq(toList<string>(estimate.merchantsBdNames)) },
  ...figures(estimate, [
    ['客端物流费用', 'clientLogisticsIncome', '元'],
    ['商端物流费用', 'tenantLogisticsExpend', '元'],
  ]),
];
