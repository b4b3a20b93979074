import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { userStore } from '@/stores/userStore';
import { px2dp } from '@/VyComponent/base/metrics';
import { FontSize } from '@/VyComponent/base/theme';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import { underTitle } from '../InfoCard/CardHeader';
import { InfoCard } from '../InfoCard/InfoCard';
import { type Clue, clueRows } from './clue';
import { LevelBadge } from './LevelBadge';

interface ClueCardProps {
  item?: Clue;
  /** In the tab of its customer a clue is titled by who found it. */
  cardType?: 'list' | 'details';
  /** "channel" for a clue of a channel partner. */
  type?: string;
}

/** A lead in a list. */
export function ClueCard({ item: clue = {}, cardType = 'list', type }: ClueCardProps) {
  const { id, clueStatus, isExpiration } = clue;
  const channel = type === 'channel';
  const isList = cardType === 'list';
  return (
    <InfoCard
      footerLine
      onPress={() => $navigate('ClueDetails', { id, type })}
      header={{
        image: isExpiration ? 'clue_expired' : 'clue',
        title: isList ? clue.customerName : clue.creator,
        titleLeftView: <LevelBadge level={clue.clueLevel} />,
        titleRightView: !channel && clueStatus === 'PENDING' && <ClueCorner clue={clue} isList={isList} />,
        subTitle: clue.createTime,
        label: [clue.clueStatusLabel],
        labelColor: clueStatus === 'EXPIRED' ? 'gray' : 'green',
      }}
      content={clueRows(clue, channel)}
      contentStyle={underTitle}
    />
  );
}

/** Who may edit a pending clue finds the way there; others see whose it is. */
const ClueCorner = observer(function ClueCorner({ clue, isList }: { clue: Clue; isList: boolean }) {
  if (userStore.checkAuthority('CLUE_EDIT')) {
    return (
      <VyImageView
        name="new_edit"
        accessibilityLabel="编辑"
        style={styles.edit}
        onPress={() => $navigate('NewClue', { id: clue.id })}
      />
    );
  }
  return isList && <VyText style={styles.owner}>{clue.salesBdName}</VyText>;
});

const styles = StyleSheet.create({
  edit: { width: px2dp(20), height: px2dp(20), marginLeft: px2dp(8) },
  owner: { marginLeft: px2dp(8), color: '#999999', fontSize: FontSize.fs_13 },
});
