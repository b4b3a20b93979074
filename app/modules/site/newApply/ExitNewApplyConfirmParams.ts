import type { SiteAddress } from '@/modules/component/siteRecord/siteRows';
import type { LeagueExitPreApplyInfo, LeagueRentedItem, ExitPreApplyInfo } from '../records/NewExitApply';

/** Machines of one model that leave. Joint ventures only name their number, not the devices. */
interface LeavingLine {
  name: string;
  tags: string[];
  count: number;
  leasingModel: string;
  serviceDeviceIds?: string[];
  item?: LeagueRentedItem;
}

/** Which machines leave, and where they are loaded. The second step of an exit application asks for the rest. */
export interface ExitNewApplyConfirmParams<Order = ExitPreApplyInfo | LeagueExitPreApplyInfo> {
  customerOrderId: string;
  orderType?: string;
  orderData: Order;
  deliveryAddress?: SiteAddress;
  devicesList: LeavingLine[];
  checkedNum: number;
}
