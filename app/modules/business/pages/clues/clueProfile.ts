import { pick } from 'es-toolkit';
import { divisionText } from '@/services/formats';
import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import type { ClueRecord } from './ClueRecord';

/** The site's address. If its position is known, pressing the address opens the map. */
function sitePlace({ address, addressDescription = '', ...clue }: ClueRecord): Partial<InfoCardItem> {
  if (address?.address) {
    return { ...address, value: address.address + addressDescription, type: 'location' };
  }
  return { value: divisionText(clue) + addressDescription };
}

/** The rows of a clue's page. The clue of a channel partner has other rows than a BD's own. */
export function clueProfile(clue: ClueRecord, isChannel: boolean): InfoCardItem[] {
  const site = { ...sitePlace(clue), name: '施工地点' };
  const seller = [
    { name: '销售BD', value: clue.salesBdName },
    { name: '大区门店', value: clue.regionName },
  ];
  if (isChannel) {
    return [
      { name: '需求时间', value: clue.expiration },
      { name: '工程所在地', value: divisionText(pick(clue, ['provinceName', 'cityName'])) },
      site,
      ...seller,
      { name: '提交时间', value: clue.createTime },
      { name: '线索无效原因', value: clue.msg, visible: clue.clueStatus === 'INVALID' },
    ];
  }
  return [
    { name: '需求时间节点', value: clue.expiration },
    site,
    { name: '施工类型', value: clue.constructionTypeLabel },
    ...seller,
    { name: '创建人', value: clue.creator },
    { name: '创建时间', value: clue.createTime },
  ];
}
