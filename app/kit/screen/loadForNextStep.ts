import { messageOf } from '@/api/messageOf';
import { latest } from '@/services/latest';
import { loadingState } from '@/services/notices/loading';
import { watchPlace } from '@/VyComponent/base/watchPlace';

/** Milliseconds until the loading indicator appears. */
const SLOW = 400;

const startRequest = latest();

/**
 * Loads what a press needs before it can open the next screen:
 *
 *   const customer = await loadForNextStep(() => api.customer.detailsNew({ id }));
 *   if (customer) $navigate('CustomerContractForm', { nature: customer.nature, customerId: id });
 *
 * The screen stays usable meanwhile. Returns undefined if the user has gone elsewhere by then or has started something
 * else, and after a failure, which it reports.
 */
export async function loadForNextStep<Found>(load: () => Promise<Found>): Promise<Found | undefined> {
  const isNewest = startRequest();
  let isWanted = true;
  let isSamePlace = () => true;
  const isStillWanted = () => (isWanted &&= isNewest() && isSamePlace());
  // Waits until the menu from which this was chosen has closed.
  setTimeout(() => (isSamePlace = watchPlace()));
  const timer = setInterval(() => {
    if (isNewest()) loadingState.setFetching(isStillWanted());
  }, SLOW);

  try {
    const found = await load();
    // The server reported success, but sent no data.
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
