import type { SiteAddress } from '@/modules/component/siteRecord/siteRows';
import type {
  ChosenDevice,
  LeagueOrderedDevice,
  LeaguePreEnterApply,
  PreApplyDevice,
  PreEnterApply,
} from '../records/NewEnterApply';

/** A joint venture's order also says how many machines may still come. */
export type OrderLine = PreApplyDevice & Partial<LeagueOrderedDevice>;

/** What an apply begins with, for an ordinary order or a joint venture's. */
export type PreApply = Omit<PreEnterApply, 'devices'> &
  Partial<Omit<LeaguePreEnterApply, 'devices'>> & { devices: OrderLine[] };

/** Which machines are needed where; the second step asks for the rest. */
export interface NewApplyStep1Data {
  customerOrderId: string;
  deliveryAddress: SiteAddress;
  formDevicesListData: ChosenDevice<OrderLine>[];
  data: PreApply;
}
