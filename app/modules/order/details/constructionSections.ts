import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import type { BusinessOpportunity } from '@/modules/component/opportunity/BusinessOpportunity';
import type { RecordSection } from '@/kit/screen/RecordSections';
import { hyphenatedPlace } from '@/services/formats';

interface OrderConstruction extends Partial<BusinessOpportunity> {
  provinceName?: string;
}

const worksOf = ({ constructionContentTypeDescList, projectContent }: OrderConstruction) =>
  (constructionContentTypeDescList ?? []).join('、') + (projectContent ? `（${projectContent}）` : '');

/** The sections about the site. Merchants also see who transports the machines. */
export function constructionSections(
  construction: OrderConstruction | null | undefined,
  isMerchants = false,
): RecordSection[] {
  const site = construction ?? {};
  const { provinceName, cityName, districtName, projectAddr, carrierLogisticsTypeDesc } = site;
  const rows: InfoCardItem[] = [
    { name: '工程名称', value: site.projectName },
    { name: '工程所在地', value: hyphenatedPlace(provinceName, cityName, districtName) },
    { ...projectAddr, name: '施工地址', value: site.address || projectAddr?.address, type: 'location' },
    { name: '预计进场时间', value: site.entryDate },
    { name: '设备交付方式', value: site.deliveryMethodDesc },
    {
      name: '承运方',
      value: carrierLogisticsTypeDesc,
      visible: isMerchants && !!carrierLogisticsTypeDesc,
    },
    { name: '施工内容', value: worksOf(site) },
  ];
  const isLost = ['DEFEAT', 'CLIENT_DEFEAT'].includes(site.statusCode ?? '');
  return [{ visible: isLost, rows: [{ name: '战败原因', value: site.unionDefeatCause }] }, { rows }];
}
