import type { PagedResult, PagedQuery } from '@/api/Calls';
import { BusinessStatusColor } from '@/config/enums/businessEnums';
import { formatCity } from '@/services/formats';
import type { PictureName } from '@/VyComponent/common/images/images';
import { isIntermediateMode, isJointVenture } from './cooperationMode';
import type { Tag } from '@/kit/display/TagRow';
import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import { type EnterpriseTag, reasonedTags } from '../party/reasonedTags';

declare module '@/api/Calls' {
  interface Calls {
    'business.list': (
      query: PagedQuery & {
        /** Only opportunities of this customer. */
        customerId?: string;
        salesBdId?: string;
        regionId?: string;
        status?: string;
        /** A customer's name, or an opportunity's code. */
        customerName?: string;
      },
    ) => PagedResult<Opportunity>;
    /** The parts of opportunities that merchants supply. */
    'business.subletList': (
      query: PagedQuery & {
        /** Only parts that this merchant supplies. */
        tenantId?: string;
        merchantsBdId?: string;
        regionId?: string;
        status?: string;
        tenantName?: string;
      },
    ) => PagedResult<Opportunity>;
  }
}

/** A business opportunity in a list: the customer's, or the part of it that a merchant supplies. */
export interface Opportunity {
  id?: string;
  customerName?: string;
  tenantName?: string;
  code?: string;
  statusCode?: string;
  status?: string;
  statusName?: string;
  cityName?: string;
  districtName?: string;
  projectName?: string;
  entryDate?: string;
  subletDeviceNum?: number;
  businessType?: string;
  businessTypeDesc?: string;
  cooperationMode?: string;
  transferEnterpriseOrderTagDesc?: string;
  tags?: EnterpriseTag[] | null;
}

export type OpportunitySide = 'business' | 'sublet';

/** Whether the opportunity adds machines to an existing order. */
export const isAddMachine = (businessType?: string): boolean => businessType === 'ADD_MACHINE';

export function opportunityRibbon({ cooperationMode }: Opportunity): PictureName | '' {
  if (isJointVenture(cooperationMode)) return '';
  return isIntermediateMode(cooperationMode) ? 'rectangle_yellow' : 'rectangle_blue';
}

export const opportunityTags = (row: Opportunity): Tag[] => [
  isAddMachine(row.businessType) && row.businessTypeDesc,
  row.transferEnterpriseOrderTagDesc,
  isJointVenture(row.cooperationMode) && '联营商订单',
  ...reasonedTags(row.tags),
];

export const opportunityColor = ({ statusCode, status }: Opportunity) =>
  BusinessStatusColor[statusCode ?? status ?? ''];

/** The rows of an opportunity's card, for the customer's or the merchant's side. */
export function opportunityRows(row: Opportunity, side: OpportunitySide): InfoCardItem[] {
  const entry = { name: '预计进场时间', value: row.entryDate };
  const project = { name: '工程项目名称', value: row.projectName };
  return side === 'sublet'
    ? [project, entry, { name: '设备总台量', value: row.subletDeviceNum }]
    : [entry, project, { name: '施工地点', value: formatCity(row) || undefined }];
}
