import type { AnyCall } from '@/api/Calls';
import type { RowId } from '@/VyComponent/base/list/PagedRows';

/** An open list or detail screen, in front or covered. Ids are enough to find a record: no two kinds share one. */
interface Viewer {
  onChanged?: (ids: readonly RowId[]) => void;
  onGone?: (id: RowId) => void;
  /** Without an endpoint, the new record may belong to any list. */
  onAdded?: (endpoint?: AnyCall) => void;
  /** The record that it shows may have changed on the server. */
  refetchRecord?: () => void;
  /** The user has returned to the app. Others may have changed the record meanwhile. */
  onReturn?: () => void;
  /** The list that it shows may have changed on the server. */
  refetchList?: () => void;
}

const viewers = new Set<Viewer>();

/** Notifies the viewer of changes, until the returned function is called. */
export function onRecordChanges(viewer: Viewer): () => void {
  viewers.add(viewer);
  return () => void viewers.delete(viewer);
}

/**
 * Invalidates records that have changed. Lists refetch only their rows and keep the scroll position. Other screens
 * reload once they are in front. Until then, only the buttons of the record are blocked.
 */
export const recordChanged = (...ids: RowId[]): void => {
  if (ids.length) viewers.forEach(viewer => viewer.onChanged?.(ids));
};

/** Reports that a record no longer exists. Lists remove its row. */
export const recordGone = (id: RowId): void => viewers.forEach(viewer => viewer.onGone?.(id));

/** Reports a new record in the list of this endpoint, as in `recordAdded(api.project.list)`. */
export const recordAdded = (endpoint: AnyCall): void => viewers.forEach(viewer => viewer.onAdded?.(endpoint));

/** Reports that a new record was sent without a response: it may have been added to any list. */
export const recordMayBeAdded = (): void => viewers.forEach(viewer => viewer.onAdded?.());

/** Refetches the record in front, as it may have changed on the server. It stays visible meanwhile. */
export const refetchDetails = (): void => viewers.forEach(viewer => viewer.refetchRecord?.());

/** Refetches the record in front after the user has returned to the app, unless it is still loading. */
export const refetchAfterReturn = (): void => viewers.forEach(viewer => viewer.onReturn?.());

/** Refetches whatever is in front, including lists, after a notification about it. Lists keep their scroll position. */
export const refetchInFront = (): void => {
  refetchDetails();
  viewers.forEach(viewer => viewer.refetchList?.());
};
