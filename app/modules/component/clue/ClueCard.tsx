import { observer } from 'mobx-react-lite';
import { userStore } from '@/stores/userStore';
import { underTitle } from '@/kit/InfoCard/CardHeader';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import { OwnerCorner } from '@/kit/InfoCard/OwnerCorner';
import { type Clue, clueRows } from './clue';
import { LevelBadge } from './LevelBadge';

interface ClueCardProps {
  item?: Clue;
  /** "details" is for the page of a customer: there, the title is the clue's creator instead of the customer. */
  cardType?: 'list' | 'details';
  /** "channel" for a clue of a channel partner. */
  type?: string;
}

/** A clue in a list. */
export const ClueCard = observer(function ClueCard({
  item: clue = {},
  cardType = 'list',
  type,
}: ClueCardProps) {
  const { id, clueStatus, isExpiration } = clue;
  const channel = type === 'channel';
  const isList = cardType === 'list';
  const mayEdit = userStore.checkAuthority('CLUE_EDIT');
  return (
    <InfoCard
      footerLine
      onPress={() => $navigate('ClueDetails', { id, type })}
      header={{
        image: isExpiration ? 'clue_expired' : 'clue',
        title: isList ? clue.customerName : clue.creator,
        titleNumberOfLines: 2,
        titleLeftView: <LevelBadge level={clue.clueLevel} />,
        titleRightView: !channel && clueStatus === 'PENDING' && (
          <OwnerCorner
            owner={isList ? clue.salesBdName : undefined}
            onEdit={mayEdit ? () => $navigate('NewClue', { id }) : undefined}
          />
        ),
        subTitle: clue.createTime,
        label: [clue.clueStatusLabel],
        labelColor: clueStatus === 'EXPIRED' ? 'gray' : 'green',
      }}
      content={clueRows(clue, channel)}
      contentStyle={underTitle}
    />
  );
});
