import { agreedTabs } from '@/modules/component/opportunity/agreedTabs';
import type { PageTab } from '@/kit/screen/PageTabs';
import { RecordSections } from '@/kit/screen/RecordSections';
import type { OrderDetail } from '../OrderDetail';
import type { OrderKind } from '../orderSides';
import { constructionSections } from './constructionSections';

/** What was agreed before there was an order: it is shown with it, and when it is made. */
export function termsTabs(record: Partial<OrderDetail>, side: OrderKind, isTransfer = false): PageTab[] {
  const isMerchants = side === 'tenant';
  const site = constructionSections(record.construction ?? record, isMerchants);
  return [
    { name: '施工信息', page: <RecordSections sections={site} /> },
    ...agreedTabs(record, { devices: '设备信息', isMerchants, isTransfer }),
  ];
}
