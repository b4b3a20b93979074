import { isEnterprise } from '@/modules/component/party/partyCodes';
import { PartyHead } from '@/modules/component/party/PartyHead';
import { DetailScreen } from '@/kit/screen/DetailScreen';
import { useParams } from '@/kit/screen/useParams';
import { formatCity, formatString } from '@/services/formats';
import { merchantStore } from '@/stores/merchantStore';
import { merchantActions } from './merchantActions';
import { merchantTags } from './merchantRecord';
import { merchantTabs } from './merchantTabs';

declare module '@/services/screens' {
  interface Screens {
    MerchantDetails: {
      id: string;
      /** The tab shown first. */
      initialRouteName?: string;
    };
  }
}

export function MerchantDetails() {
  const { initialRouteName } = useParams<'MerchantDetails'>();
  return (
    <DetailScreen
      title="商户详情"
      titleBar={{ optionsIcon: 'option_icon_add_circle' }}
      load={merchantStore.getMerchantDetails}
      actions={merchantActions}
      header={merchant => (
        <PartyHead
          name={isEnterprise(merchant.property) ? merchant.enterpriseName : merchant.contractSignerName}
          place={formatCity(merchant)}
          tags={merchantTags(merchant)}
          bd={{ name: '商户BD：', value: merchant.merchantsBdName }}
          region={formatString(merchant.regionName)}
        />
      )}
      tabs={merchantTabs}
      initialTab={initialRouteName}
    />
  );
}
