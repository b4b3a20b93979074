import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import type { SideName } from '@/modules/component/party/PARTIES';
import type { PdfAttachment } from '@/services/documents/PdfAttachment';
import type { OrderDetail } from '../OrderDetail';
import { ORDER_SIDES, type OrderKind } from '../orderSides';
import { orderHasStatus, isIntermediary, isSigned } from '../orderState';

const CONTRACT = '栎帆机租租赁合同.pdf';
const ORDER = '栎帆机租租赁订单.pdf';

/** The document twice: without and with the electronic seal. */
const withAndWithoutSeal = (name: string, document: PdfAttachment): PdfAttachment[] => {
  const { subjectId, ...plain } = document;
  return [
    { ...plain, title: `${name}.pdf` },
    { ...plain, title: `${name}(带电子章).pdf`, electronicSeal: true, subjectId },
  ];
};

/** The company whose seal is on the document: the one that the customer or merchant signs with. */
const sealOf = ({ basic }: OrderDetail, side: OrderKind) =>
  side === 'tenant' ? basic?.partyBId : basic?.partyAId;

/** The framework contract, while it isn't signed. For a joint venture, `party` says whose document is shown. */
export function contractDocuments(
  order: OrderDetail,
  side: OrderKind,
  party: SideName = ORDER_SIDES[side].orderType,
): InfoCardItem[] {
  const { status, contractStatus, contractId } = order;
  const isOpen = !!status && !isSigned(order) && !!contractStatus && contractStatus !== 'HAVE_SIGN';
  if (!isOpen || (side === 'league' && orderHasStatus('CANCEL')(order))) return [];
  if (contractStatus !== 'WAIT_SIGN') return [{ name: '合同附件', value: '框架合同需创建及审核' }];
  const documents = withAndWithoutSeal('合同附件', {
    id: contractId,
    pdfTemplate: ORDER_SIDES[party].templates.contract,
    fileName: CONTRACT,
    subjectId: sealOf(order, party),
    isLeague: side === 'league',
  });
  return [{ name: '合同附件', type: 'pdf', value: documents }];
}

/** In intermediary mode the merchant signs first. The customer gets the document with the merchant's seal. */
function pairDocuments(order: OrderDetail, side: OrderKind): unknown {
  const { id, signProgress } = order;
  if (side === 'tenant') {
    const title = '订单附件.pdf';
    const document = { id, title, fileName: title, pdfTemplate: 'TENANT_INTERMEDIATE_ORDER' };
    return signProgress === 'UNSIGN' && [document];
  }
  if (signProgress === 'UNSIGN') return '待出租方签约完成';
  const title = '订单附件（带出租方电子章）.pdf';
  return (
    signProgress === 'SIGNING' && [
      {
        id,
        title,
        fileName: title,
        pdfTemplate: 'CUSTOMER_ORDER',
        subjectId: sealOf(order, side),
        electronicSeal: true,
        isIntermediateMode: true,
        orderAttachmentList: order.eorderAttachmentList,
      },
    ]
  );
}

const isUnsignedLeagueOrder = orderHasStatus('WAIT_SIGN', 'APPROVE_IN', 'APPROVE_NO_PASS');

/** The order as a document, while it isn't signed. */
export function orderDocuments(
  order: OrderDetail,
  side: OrderKind,
  party: SideName = ORDER_SIDES[side].orderType,
): InfoCardItem[] {
  const name = '订单附件';
  if (isIntermediary(order)) {
    const value = !orderHasStatus('CANCEL')(order) && pairDocuments(order, side);
    return value ? [{ name, value, type: typeof value === 'string' ? undefined : 'pdf' }] : [];
  }
  const isOpen = side === 'league' ? isUnsignedLeagueOrder(order) : !!order.status && !isSigned(order);
  if (!isOpen) return [];
  const value = withAndWithoutSeal(name, {
    id: order.id,
    pdfTemplate: ORDER_SIDES[party].templates.order,
    fileName: ORDER,
    subjectId: sealOf(order, party),
    isLeague: side === 'league',
  });
  return [{ name, type: 'pdf', value }];
}
