import type { SiteAddress } from '@/modules/component/siteRecord/siteRows';
import type {
  ChosenDevice,
  LeagueOrderedDevice,
  LeaguePreEnterApply,
  PreApplyDevice,
  PreEnterApply,
} from '../records/NewEnterApply';

/** A joint venture's order also says how many machines were agreed on, and how many have entered. */
export type OrderLine = PreApplyDevice & Partial<LeagueOrderedDevice>;

/** What the server returns to start an entry application, for an ordinary order or a joint venture's. */
export type PreApply = Omit<PreEnterApply, 'devices'> &
  Partial<Omit<LeaguePreEnterApply, 'devices'>> & { devices: OrderLine[] };

/** Which machines are needed, and where. The second step asks for the rest. */
export interface NewApplyStep1Data {
  customerOrderId: string;
  deliveryAddress: SiteAddress;
  formDevicesListData: ChosenDevice<OrderLine>[];
  data: PreApply;
}
