import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { underTitle } from '@/kit/InfoCard/CardHeader';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import { OwnerCorner } from '@/kit/InfoCard/OwnerCorner';
import { visitKinds, type VisitType } from './visitKinds';
import { mayEdit, type Visit, visitRows, visitTimeAndMode } from './visits';

interface VisitCardProps {
  item?: Visit;
  dataSource?: Visit;
  cardName: VisitType;
  /** "details" is for the page of the customer, merchant or project: there, the title is the visitor. */
  cardType?: 'list' | 'details';
  style?: StyleProp<ViewStyle>;
}

/** A visit, with its outcome. */
export const VisitCard = observer(function VisitCard({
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
        titleNumberOfLines: 2,
        titleOnPress: isList ? () => $navigate(screen, { id: visit[`${target}Id`] ?? '' }) : undefined,
        titleRightView: (
          <OwnerCorner
            owner={isList ? visit.creator : undefined}
            onEdit={
              mayEdit(visit, codes.edit) ? () => $navigate('NewVisit', { id, type: cardName }) : undefined
            }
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
          {visitTimeAndMode(visit)}
        </VyText>
      )}
      style={style}
    />
  );
});

const styles = StyleSheet.create({
  time: { marginLeft: px2dp(64), color: color.text_tertiary, fontSize: FontSize.fs_13 },
});
