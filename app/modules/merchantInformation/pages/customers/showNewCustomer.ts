import { showSaved } from '@/modules/component/screen/showSaved';
import { userStore } from '@/stores/userStore';
import { isSeen } from './isSeen';

/** Puts a new customer in the place of their form, which only closes when they went to a BD of another region. */
export async function showNewCustomer(id: string | undefined, salesBdId?: string): Promise<void> {
  const isOwn = salesBdId === String(userStore.userInfo.id);
  if (!id || isOwn || (await isSeen(id))) showSaved('CustomerDetails', { id });
  else $goBack();
}
