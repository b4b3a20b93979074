import { isLoginLost, isRefusal, mayHaveArrived } from '@/api/ApiError';
import { loginOfRequests } from '@/api/loginOfRequests';
import { messageOf } from '@/api/messageOf';
import type { Sent, SentId } from '@/api/sentIds';

/** The records that were to be changed when no answer came, with the login of whoever tried. */
const unanswered = new Map<SentId, string>();

/** "该信息已由陈志远审核" leaves nothing open. */
const saysWho = (refusal: string) => refusal.includes('已由');

/** What tasks have sent without an answer. It may have taken effect, until the server agrees to another task for it. */
export const lostAnswers = {
  settle: ({ changed }: Sent): void => changed.forEach(id => void unanswered.delete(id)),

  /** Takes note of why a task failed. True: the server refuses it, maybe as a former one has done the same. */
  mayExplain: (failure: unknown, { ids, changed }: Sent): boolean => {
    const login = loginOfRequests.authorization();
    if (mayHaveArrived(failure)) {
      changed.forEach(id => unanswered.set(id, login));
      return false;
    }
    const records = [...(changed.size > 0 ? changed : ids)];
    // Some changes are refused by a reply that agrees.
    const isRefused = isRefusal(failure) || (changed.size > 0 && !isLoginLost(failure));
    return (
      isRefused &&
      !saysWho(messageOf(failure)) &&
      records.length > 0 &&
      records.every(id => unanswered.get(id) === login)
    );
  },
};
