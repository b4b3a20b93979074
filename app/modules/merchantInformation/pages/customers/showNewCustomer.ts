import { api } from '@/api/api';
import { showSaved } from '@/kit/screen/showSaved';
import { isAccessible } from '@/modules/component/staff/isAccessible';
import { userStore } from '@/stores/userStore';

/** Replaces the form with the new customer's details, or just closes it if the user can't see their BD's region. */
export async function showNewCustomer(id: string | undefined, salesBdId?: string): Promise<void> {
  const isOwn = salesBdId === String(userStore.userInfo.id);
  if (!id || isOwn || (await isAccessible(api.customer.detailsNew({ id }))))
    showSaved('CustomerDetails', { id });
  else $goBack();
}
