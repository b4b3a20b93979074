import { api } from '@/api/api';
import { DetailScreen } from '@/kit/screen/DetailScreen';
import { RecordSections } from '@/kit/screen/RecordSections';
import { MachineLines } from '@/modules/component/siteRecord/MachineLines';
import { SiteCard } from '@/modules/component/siteRecord/SiteCard';
import type { ExitNotice } from '../records/ExitNotice';
import { exitNoticeActions, exitNoticeFacts, exitNoticeLines, exitNoticeSections } from './exitNotice';

declare module '@/services/screens' {
  interface Screens {
    ExitNotifyDetail: { exitNoticeId: string; status?: string };
  }
}

/** The details of an exit notice (退场通知): the machines that one merchant is to fetch from a site. */
export const ExitNotifyDetail = () => (
  <DetailScreen
    title="退场通知单详情"
    idKey="exitNoticeId"
    load={exitNoticeId => api.exitNotice.detail({ exitNoticeId })}
    actions={exitNoticeActions}
  >
    {notice => <RecordSections header={<Head notice={notice} />} sections={exitNoticeSections(notice)} />}
  </DetailScreen>
);

const Head = ({ notice }: { notice: ExitNotice }) => (
  <>
    <SiteCard
      record={notice}
      title={notice.tenantName}
      subTitle={['退场申请单编号', notice.code]}
      facts={exitNoticeFacts(notice)}
    />
    <MachineLines
      title="设备信息"
      lines={exitNoticeLines(notice)}
      link="退场设备清单"
      onPress={() => $navigate('ExitNotifyDeviceList', { exitNoticeId: notice.exitNoticeId })}
    />
  </>
);
