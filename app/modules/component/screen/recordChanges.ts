import type { RequestFunction } from '@/api/fetchFactory';
import type { RowId } from '@/VyComponent/base/list/PagedRows';

/** An open list or detail screen, in front or covered. */
interface Viewer {
  changed?: (id: RowId) => unknown;
  gone?: (id: RowId) => void;
  added?: (endpoint: RequestFunction) => void;
}

const viewers = new Set<Viewer>();

/** Until the returned function is called, the viewer hears what becomes of records. */
export function onRecordChanges(viewer: Viewer): () => void {
  viewers.add(viewer);
  return () => void viewers.delete(viewer);
}

/**
 * Says that a record is no longer what it was. Lists that show it ask for its row again and keep their place; a detail
 * screen in front loads again, and is through when this settles.
 */
export async function recordChanged(id: RowId): Promise<void> {
  await Promise.all([...viewers].map(viewer => viewer.changed?.(id)));
}

/** Says that a record is no more. Its row goes. */
export const recordGone = (id: RowId): void => viewers.forEach(viewer => viewer.gone?.(id));

/** Says that there is a new record among those that an endpoint lists, as in `recordAdded(api.project.list)`. */
export const recordAdded = (endpoint: RequestFunction): void =>
  viewers.forEach(viewer => viewer.added?.(endpoint));
