import { InfoCard } from '@/kit/InfoCard/InfoCard';
import { isEnterprise } from '@/modules/component/party/partyCodes';
import { signerTitle } from '@/modules/component/party/signerTitle';
import { menuOf } from '@/kit/screen/Action';
import { formatCity } from '@/services/formats';
import { merchantRowActions } from './merchantActions';
import { merchantTags, type MerchantRow } from './merchantRecord';

export const MerchantCard = ({ merchant }: { merchant: MerchantRow }) => (
  <InfoCard
    showAvatar={false}
    onPress={() => $navigate('MerchantDetails', { id: merchant.id })}
    header={{
      ...signerTitle(merchant, { canCall: true }),
      subTitle: [isEnterprise(merchant.property) && merchant.enterpriseName, formatCity(merchant)]
        .filter(Boolean)
        .join('\n'),
      subTitleNumberOfLines: 3,
      label: merchantTags(merchant),
      options: menuOf(merchantRowActions, merchant),
    }}
    content={[
      { name: '库存品类：', value: merchant.deviceCategoryName },
      { name: '闲置待租台量：', value: merchant.rentableDeviceNum },
    ]}
  />
);
