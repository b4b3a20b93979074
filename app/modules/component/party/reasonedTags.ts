import type { TagRecord } from '../display/TagRow';

/** A tag that the server gives a party or an opportunity, with the reason for it. */
export interface ReasonedTag {
  tagName?: string | null;
  reason?: string | null;
  color?: string | null;
}

export const reasonedTags = (tags: readonly ReasonedTag[] | null | undefined): TagRecord[] =>
  (tags ?? []).map(({ tagName, reason, color }) => ({
    name: [tagName, reason].filter(Boolean).join('：'),
    color: color || 'default',
  }));
