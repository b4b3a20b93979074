import { userStore } from './userStore';

type Absent = false | null | undefined | '';

/** The entries that are there and that the user may use; one without a code is everybody's. */
export const permitted = <Entry extends { code?: string }>(entries: readonly (Entry | Absent)[]): Entry[] =>
  entries.filter((entry): entry is Entry => !!entry && (!entry.code || userStore.checkAuthority(entry.code)));
