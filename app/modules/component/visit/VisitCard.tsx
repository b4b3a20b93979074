import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { userStore } from '@/stores/userStore';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import { InfoCard } from '../InfoCard/InfoCard';
import { type VisitItem, type VisitKind, visitKinds, visitPurposes, visitRows, whenAndHow } from './visits';

interface VisitCardProps {
  item?: VisitItem;
  dataSource?: VisitItem;
  cardName: VisitKind;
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
  const { id, type } = visit;
  const kind = visitKinds[cardName];
  const isList = cardType === 'list';
  return (
    <InfoCard
      horizontalLayout
      defaultContent="invisible"
      onPress={() => $navigate('VisitDetails', { id, type, cardName })}
      header={{
        title: isList ? visit[kind.name] : visit.creator,
        titleOnPress: isList ? () => $navigate(kind.screen, { id: visit[kind.id] }) : undefined,
        titleRightView: (
          <VisitCorner
            visit={visit}
            editCode={kind.editCode}
            showCreator={isList}
            onEdit={() => $navigate('NewVisit', { id, type: cardName })}
          />
        ),
        avatarRender: () => kind.badge,
        label: visitPurposes(visit, cardName),
        labelColor: 'red',
      }}
      content={visitRows(visit)}
      contentStyle={styles.rows}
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

/** Who made a visit may change it; all others see who made it. */
const VisitCorner = observer(function VisitCorner({
  visit,
  editCode,
  showCreator,
  onEdit,
}: VisitCornerProps) {
  const { creator, creatorId } = visit;
  if (creatorId && creatorId === userStore.userInfo.id && userStore.checkAuthority(editCode)) {
    return <VyImageView name="new_edit" accessibilityLabel="编辑" style={styles.edit} onPress={onEdit} />;
  }
  if (!showCreator) return null;
  return (
    <VyText selectable={false} numberOfLines={1} style={styles.creator}>
      {creator}
    </VyText>
  );
});

const styles = StyleSheet.create({
  rows: { paddingLeft: px2dp(64) },
  time: { marginLeft: px2dp(64), color: color.text_tertiary, fontSize: FontSize.fs_13 },
  edit: { width: px2dp(18), height: px2dp(18), marginLeft: px2dp(8) },
  creator: { marginLeft: px2dp(8), color: '#999999', fontSize: FontSize.fs_13 },
});
