import type { TagColor } from './tagColors';

/** Maps statuses to tag colours. A status that isn't in the table gets the colour `others`, by default a plain tag. */
export function colorBy(
  statuses: { [Color in TagColor]?: readonly string[] },
  others: TagColor | 'none' = 'none',
) {
  const colors = new Map(
    Object.entries(statuses).flatMap(([color, members]) => members.map(status => [status, color])),
  );
  return (status?: string | null): string => colors.get(status ?? '') ?? others;
}
