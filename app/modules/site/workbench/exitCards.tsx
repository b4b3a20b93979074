import { SiteCard } from '@/modules/component/siteRecord/SiteCard';
import type { ExitConfirmSheet } from '../records/ConfirmationSheet';
import type { ExitApply } from '../records/ExitApply';
import type { ExitNotice } from '../records/ExitNotice';
import { CarrierNotice } from './CarrierNotice';
import { customerBds, merchantBds, siteFacts } from './facts';

export const ExitApplyCard = ({ apply }: { apply: ExitApply }) => (
  <SiteCard
    record={apply}
    title={apply.customerName}
    subTitle={['计划退租时间', apply.preLeaseEndTime]}
    facts={[
      { name: '申请退场台量', value: apply.num || '-', alone: true },
      ...siteFacts('装车地', apply),
      ...customerBds(apply),
    ]}
    onPress={() => $navigate('ExitApplyDetail', { exitApplyId: apply.exitApplyId })}
  />
);

export const ExitNoticeCard = ({ notice }: { notice: ExitNotice }) => (
  <SiteCard
    record={notice}
    title={notice.tenantName}
    subTitle={['计划退租时间', notice.preLeaseEndTime]}
    notice={<CarrierNotice notice={notice} />}
    facts={[
      { name: '需退场台量', value: notice.num || '-' },
      { name: '承运方', value: notice.logisticsMethodDesc },
      ...siteFacts('装车地', notice),
      ...merchantBds(notice),
    ]}
    onPress={() =>
      $navigate('ExitNotifyDetail', { exitNoticeId: notice.exitNoticeId, status: notice.status })
    }
  />
);

export const ExitConfirmCard = ({ sheet }: { sheet: ExitConfirmSheet }) => (
  <SiteCard
    record={sheet}
    title={sheet.customerName}
    subTitle={sheet.exitConfirmCode}
    facts={[
      { name: '退场台量', value: sheet.num || '-' },
      { name: '类型', value: sheet.typeDesc },
      ...customerBds(sheet),
    ]}
    onPress={() => $navigate('ExitConfirmDetail', { exitConfirmId: sheet.exitConfirmId })}
  />
);
