import { api } from '@/api/api';
import { SectionTitle } from '@/kit/display/SectionTitle';
import { dealTabs } from '@/modules/component/party/dealTabs';
import { ListPage } from '@/kit/screen/ListPage';
import type { PageTab } from '@/kit/screen/PageTabs';
import { RecordSections } from '@/kit/screen/RecordSections';
import { VisitsOf } from '@/modules/component/visit/VisitsOf';
import { Authority } from '@/stores/Authority';
import type { Merchant } from './Merchant';
import { merchantProfile } from './merchantProfile';
import { DeskScheduleDeviceCard } from './tabs/DeskScheduleDeviceCard';
import { MerchantDeviceSupplyTab } from './tabs/MerchantDeviceSupplyTab';
import { WarehouseCard } from './tabs/WarehouseCard';

const { menu, merchantCenter } = Authority;

/** The tabs in the details of a merchant. */
export const merchantTabs = (merchant: Merchant): PageTab[] => {
  const { id: tenantId } = merchant;
  return [
    { name: '详细信息', page: <RecordSections sections={merchantProfile(merchant)} /> },
    {
      name: '仓库',
      code: menu.warehouse,
      page: (
        <ListPage
          focusRefresh
          load={api.merchantCenter.warehouse.list}
          query={{ merchantId: tenantId }}
          card={warehouse => <WarehouseCard warehouse={warehouse} />}
        />
      ),
    },
    {
      name: '设备供给',
      code: merchantCenter.device.view,
      page: <MerchantDeviceSupplyTab merchantId={tenantId} />,
    },
    { name: '拜访', code: menu.visit, page: <VisitsOf type="TENANT" id={tenantId} /> },
    ...dealTabs('tenant', tenantId),
    {
      name: '台班单',
      page: (
        <>
          <SectionTitle title="设备信息" />
          <ListPage
            load={api.deskSchedule.listTenantDevice}
            query={{ tenantId }}
            card={device => <DeskScheduleDeviceCard device={device} />}
          />
        </>
      ),
    },
  ];
};
