import { InfoCard } from '@/modules/component/InfoCard/InfoCard';
import { isEnterprise } from '@/modules/component/party/partyCodes';
import { DetailScreen } from '@/modules/component/screen/DetailScreen';
import { useParams } from '@/modules/component/screen/useParams';
import { formatCity, formatString } from '@/services/formats';
import { merchantStore } from '@/stores/merchantStore';
import type { Merchant } from './Merchant';
import { merchantActions } from './merchantActions';
import { merchantTags } from './merchantRecord';
import { merchantTabs } from './merchantTabs';

declare module '@/services/screens' {
  interface Screens {
    MerchantDetails: {
      id: string;
      /** The tab to begin with. */
      initialRouteName?: string;
    };
  }
}

export function MerchantDetails() {
  const { initialRouteName } = useParams<'MerchantDetails'>();
  return (
    <DetailScreen<Merchant>
      title="商户详情"
      titleBar={{ optionsIcon: 'option_icon_add_circle' }}
      load={merchantStore.getMerchantDetails}
      actions={merchantActions}
      header={merchant => (
        <InfoCard
          showAvatar={false}
          doubleRow
          labelWidth="70px"
          header={{
            title: isEnterprise(merchant.property) ? merchant.enterpriseName : merchant.contractSignerName,
            titleNumberOfLines: 3,
            subTitle: formatCity(merchant),
            label: merchantTags(merchant),
          }}
          content={[
            { name: '商户BD：', value: merchant.merchantsBdName },
            { name: '大区门店：', value: formatString(merchant.regionName) },
          ]}
        />
      )}
      tabs={merchantTabs}
      initialTab={initialRouteName}
    />
  );
}
