import { messageOf } from '@/api/messageOf';
import { latest } from '@/services/latest';
import { loadingState } from '@/services/notices/loading';
import { watchPlace } from '@/VyComponent/base/watchPlace';

/** From then on the user sees that something is on its way. */
const SLOW = 400;

const startRequest = latest();

/**
 * For a press that has to read something before it leads on:
 *
 *   const customer = await lookUp(() => api.customer.detailsNew({ id }));
 *   if (customer) $navigate('CustomerContractForm', { nature: customer.nature, customerId: id });
 *
 * Nothing is covered meanwhile. There is no answer for whoever has gone elsewhere by then, or has pressed something else
 * that leads on; a failure is told, and has none either.
 */
export async function lookUp<Found>(load: () => Promise<Found>): Promise<Found | undefined> {
  const isNewest = startRequest();
  let isWanted = true;
  let isSamePlace = () => true;
  const isStillWanted = () => (isWanted &&= isNewest() && isSamePlace());
  // A menu that it was chosen from is closed by then.
  setTimeout(() => (isSamePlace = watchPlace()));
  const timer = setInterval(() => {
    if (isNewest()) loadingState.setFetching(isStillWanted());
  }, SLOW);

  try {
    const found = await load();
    // The server agreed, and sent nothing.
    if (found === undefined) throw new Error('加载失败');
    return isStillWanted() ? found : undefined;
  } catch (failure) {
    if (isStillWanted()) $toast(messageOf(failure));
    return undefined;
  } finally {
    clearInterval(timer);
    if (isNewest()) loadingState.setFetching(false);
  }
}
