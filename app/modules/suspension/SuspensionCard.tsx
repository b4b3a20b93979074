import { StyleSheet } from 'react-native';
import { optionOf } from '@/config/enums/enumTable';
import { TagRow } from '@/kit/display/TagRow';
import { TransferredFrom, transferredTag } from '@/modules/component/order/transferred';
import { PARTIES } from '@/modules/component/party/PARTIES';
import { SiteCard } from '@/modules/component/siteRecord/SiteCard';
import { formatDate } from '@/services/dates';
import { px2dp } from '@/VyComponent/base/metrics';
import type { Suspension } from './Suspension';
import type { SuspensionSide } from './suspensionSides';

interface SuspensionCardProps<Own extends Suspension> {
  side: SuspensionSide<Own>;
  suspension: Own;
}

/** A status that this version doesn't know is shown in green. */
const colorOf = ({ states }: Pick<SuspensionSide<never>, 'states'>, status: string) =>
  optionOf(states, status)?.color ?? 'green';

/** A suspension in the list of the customers or of the merchants. */
export function SuspensionCard<Own extends Suspension>({ side, suspension }: SuspensionCardProps<Own>) {
  const { id, typeDesc, createTime, deliverBdName, orderType } = suspension;
  const { party, partyCode, status, statusText, bd } = side.headOf(suspension);
  return (
    <SiteCard
      record={{ status, statusDesc: statusText, orderType }}
      color={colorOf(side, status)}
      title={party}
      subTitle={partyCode}
      facts={[
        { name: '类型', value: typeDesc },
        { name: '申请时间', value: formatDate(createTime) },
        { name: PARTIES[side.name].bdTitle, value: bd },
        { name: '交付BD', value: deliverBdName },
      ]}
      onPress={() => $navigate(side.details, { id })}
    />
  );
}

/** The suspension at the top of its details. */
export function SuspensionHeaderCard<Own extends Suspension>({ side, suspension }: SuspensionCardProps<Own>) {
  const { code, deliverBdName } = suspension;
  const { party, status, statusText, bd } = side.headOf(suspension);
  const color = colorOf(side, status);
  return (
    <SiteCard
      record={{ status, statusDesc: statusText }}
      color={color}
      title={party}
      subTitle={['报停编码', code]}
      facts={[
        { name: PARTIES[side.name].bdTitle, value: bd },
        { name: '交付BD', value: deliverBdName },
      ]}
      notice={<TagRow tags={[transferredTag(suspension)]} color={color} style={styles.tag} />}
    >
      <TransferredFrom {...suspension} />
    </SiteCard>
  );
}

const styles = StyleSheet.create({ tag: { marginTop: 0, marginHorizontal: px2dp(12) } });
