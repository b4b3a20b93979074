import { api } from '@/api/api';
import { isLoginLost, isRefusal } from '@/api/ApiError';
import { type LostLogin, requestAuth } from '@/api/requestAuth';
import { messageOf } from '@/api/messageOf';
import { type TokenRecord, userStore } from '@/stores/userStore';
import { startOutsideServices } from '../reporting/outsideServices';
import { StorageUtil } from '../phone/StorageUtil';

/** The road between signed out and signed in. Screens only draw it. */

const LOST_TEXT = { expired: '登陆失效，请重新登录！', elsewhere: '您的账号已在其他地方登录。' };
/** Long enough for the screens behind the login to be gone before their user is. */
const CLEAR_DELAY = 650;

/** The request that found the login refused may have led there already. */
function openLogin(): void {
  if (userStore.currentPage !== 'Login') $reset('Login');
}

/** The login that the server refused last. */
let refusedLogin = '';

/**
 * Opens the home tabs for the user whose login is in place; false when the server knows no such user. Codes and user are
 * on their way at once, but the codes decide first, and nobody should see tabs that vanish again.
 */
async function openHome(codes: Promise<unknown>): Promise<boolean> {
  const isSameLogin = userStore.watchLogin();
  const reply = api.user.getUserInfo();
  reply.catch(() => undefined);
  await codes;
  const user = isSameLogin() && (await reply);
  // The road goes on for whoever has signed in meanwhile.
  if (!isSameLogin()) return true;
  if (!user || userStore.authorization === refusedLogin) return false;
  userStore.setUserInfo(user);
  userStore.setIsConfirmToken(true);
  $reset('Tab');
  if (userStore.hasReadAndAuthorize) startOutsideServices();
  return true;
}

/** Signs in with a fresh login. The screen stays when the user record can't be had. */
export async function startSession(login: TokenRecord): Promise<void> {
  // The server may hand out the same one again.
  refusedLogin = '';
  const codes = userStore.userLogin(login).catch((error: Error) => $error('[Session]', error.message));
  $showLoading();
  await openHome(codes).catch(error => $toast(messageOf(error)));
  $hideLoading();
}

/** True when somebody has signed in on this phone. Brings back their consent as well. */
async function hasStoredLogin(): Promise<boolean> {
  await new Promise<void>(resolve => userStore.ready(resolve));
  userStore.setHasReadAndAuthorize((await StorageUtil.getItem<boolean>('hasReadAndAuthorize')) ?? false);
  const keys = ['g_server_refresh_token', 'app_token', 'g_server_token_type'];
  const [refresh, token, type] = await Promise.all(keys.map(key => StorageUtil.getItem<string>(key)));
  return Boolean(refresh || (token && type));
}

/** The way home with the stored login; false when the server says no to it. */
async function openStoredSession(): Promise<boolean> {
  $showLoading();
  try {
    return await openHome(userStore.getAuthorityList());
  } catch (error) {
    if (isRefusal(error)) $toast(error.message);
    else if (!isLoginLost(error)) throw error;
    return false;
  } finally {
    $hideLoading();
  }
}

/**
 * When the app starts: on to the home tabs with a stored login, else to the login screen. Rejects when the server can't
 * be asked: the login may still be good.
 */
export async function resumeSession(): Promise<void> {
  const stored = await hasStoredLogin().catch(error => $error('[Session]', error));
  if (!stored || !(await openStoredSession())) openLogin();
}

/** Signs out. */
export async function endSession(): Promise<void> {
  await userStore.userLogout();
  openLogin();
}

/** The server refused a login. Many requests may say so, and late ones of a former login: it counts once. */
function handleLostLogin({ authorization, elsewhere, desc }: LostLogin): void {
  if (!authorization || authorization === refusedLogin || authorization !== userStore.authorization) return;
  refusedLogin = authorization;
  openLogin();
  $toast(desc || LOST_TEXT[elsewhere ? 'elsewhere' : 'expired'], {
    duration: elsewhere ? 'long' : 'short',
    blocksOthers: true,
  });
  setTimeout(() => {
    if (refusedLogin === authorization && userStore.authorization === authorization) userStore.clear();
  }, CLEAR_DELAY);
}

export function connectSession(): void {
  requestAuth.authorization = () => userStore.authorization;
  requestAuth.onLoginLost = handleLostLogin;
}
