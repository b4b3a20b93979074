import { messageOf } from '@/api/messageOf';
import { latest } from '@/services/latest';
import { loadingState } from '@/services/notices/loading';
import { remainsHere } from '@/VyComponent/base/watchPlace';

/** From then on the user sees that something is on its way. */
const SLOW = 400;

const begin = latest();

/**
 * For a press that has to read something before it leads on:
 *
 *   const customer = await lookUp(() => api.customer.detailsNew({ id }));
 *   if (customer) $navigate('CustomerContractForm', { nature: customer.nature, customerId: id });
 *
 * Nothing is covered meanwhile. There is no answer for whoever has gone elsewhere by then, or has pressed something else
 * that leads on; a failure is told, and has none either.
 */
export async function lookUp<Found>(read: () => Promise<Found>): Promise<Found | undefined> {
  const isNewest = begin();
  let isWanted = true;
  let isHere = () => true;
  const check = () => (isWanted &&= isNewest() && isHere());
  // A menu that it was chosen from is closed by then.
  setTimeout(() => (isHere = remainsHere()));
  const watch = setInterval(() => {
    if (isNewest()) loadingState.setReading(check());
  }, SLOW);

  try {
    const found = await read();
    // The server agreed, and sent nothing.
    if (found === undefined) throw new Error('加载失败');
    return check() ? found : undefined;
  } catch (failure) {
    if (check()) $toast(messageOf(failure));
    return undefined;
  } finally {
    clearInterval(watch);
    if (isNewest()) loadingState.setReading(false);
  }
}
