import type { ReactNode } from 'react';
import { ORDER_TYPE } from '@/config/enums/leaseEnums';
import { InfoCard } from '@/modules/component/InfoCard/InfoCard';
import { Fact, type FactItem } from '../Fact';
import { stepColor } from '../stepColor';

interface SiteCardProps {
  record: { status: string; statusDesc: string; orderType?: string };
  title: string;
  subTitle: string;
  facts: FactItem[];
  /** Of the state, where it doesn't follow from it. */
  color?: string;
  /** Above the facts. */
  notice?: ReactNode;
  onPress: () => void;
}

/** An apply, a notice or a confirmation sheet in its list. */
export const SiteCard = ({
  record: { status, statusDesc, orderType },
  title,
  subTitle,
  facts,
  color = stepColor(status),
  notice,
  onPress,
}: SiteCardProps) => (
  <InfoCard<FactItem>
    doubleRow
    header={{
      title: title || '-',
      subTitle,
      status: { name: statusDesc, color },
      label: [orderType === ORDER_TYPE.TRANSFER_ENTERPRISE && '个人转企业订单'],
      labelColor: color,
    }}
    customTopContent={() => notice}
    content={facts}
    renderItem={fact => <Fact {...fact} />}
    onPress={onPress}
  />
);
