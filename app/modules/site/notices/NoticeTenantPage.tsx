import { pick } from 'es-toolkit';
import { api } from '@/api/api';
import type { FactItem } from '@/modules/component/siteRecord/Fact';
import { SiteCard } from '@/modules/component/siteRecord/SiteCard';
import { ListScreen } from '@/kit/screen/ListScreen';
import { useParams } from '@/kit/screen/useParams';
import { type Direction, DIRECTIONS } from '../direction';
import type { EnterNotice } from '../records/EnterNotice';
import type { ExitNotice } from '../records/ExitNotice';

interface NoticeTenantPageParams {
  /** Any value but 'enter' means an exit. */
  type?: Direction;
  enterApplyId?: string;
  exitApplyId?: string;
}

declare module '@/services/screens' {
  interface Screens {
    NoticeTenantPage: NoticeTenantPageParams;
  }
}

interface NoticeCardProps {
  notice: EnterNotice | ExitNotice;
  /** Shown after the merchant's BD. */
  facts: FactItem[];
  onPress: () => void;
}

const NoticeCard = ({ notice, facts, onPress }: NoticeCardProps) => (
  <SiteCard
    showAvatar={false}
    record={notice}
    title={notice.tenantName}
    subTitle={['商户编码', notice.tenantCode]}
    facts={[{ name: '商户BD', value: notice.merchantsBdName }, ...facts]}
    onPress={onPress}
  />
);

const enterCard = (notice: EnterNotice) => (
  <NoticeCard
    notice={notice}
    facts={[
      { name: '转派台量', value: notice.transferredNum },
      { name: '已发车', value: notice.sendDeviceNum },
      { name: '已进场', value: notice.enterDeviceNum },
    ]}
    onPress={() => $navigate('EnterNotifyDetail', pick(notice, ['enterNoticeId', 'status']))}
  />
);

const exitCard = (notice: ExitNotice) => (
  <NoticeCard
    notice={notice}
    facts={[{ name: '台量', value: notice.num }]}
    onPress={() => $navigate('ExitNotifyDetail', pick(notice, ['exitNoticeId', 'status']))}
  />
);

/** The merchants who were notified to bring or fetch the machines of an application, and the progress of each. */
export function NoticeTenantPage() {
  const { type, enterApplyId = '', exitApplyId = '' } = useParams<'NoticeTenantPage'>();
  const isEntry = type === 'enter';
  const { word, ids } = DIRECTIONS[isEntry ? 'enter' : 'exit'];
  return (
    <ListScreen<EnterNotice | ExitNotice>
      title="已通知商户"
      // These endpoints return all notices at once, without pagination.
      load={() =>
        isEntry
          ? api.enter.noticeTenantList({ enterApplyId })
          : api.exitNotice.notifyTenantList({ exitApplyId })
      }
      query={{ enterApplyId, exitApplyId }}
      idKey={ids.notice}
      focusRefresh
      totalTitle={`条${word}通知`}
      showsZeroTotal
      emptyLabel={`尚未通知商户${word}，请及时联系调度咨询`}
      card={notice => (isEntry ? enterCard(notice as EnterNotice) : exitCard(notice as ExitNotice))}
    />
  );
}
