import { api } from '@/api/api';
import { showSaved } from '@/kit/screen/showSaved';
import { isAccessible } from '@/modules/component/staff/isAccessible';
import { userStore } from '@/stores/userStore';

/** Puts a new customer in the place of their form, which only closes when they went to a BD of another region. */
export async function showNewCustomer(id: string | undefined, salesBdId?: string): Promise<void> {
  const isOwn = salesBdId === String(userStore.userInfo.id);
  if (!id || isOwn || (await isAccessible(api.customer.detailsNew({ id }))))
    showSaved('CustomerDetails', { id });
  else $goBack();
}
