import type { AnyCall } from '@/api/Calls';
import type { RowId } from '@/VyComponent/base/list/PagedRows';

/** An open list or detail screen, in front or covered. */
interface Viewer {
  onChanged?: (ids: readonly RowId[]) => void;
  onGone?: (id: RowId) => void;
  /** Without an endpoint it may be among those of any. */
  onAdded?: (endpoint?: AnyCall) => void;
  /** It may have moved on. */
  refetchRecord?: () => void;
  /** There may be something new among its rows. */
  refetchList?: () => void;
}

const viewers = new Set<Viewer>();

/** Until the returned function is called, the viewer hears what becomes of records. */
export function onRecordChanges(viewer: Viewer): () => void {
  viewers.add(viewer);
  return () => void viewers.delete(viewer);
}

/**
 * Invalidates records that have changed. Lists that show one ask for its row again and keep their place; what else
 * shows records loads again once it is in front. Nobody waits for that but the buttons of the record.
 */
export const recordChanged = (...ids: RowId[]): void => {
  if (ids.length) viewers.forEach(viewer => viewer.onChanged?.(ids));
};

/** Says that a record is no more. Its row goes. */
export const recordGone = (id: RowId): void => viewers.forEach(viewer => viewer.onGone?.(id));

/** Says that there is a new record among those that an endpoint lists, as in `recordAdded(api.project.list)`. */
export const recordAdded = (endpoint: AnyCall): void => viewers.forEach(viewer => viewer.onAdded?.(endpoint));

/** A new record was sent, and nobody knows whether it has arrived. */
export const recordMayBeAdded = (): void => viewers.forEach(viewer => viewer.onAdded?.());

/** Refetches the record in front, as it may have moved on. Meanwhile it stays as it is shown. */
export const refetchDetails = (): void => viewers.forEach(viewer => viewer.refetchRecord?.());

/** The same for whatever is in front, as the user was told of something there: lists ask again as well, in place. */
export const refetchInFront = (): void => {
  refetchDetails();
  viewers.forEach(viewer => viewer.refetchList?.());
};
