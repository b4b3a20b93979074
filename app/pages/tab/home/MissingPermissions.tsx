import { observer } from 'mobx-react-lite';
import { LoadState } from '@/kit/screen/LoadState';
import { useRequest } from '@/kit/screen/useRequest';
import { userStore } from '@/stores/userStore';
import { Placeholder } from '@/VyComponent/base/list/Placeholder';

async function loadRights(): Promise<string[]> {
  await userStore.getAuthorityList();
  return userStore.AuthorityList;
}

/** Loads the permission codes if that failed during sign-in, because no entries show without them. */
export const MissingPermissions = observer(function MissingPermissions() {
  return !userStore.isAuthorityListSynced() && <Loading />;
});

function Loading() {
  const request = useRequest(loadRights, { refreshOnWindowFocus: true });
  return request.data ? (
    <Placeholder icon="empty" text="暂无权限访问本页面" />
  ) : (
    <LoadState request={request} />
  );
}
