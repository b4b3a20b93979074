import { isLoginLost, isRefusal, mayHaveArrived } from '@/api/ApiError';
import { requestAuth } from '@/api/requestAuth';
import { messageOf } from '@/api/messageOf';
import type { Sent, SentId } from '@/api/sentIds';

interface Attempt {
  /** Of whoever tried. */
  login: string;
  addresses: ReadonlySet<string>;
}

/** The records that were to be changed when no answer came. */
const unanswered = new Map<SentId, Attempt>();

/** "该信息已由陈志远审核" leaves nothing open. */
const namesOtherUser = (refusal: string) => refusal.includes('已由');

/** What tasks have sent without an answer. It may have taken effect, until the server agrees to another task for it. */
export const lostAnswers = {
  clear: ({ changed }: Sent): void => changed.forEach((_, id) => void unanswered.delete(id)),

  /** Takes note of why a task failed. True: the server refuses it, maybe as a former one has done the same. */
  trackFailure: (failure: unknown, { ids, changed }: Sent): boolean => {
    const login = requestAuth.authorization();
    if (mayHaveArrived(failure)) {
      changed.forEach((addresses, id) => unanswered.set(id, { login, addresses }));
      return false;
    }
    /** Another change of the same record is refused for reasons of its own. */
    const isRetry = (id: SentId) => {
      const former = unanswered.get(id);
      return (
        former?.login === login &&
        [...(changed.get(id) ?? [])].every(address => former.addresses.has(address))
      );
    };
    const records = [...(changed.size > 0 ? changed.keys() : ids)];
    // Some changes are refused by a reply that agrees.
    const isRefused = isRefusal(failure) || (changed.size > 0 && !isLoginLost(failure));
    return isRefused && !namesOtherUser(messageOf(failure)) && records.length > 0 && records.every(isRetry);
  },
};
