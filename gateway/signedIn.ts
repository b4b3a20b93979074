import { connectSession } from '@/services/start/session';
import { userStore } from '@/stores/userStore';
import { type Connection, connectGateway } from './connectGateway';
import { findUser } from './areas/people/users';

/** For tests: starts a new gateway, and signs in the user with that mobile number. */
export async function signedIn(mobile = '13800000001'): Promise<Connection> {
  const gateway = connectGateway();
  connectSession();
  await userStore.userLogin(gateway.model.logins.open(findUser({ mobile })));
  await userStore.getUserInfo();
  return gateway;
}
