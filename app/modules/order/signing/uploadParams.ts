import type { OrderDetail } from '../OrderDetail';
import { isIntermediary } from '../orderState';

/** What the upload of a signature on paper begins with: the former one, if it was sent back. */
export const uploadParams = (order: OrderDetail) => ({
  id: order.id,
  contractId: order.contractId,
  /** The framework contract is signed already. */
  hasSign: order.contractStatus === 'HAVE_SIGN',
  isIntermediateMode: isIntermediary(order),
  /** What kind of contract it was. */
  contractsTypeName: order.orderContractsTypeDesc,
  data: {
    signDate: order.signDate,
    contractSignDate: order.contractSignDate,
    orderAttachmentList: order.orderAttachmentList ?? [],
    contracts: order.contractAttachmentList ?? [],
  },
});
