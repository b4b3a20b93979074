import { agreedTabs } from '@/modules/component/opportunity/agreedTabs';
import type { PageTab } from '@/kit/screen/PageTabs';
import { RecordSections } from '@/kit/screen/RecordSections';
import type { OrderDetail } from '../OrderDetail';
import type { OrderKind } from '../orderSides';
import { constructionSections } from './constructionSections';

/** The tabs with the terms that were agreed before the order. Both the order's page and its form show them. */
export function termsTabs(record: Partial<OrderDetail>, side: OrderKind, isTransfer = false): PageTab[] {
  const isMerchants = side === 'tenant';
  const site = constructionSections(record.construction ?? record, isMerchants);
  return [
    { name: '施工信息', page: <RecordSections sections={site} /> },
    ...agreedTabs(record, { devices: '设备信息', isMerchants, isTransfer }),
  ];
}
