import type { ReactNode } from 'react';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import { ColorTag } from '@/kit/display/ColorTag';
import { transferredTag } from '../order/transferred';
import { Fact, type FactItem } from './Fact';
import { stepColor } from './stepColor';

interface SiteCardProps {
  record: { status: string; statusDesc: string; orderType?: string };
  title: string;
  /** A text, or a name with its value. */
  subTitle?: string | [name: string, value?: string];
  facts: FactItem[];
  /** Overrides the colour that `stepColor` gives the status. */
  color?: string;
  /** A tag before the status. */
  mark?: string | false;
  showAvatar?: boolean;
  /** Shown above the facts. */
  notice?: ReactNode;
  /** Shown under the facts. */
  children?: ReactNode;
  /** Only for lists. The record's own screen begins with the same card, which can't be pressed. */
  onPress?: () => void;
}

/** The card of an application, a notice or a confirmation: what it is about, and its status. */
export const SiteCard = ({
  record,
  title,
  subTitle,
  facts,
  color = stepColor(record.status),
  mark,
  showAvatar,
  notice,
  children,
  onPress,
}: SiteCardProps) => (
  <InfoCard<FactItem>
    doubleRow
    showAvatar={showAvatar}
    header={{
      title: title || '-',
      titleNumberOfLines: 2,
      subTitle: Array.isArray(subTitle) ? `${subTitle[0]}：${subTitle[1] || '-'}` : subTitle,
      titleRightView: mark && <ColorTag title={mark} color="sapphire" style={styles.mark} />,
      status: { name: record.statusDesc, color },
      label: onPress && [transferredTag(record)],
      labelColor: color,
    }}
    customTopContent={() => notice}
    content={facts}
    renderItem={fact => <Fact {...fact} selectable={!onPress} />}
    customContent={() => children}
    onPress={onPress}
  />
);

const styles = { mark: { marginRight: 0, marginBottom: 0 } };
