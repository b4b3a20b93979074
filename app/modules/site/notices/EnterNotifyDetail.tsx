import { useRef } from 'react';
import { api } from '@/api/api';
import { TransferredFrom } from '@/modules/component/order/transferred';
import { DetailScreen } from '@/kit/screen/DetailScreen';
import { recordChanged } from '@/kit/screen/recordChanges';
import { RecordSections } from '@/kit/screen/RecordSections';
import { useDeviceEvent } from '@/kit/screen/useDeviceEvent';
import { useParams } from '@/kit/screen/useParams';
import { MachineLines } from '@/modules/component/siteRecord/MachineLines';
import type { EnterStatus } from '../records/EnterApply';
import type { EnterNotice } from '../records/EnterNotice';
import { SiteCard } from '@/modules/component/siteRecord/SiteCard';
import { enterNoticeActions, enterNoticeFacts, enterNoticeLines, enterNoticeSections } from './enterNotice';

declare module '@/services/screens' {
  interface Screens {
    EnterNotifyDetail: { enterNoticeId: string; status?: EnterStatus };
  }
}

declare module '@/services/events' {
  interface AppEvents {
    /** The departure page of the admin web site reports that machines have left. */
    H5_DELIVERY: object;
  }
}

/** The details of an entry notice (进场通知): the machines that one merchant is to bring to a site. */
export function EnterNotifyDetail() {
  const { enterNoticeId: id = '', status } = useParams<'EnterNotifyDetail'>();
  const cancelled = useRef<string>(undefined);
  const load = async (enterNoticeId: string) => {
    const notice: EnterNotice = await api.enterNotice.detail({ enterNoticeId });
    // If the server returns no status, use the one that the screen was opened with, until the notice is cancelled here.
    const known = cancelled.current === enterNoticeId ? 'CANCEL' : status;
    return { ...notice, enterNoticeId, status: notice.status ?? known };
  };
  useDeviceEvent('H5_DELIVERY', () => {
    $toast('已确认发车！');
    recordChanged(id);
  });
  return (
    <DetailScreen
      title="进场通知单详情"
      idKey="enterNoticeId"
      load={load}
      actions={enterNoticeActions(id => (cancelled.current = id))}
    >
      {notice => <RecordSections header={<Head notice={notice} />} sections={enterNoticeSections(notice)} />}
    </DetailScreen>
  );
}

const Head = ({ notice }: { notice: EnterNotice }) => (
  <>
    <SiteCard
      record={notice}
      title={notice.tenantName}
      subTitle={['预期进场时间', notice.preEntryTime]}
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
