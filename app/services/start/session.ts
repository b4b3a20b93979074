import { api } from '@/api/api';
import { isLoginLost, isRefusal } from '@/api/ApiError';
import { type LostLogin, requestAuth } from '@/api/requestAuth';
import { messageOf } from '@/api/messageOf';
import { type TokenRecord, userStore } from '@/stores/userStore';
import { startOutsideServices } from '../reporting/outsideServices';
import { StorageUtil } from '../phone/StorageUtil';

/** Signing in and out. The login screen itself is in modules/user. */

const LOST_TEXT = { expired: '登陆失效，请重新登录！', elsewhere: '您的账号已在其他地方登录。' };
/** Milliseconds until the user's data is cleared. The screens that show it are closed by then. */
const CLEAR_DELAY = 650;

/** Opens the login screen, unless a request whose login was refused has already done so. */
function openLogin(): void {
  if (userStore.currentPage !== 'Login') $reset('Login');
}

/** The last login that the server has refused. */
let refusedLogin = '';

/**
 * Opens the home tabs for the current login. Returns false if the server doesn't know its user. The user is requested
 * while the permissions (`codes`) still load. The tabs wait for both, so that they never open just to close again.
 */
async function openHome(codes: Promise<unknown>): Promise<boolean> {
  const isSameLogin = userStore.watchLogin();
  const reply = api.user.getUserInfo();
  reply.catch(() => undefined);
  await codes;
  const user = isSameLogin() && (await reply);
  // Another user has signed in meanwhile, whose own sign-in opens the next screen.
  if (!isSameLogin()) return true;
  if (!user || userStore.authorization === refusedLogin) return false;
  userStore.setUserInfo(user);
  userStore.setIsConfirmToken(true);
  $reset('Tab');
  if (userStore.hasReadAndAuthorize) startOutsideServices();
  return true;
}

/** Signs in with a new login. If the user's data can't be loaded, the login screen stays open. */
export async function startSession(login: TokenRecord): Promise<void> {
  // The server may return a login again that it refused before.
  refusedLogin = '';
  const codes = userStore.userLogin(login).catch((error: Error) => $error('[Session]', error.message));
  $showLoading();
  await openHome(codes).catch(error => $toast(messageOf(error)));
  $hideLoading();
}

/** Whether a login is stored on this phone. Also restores the user's consent. */
async function hasStoredLogin(): Promise<boolean> {
  await new Promise<void>(resolve => userStore.ready(resolve));
  userStore.setHasReadAndAuthorize((await StorageUtil.getItem<boolean>('hasReadAndAuthorize')) ?? false);
  const keys = ['g_server_refresh_token', 'app_token', 'g_server_token_type'];
  const [refresh, token, type] = await Promise.all(keys.map(key => StorageUtil.getItem<string>(key)));
  return Boolean(refresh || (token && type));
}

/** Opens the home tabs with the stored login. Returns false if the server refuses it. */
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
 * Called when the app starts: opens the home tabs if a login is stored, otherwise the login screen. Rejects if the
 * server can't be reached, as the login may still be valid.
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

/** Called for every request whose login was refused. Only the first one counts, and only for the current login. */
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
