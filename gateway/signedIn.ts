import { connectSession } from '@/services/start/session';
import { userStore } from '@/stores/userStore';
import { type Connection, connectGateway } from './connectGateway';
import { findUser } from './areas/people/users';

/** For tests of what comes after the login: a fresh gateway, with the owner of that number signed in. */
export async function signedIn(mobile = '13800000001'): Promise<Connection> {
  const gateway = connectGateway();
  connectSession();
  await userStore.userLogin(gateway.model.logins.open(findUser({ mobile })));
  await userStore.getUserInfo();
  return gateway;
}
