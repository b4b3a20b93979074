import type { TagColor } from './tagColors';

/** Which statuses have which tag colour. A status outside the table draws a plain tag, unless told otherwise. */
export function colorBy(
  statuses: { [Color in TagColor]?: readonly string[] },
  others: TagColor | 'none' = 'none',
) {
  const colors = new Map(
    Object.entries(statuses).flatMap(([color, members]) => members.map(status => [status, color])),
  );
  return (status?: string | null): string => colors.get(status ?? '') ?? others;
}
