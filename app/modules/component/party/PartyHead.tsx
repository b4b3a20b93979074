import type { Tag } from '@/kit/display/TagRow';
import { InfoCard } from '@/kit/InfoCard/InfoCard';

interface PartyHeadProps {
  name?: string;
  place: string;
  tags: Tag[];
  /** The BD in charge of the party, and the BD's branch. */
  bd: { name: string; value?: string };
  region?: string;
}

/** The card at the top of a customer's or a merchant's screen. */
export const PartyHead = ({ name, place, tags, bd, region }: PartyHeadProps) => (
  <InfoCard
    showAvatar={false}
    doubleRow
    labelWidth="70px"
    header={{ title: name, titleNumberOfLines: 3, subTitle: place, label: tags }}
    content={[bd, { name: '大区门店：', value: region }]}
  />
);
