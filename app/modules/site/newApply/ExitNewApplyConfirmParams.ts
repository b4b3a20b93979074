import type { SiteAddress } from '@/modules/component/siteRecord/siteRows';
import type { LeagueExitPreApplyInfo, LeagueRentedItem, ExitPreApplyInfo } from '../records/NewExitApply';

/** Machines of one kind that leave. A joint venture only says how many. */
interface LeavingLine {
  name: string;
  tags: string[];
  count: number;
  leasingModel: string;
  serviceDeviceIds?: string[];
  item?: LeagueRentedItem;
}

/** Which machines leave, and where they are loaded; the second step of an apply asks for the rest. */
export interface ExitNewApplyConfirmParams<Order = ExitPreApplyInfo | LeagueExitPreApplyInfo> {
  customerOrderId: string;
  orderType?: string;
  orderData: Order;
  deliveryAddress?: SiteAddress;
  devicesList: LeavingLine[];
  checkedNum: number;
}
