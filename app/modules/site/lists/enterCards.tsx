import { formatDate } from '@/services/dates';
import { SiteCard } from '@/modules/component/siteRecord/SiteCard';
import type { EnterConfirmSheet } from '../records/SiteConfirmation';
import type { EnterApply } from '../records/EnterApply';
import type { EnterNotice } from '../records/EnterNotice';
import { CarrierNotice } from './CarrierNotice';
import { customerBds, merchantBds, siteFacts } from './facts';

const expectedEntryTime = ({ preEntryTime }: { preEntryTime: string }): [string, string] => [
  '预期进场时间',
  formatDate(preEntryTime, 'YYYY-MM-DD HH:mm'),
];

export const EnterApplyCard = ({ apply }: { apply: EnterApply }) => (
  <SiteCard
    record={apply}
    title={apply.customerName}
    subTitle={expectedEntryTime(apply)}
    facts={[
      { name: '申请进场', value: apply.countNum, mark: apply.isAddMachineApply && '加机', alone: true },
      ...siteFacts('用车地', apply),
      ...customerBds(apply),
    ]}
    onPress={() => $navigate('EnterApplyDetail', { enterApplyId: apply.enterApplyId })}
  />
);

export const EnterNoticeCard = ({ notice }: { notice: EnterNotice }) => (
  <SiteCard
    record={notice}
    title={notice.tenantName}
    subTitle={expectedEntryTime(notice)}
    color="orange"
    notice={<CarrierNotice notice={notice} />}
    facts={[
      { name: '转派台量', value: notice.transferredCountNum },
      { name: '承运方', value: notice.logisticsMethodDesc },
      ...siteFacts('用车地', notice),
      ...merchantBds(notice),
    ]}
    onPress={() =>
      $navigate('EnterNotifyDetail', { enterNoticeId: notice.enterNoticeId, status: notice.status })
    }
  />
);

export const EnterConfirmCard = ({ confirmation }: { confirmation: EnterConfirmSheet }) => (
  <SiteCard
    record={confirmation}
    title={confirmation.customerName}
    subTitle={confirmation.enterConfirmCode}
    facts={[
      { name: '类型', value: confirmation.typeDesc },
      { name: '进场台量', value: confirmation.num },
      ...customerBds(confirmation),
    ]}
    onPress={() => $navigate('EnterConfirmDetail', { enterConfirmId: confirmation.enterConfirmId })}
  />
);
