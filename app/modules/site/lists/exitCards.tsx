import { SiteCard } from '@/modules/component/siteRecord/SiteCard';
import type { ExitConfirmSheet } from '../records/SiteConfirmation';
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

export const ExitConfirmCard = ({ confirmation }: { confirmation: ExitConfirmSheet }) => (
  <SiteCard
    record={confirmation}
    title={confirmation.customerName}
    subTitle={confirmation.exitConfirmCode}
    facts={[
      { name: '退场台量', value: confirmation.num || '-' },
      { name: '类型', value: confirmation.typeDesc },
      ...customerBds(confirmation),
    ]}
    onPress={() => $navigate('ExitConfirmDetail', { exitConfirmId: confirmation.exitConfirmId })}
  />
);
