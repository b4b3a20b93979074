import { divisionText } from '@/services/formats';
import type { MapAddress } from '@/services/places/MapAddress';
import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import { openOrder } from '../order/openOrder';

/** A place chosen on the map, or taken from the order. */
export type SiteAddress = Partial<MapAddress> & { address?: string };

/** For joint ventures, the server uses other names for the parts of an address. */
export type LeagueAddress = SiteAddress & { detailedAddress?: string };

/** Not every place has a street address. Some only have a title. */
export const placeText = (place?: LeagueAddress) =>
  place?.detailedAddress || place?.address || place?.addressTitle;

/** A contact on the site. */
export interface SitePerson {
  firstContactsName: string;
  firstContactsPhone: string;
}

interface Project {
  projectName?: string;
  provinceName?: string;
  cityName?: string;
  districtName?: string;
}

interface PeopledProject extends Project, Partial<SitePerson> {
  otherContacts?: SitePerson[];
}

/** Only people with a phone number can be called. */
const personRow = (
  name: string,
  { firstContactsName, firstContactsPhone }: Partial<SitePerson>,
): InfoCardItem => ({
  name,
  value: [firstContactsName, firstContactsPhone].filter(Boolean).join('  '),
  type: firstContactsPhone ? 'phone' : undefined,
  telPhone: firstContactsPhone,
});

/** The building site's name and location. */
export const projectPlaceRows = (project: Project): InfoCardItem[] => [
  { name: '工程项目名称', value: project.projectName },
  { name: '工程所在地', value: divisionText(project) },
];

/** Where the machines work, and who is there. `address` and `receiver` name the rows. */
export const projectRows = (
  project: PeopledProject,
  address: { name: string; place?: SiteAddress },
  receiver: string,
): InfoCardItem[] => [
  ...projectPlaceRows(project),
  {
    ...address.place,
    name: address.name,
    value: placeText(address.place),
    // Without coordinates, map apps would show a place far away.
    type: address.place?.lat ? 'location' : undefined,
  },
  personRow(receiver, project),
  ...(project.otherContacts ?? []).map((person, index) => personRow(index ? ' ' : '其他联系人', person)),
];

interface OfCustomerOrder {
  customerOrderId: string;
  customerOrderCode?: string;
  cooperationMode?: string;
}

/** The customer's order that a record belongs to. */
export const customerOrderRow = (
  name: string,
  { customerOrderId, customerOrderCode, cooperationMode }: OfCustomerOrder,
): InfoCardItem => ({
  name,
  value: customerOrderCode,
  onPress: () => openOrder({ id: customerOrderId, cooperationMode }),
});

interface OfCustomer extends OfCustomerOrder {
  customerId: string;
  customerName?: string;
  customerCode?: string;
}

/** Who leases the machines, and under which order. */
export const lesseeRows = (record: OfCustomer): InfoCardItem[] => [
  {
    name: '客户',
    value: record.customerName,
    onPress: () => $navigate('CustomerDetails', { id: record.customerId }),
  },
  { name: '客户编码', value: record.customerCode },
  customerOrderRow('客户租赁订单', record),
];
