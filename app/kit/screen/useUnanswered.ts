import { useRoute } from '@react-navigation/native';
import { isPrimitive, partition, pickBy } from 'es-toolkit';
import { useRef } from 'react';
import { userStore } from '@/stores/userStore';

/** What a form was opened for: its user, its screen, and the ids in the parameters, such as that of the order. */
type Purpose = Record<string, unknown>;

/** Requests for new records that got no response. */
let newRecords: { purpose: Purpose; request: unknown }[] = [];

/**
 * Whether two forms may be about the same record. Only different ids rule that out: a form may also be opened from
 * another place, which passes fewer of them. Other parameters may have been chosen differently the second time.
 */
const mayBeSame = (one: Purpose, other: Purpose) =>
  Object.entries(one).every(([name, value]) => !(name in other) || other[name] === value);

/**
 * Keeps the requests that got no response. Any of them may have been saved. Those for new records outlast the form, as
 * users may leave it and start again.
 */
export function useUnanswered<Sent>(isNew: boolean): { current: Sent[] } {
  const { name, params = {} } = useRoute();
  const ofForm = useRef<Sent[]>([]);
  if (!isNew) return ofForm;
  const ids = pickBy(params as Purpose, (id, key) => /(^i|I)d$/.test(key) && !!id && isPrimitive(id));
  const purpose = { ...ids, user: userStore.userInfo.id, screen: name };
  const split = () => partition(newRecords, former => mayBeSame(former.purpose, purpose));
  return {
    get current() {
      return split()[0].map(({ request }) => request as Sent);
    },
    set current(requests) {
      newRecords = [...split()[1], ...requests.map(request => ({ purpose, request }))];
    },
  };
}
