import type { MapAddress } from '@/services/places/MapAddress';
import type { InfoCardItem } from '../InfoCard/InfoCardItem';
import { openOrder } from '../order/openOrder';

/** A place as it was chosen on the map, or as the order has it. */
export type SiteAddress = Partial<MapAddress> & { address?: string };

/** Somebody who is on the site. */
export interface SitePerson {
  firstContactsName: string;
  firstContactsPhone: string;
}

interface Project extends Partial<SitePerson> {
  projectName?: string;
  provinceName?: string;
  cityName?: string;
  districtName?: string;
  otherContacts?: SitePerson[];
}

const personRow = (
  name: string,
  { firstContactsName, firstContactsPhone }: Partial<SitePerson>,
): InfoCardItem => ({
  name,
  value: [firstContactsName, firstContactsPhone].filter(Boolean).join('  '),
  type: 'phone',
  telPhone: firstContactsPhone,
});

/** Where the machines work, and who is there. `address` and `receiver` name the rows. */
export const projectRows = (
  project: Project,
  address: { name: string; place?: SiteAddress },
  receiver: string,
): InfoCardItem[] => [
  { name: '工程项目名称', value: project.projectName },
  {
    name: '工程所在地',
    // A municipality is province and city at once.
    value: [...new Set([project.provinceName, project.cityName, project.districtName])]
      .filter(Boolean)
      .join(''),
  },
  { ...address.place, name: address.name, value: address.place?.address, type: 'location' },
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
