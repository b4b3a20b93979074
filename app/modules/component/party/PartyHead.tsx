import type { Tag } from '@/kit/display/TagRow';
import { InfoCard } from '@/kit/InfoCard/InfoCard';

interface PartyHeadProps {
  name?: string;
  place: string;
  tags: Tag[];
  /** Who looks after them, and from which branch. */
  bd: { name: string; value?: string };
  region?: string;
}

/** Heads the screen of a customer or a merchant. */
export const PartyHead = ({ name, place, tags, bd, region }: PartyHeadProps) => (
  <InfoCard
    showAvatar={false}
    doubleRow
    labelWidth="70px"
    header={{ title: name, titleNumberOfLines: 3, subTitle: place, label: tags }}
    content={[bd, { name: '大区门店：', value: region }]}
  />
);
