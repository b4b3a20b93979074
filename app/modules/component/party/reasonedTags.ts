import { toList } from '@/api/normalizeReply';
import type { TagRecord } from '@/kit/display/TagRow';

/** A tag that the server gives a party or an opportunity, with the reason for it. */
export interface EnterpriseTag {
  tagName?: string | null;
  reason?: string | null;
  color?: string | null;
}

export const reasonText = ({ tagName, reason }: EnterpriseTag) =>
  [tagName, reason].filter(Boolean).join('：');

export const reasonedTags = (tags: readonly EnterpriseTag[] | null | undefined): TagRecord[] =>
  toList<EnterpriseTag>(tags).map(tag => ({ name: reasonText(tag), color: tag.color || 'default' }));
