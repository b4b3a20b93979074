import { isLoginLost, isRefusal, mayHaveArrived } from '@/api/ApiError';
import { requestAuth } from '@/api/requestAuth';
import { messageOf } from '@/api/messageOf';
import type { Sent, SentId } from '@/api/sentIds';

interface Attempt {
  /** The login that made the attempt. */
  login: string;
  addresses: ReadonlySet<string>;
}

/** The records whose change got no response. */
const unanswered = new Map<SentId, Attempt>();

/** A refusal such as "该信息已由陈志远审核" says who was faster, so it needs no further explanation. */
const namesOtherUser = (refusal: string) => refusal.includes('已由');

/**
 * Changes that got no response. Each may have taken effect, so it is remembered until the server accepts another change
 * of the same record.
 */
export const lostResponses = {
  clear: ({ changed }: Sent): void => changed.forEach((_, id) => void unanswered.delete(id)),

  /**
   * Remembers a change that got no response. Returns true if the server refuses a change, maybe because an earlier
   * attempt without a response has already made it.
   */
  trackFailure: (failure: unknown, { ids, changed }: Sent): boolean => {
    const login = requestAuth.authorization();
    if (mayHaveArrived(failure)) {
      changed.forEach((addresses, id) => unanswered.set(id, { login, addresses }));
      return false;
    }
    /** Whether the same user repeats the same change. Any other change is refused for reasons of its own. */
    const isRetry = (id: SentId) => {
      const former = unanswered.get(id);
      return (
        former?.login === login &&
        [...(changed.get(id) ?? [])].every(address => former.addresses.has(address))
      );
    };
    const records = [...(changed.size > 0 ? changed.keys() : ids)];
    // Some endpoints refuse a change in a response that reports success.
    const isRefused = isRefusal(failure) || (changed.size > 0 && !isLoginLost(failure));
    return isRefused && !namesOtherUser(messageOf(failure)) && records.length > 0 && records.every(isRetry);
  },
};
