import { api } from '@/api/api';
import { TransferredFrom } from '@/modules/component/order/transferred';
import { DetailScreen } from '@/modules/component/screen/DetailScreen';
import { RecordSections } from '@/modules/component/screen/RecordSections';
import { MachineLines } from '@/modules/component/siteRecord/MachineLines';
import type { EnterNotice } from '../records/EnterNotice';
import { SiteCard } from '@/modules/component/siteRecord/SiteCard';
import { enterNoticeActions, enterNoticeFacts, enterNoticeLines, enterNoticeSections } from './enterNotice';

declare module '@/services/screens' {
  interface Screens {
    EnterNotifyDetail: { enterNoticeId: string; status?: string };
  }
}

/** What one merchant is to bring to a site. */
export const EnterNotifyDetail = () => (
  <DetailScreen<EnterNotice>
    title="进场通知单详情"
    idKey="enterNoticeId"
    load={async enterNoticeId => ({ ...(await api.enterNotice.detail({ enterNoticeId })), enterNoticeId })}
    actions={enterNoticeActions}
  >
    {notice => <RecordSections header={<Head notice={notice} />} sections={enterNoticeSections(notice)} />}
  </DetailScreen>
);

const Head = ({ notice }: { notice: EnterNotice }) => (
  <>
    <SiteCard
      record={notice}
      title={notice.tenantName}
      subTitle={`预期进场时间：${notice.preEntryTime}`}
      facts={enterNoticeFacts(notice)}
    >
      <TransferredFrom {...notice} />
    </SiteCard>
    <MachineLines
      title="设备信息"
      lines={enterNoticeLines(notice)}
      link="进场设备清单"
      onPress={() =>
        $navigate('EnterNotifyDeviceList', { enterNoticeId: notice.enterNoticeId, tenantId: notice.tenantId })
      }
    />
  </>
);
