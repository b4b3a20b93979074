import type { OrderDetail } from '../OrderDetail';
import { isIntermediary } from '../orderState';

/** The parameters of the upload form for an order on paper. It starts with the former upload if that was rejected. */
export const uploadParams = (order: OrderDetail) => ({
  id: order.id,
  contractId: order.contractId,
  /** Whether the framework contract is already signed. */
  hasSign: order.contractStatus === 'HAVE_SIGN',
  isIntermediateMode: isIntermediary(order),
  /** The contract type of the former upload. */
  contractsTypeName: order.orderContractsTypeDesc,
  data: {
    signDate: order.signDate,
    contractSignDate: order.contractSignDate,
    orderAttachmentList: order.orderAttachmentList ?? [],
    contracts: order.contractAttachmentList ?? [],
  },
});
