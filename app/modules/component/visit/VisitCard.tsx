import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import { underTitle } from '../InfoCard/CardHeader';
import { InfoCard } from '../InfoCard/InfoCard';
import { visitKinds, type VisitType } from './visitKinds';
import { mayEdit, type VisitItem, visitRows, whenAndHow } from './visits';

interface VisitCardProps {
  item?: VisitItem;
  dataSource?: VisitItem;
  cardName: VisitType;
  /** In the tab of whom was visited, the card is titled by the visitor. */
  cardType?: 'list' | 'details';
  style?: StyleProp<ViewStyle>;
}

/** A visit, with what came of it. */
export function VisitCard({
  dataSource = {},
  item: visit = dataSource,
  cardName,
  cardType = 'list',
  style,
}: VisitCardProps) {
  const { id = '' } = visit;
  const { badge, target, screen, purposes, codes } = visitKinds[cardName];
  const isList = cardType === 'list';
  return (
    <InfoCard
      horizontalLayout
      defaultContent="invisible"
      onPress={() => $navigate('VisitDetails', { id, cardName })}
      header={{
        title: isList ? visit[`${target}Name`] : visit.creator,
        titleOnPress: isList ? () => $navigate(screen, { id: visit[`${target}Id`] ?? '' }) : undefined,
        titleRightView: (
          <VisitCorner
            visit={visit}
            editCode={codes.edit}
            showCreator={isList}
            onEdit={() => $navigate('NewVisit', { id, type: cardName })}
          />
        ),
        avatarRender: () => badge,
        label: purposes.names(visit),
        labelColor: 'red',
      }}
      content={visitRows(visit)}
      contentStyle={underTitle}
      customContent={() => (
        <VyText selectable={false} style={styles.time}>
          {whenAndHow(visit)}
        </VyText>
      )}
      style={style}
    />
  );
}

interface VisitCornerProps {
  visit: VisitItem;
  editCode: string;
  showCreator: boolean;
  onEdit: () => void;
}

/** Who may not change a visit sees who made it. */
const VisitCorner = observer(function VisitCorner({
  visit,
  editCode,
  showCreator,
  onEdit,
}: VisitCornerProps) {
  if (mayEdit(visit, editCode)) {
    return <VyImageView name="new_edit" accessibilityLabel="编辑" style={styles.edit} onPress={onEdit} />;
  }
  if (!showCreator) return null;
  return (
    <VyText selectable={false} numberOfLines={1} style={styles.creator}>
      {visit.creator}
    </VyText>
  );
});

const styles = StyleSheet.create({
  time: { marginLeft: px2dp(64), color: color.text_tertiary, fontSize: FontSize.fs_13 },
  edit: { width: px2dp(18), height: px2dp(18), marginLeft: px2dp(8) },
  creator: { marginLeft: px2dp(8), color: '#999999', fontSize: FontSize.fs_13 },
});
