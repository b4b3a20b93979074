import { userStore } from './userStore';

type Absent = false | null | undefined | '';

/** Keeps the entries that the user has permission for, or that need none (no `code`). Empty ones are dropped. */
export const permitted = <Entry extends { code?: string }>(entries: readonly (Entry | Absent)[]): Entry[] =>
  entries.filter((entry): entry is Entry => !!entry && (!entry.code || userStore.checkAuthority(entry.code)));
