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
  /** Of the state, where it doesn't follow from it. */
  color?: string;
  /** Before the state. */
  mark?: string | false;
  showAvatar?: boolean;
  /** Above the facts. */
  notice?: ReactNode;
  /** Under the facts. */
  children?: ReactNode;
  /** In a list; the record's own screen begins with the same card. */
  onPress?: () => void;
}

/** What an apply, a notice or a confirmation sheet is about, and how far it is. */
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
