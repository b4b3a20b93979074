import type { WarehouseRow } from '@/modules/component/device/WarehouseRow';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import { pagePath } from '@/services/webPages/pageAddress';

const open = (title: string, uri: string) => $push('MobileWebView', { title, uri });

/** A merchant's warehouse. Its details and its form are pages of the admin web site. */
export const WarehouseCard = ({ warehouse }: { warehouse: WarehouseRow }) => (
  <InfoCard
    showAvatar={false}
    onPress={() => open('仓库详情', pagePath`/store/detail/${warehouse.id}`)}
    header={{
      title: warehouse.name,
      titleNumberOfLines: 2,
      subTitle: [warehouse.cityName, warehouse.districtName].filter(Boolean).join(''),
      rightIcon: 'new_edit_o',
      rightLabel: '编辑',
      rightOnPress: () => open('编辑仓库', pagePath`/store/add/?id=${warehouse.id}`),
    }}
    content={[
      { name: '总台量：', value: warehouse.deviceTotalCount ?? 0 },
      { name: '闲置待租台量：', value: warehouse.deviceIdleCount ?? 0 },
    ]}
  />
);
