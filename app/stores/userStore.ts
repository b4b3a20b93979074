import { action, computed, makeObservable, observable, observableRef, runInAction } from 'mobx';
import { api } from '@/api/api';
import { toList } from '@/api/normalizeReply';
import { pictureCache } from '@/platform/pictureCache';
import { PushUtil } from '@/services/messages/PushUtil';
import { StorageUtil } from '@/services/phone/StorageUtil';
import { Authority } from './Authority';
import { BaseStoreClass } from './BaseStoreClass';
import { messageStore } from './messageStore';

declare module '@/api/Calls' {
  interface Calls {
    /** Sends a code to the phone of a customer's contact, who confirms the entry of devices with it. */
    'user.sendSmsCaptchaOnlyThird': (form: {
      mobile: string;
      smsType: 'ENTER_CONFIRM';
      webType: 'CRM_APP';
    }) => void;
    'user.loginByCode': (form: {
      mobile: string;
      captcha: string;
      webType?: string;
      log?: object;
    }) => TokenRecord;
    'user.logout': () => void;
    'user.getUserInfo': () => UserInfo | undefined;
    /** The permission codes of the user. */
    'user.getAuthorityList': (query?: { webType: 'CRM_APP' }) => string[];
    /** The system only accepts device entries from this day on. */
    'user.getEnterLimitDate': () => string;
    'common.getNoticeBoardList': (query: { webType: 'CRM_APP' }) => { content?: string }[];
  }
}

export interface TokenRecord {
  access_token: string;
  token_type: string;
  refresh_token: string;
  /** Lifetime of the access token in seconds. */
  expires_in: number;
}

export interface RoleItem {
  code: string;
  name: string;
}

export interface UserInfo {
  id: number | string;
  realName: string;
  mobile: string;
  roleList: RoleItem[];
}

export const LOGIN_KEYS: [string, ...string[]] = [
  'app_token',
  'g_server_token_type',
  'g_server_refresh_token',
  'g_server_token_expires_time',
  'g_server_user_info',
  'g_server_user_photo_path',
];

/** The push service wants a number with each request about an alias. The last digits of the mobile number will do. */
const pushSequence = ({ mobile = '' }: Partial<UserInfo>) => parseInt(String(mobile).slice(7), 10);

/** The signed-in user and their permissions. Only the login and the user record are stored on the phone. */
class UserStore extends BaseStoreClass {
  readonly Authority = Authority;

  AuthorityList: string[] = [];
  token = '';
  authorization = '';
  userInfo: Partial<UserInfo> = {};
  userRoleList: RoleItem[] = [];
  currentPage = '';
  hasReadAndAuthorize = false;
  modalOnShowing = false;
  sysNoticeDesc = '';
  enterLimitDate = '';
  /** True once the server has accepted the login. */
  isConfirmToken = false;

  private aliasTimer?: ReturnType<typeof setTimeout>;

  constructor() {
    super();
    makeObservable(this, {
      AuthorityList: observableRef,
      token: observable,
      authorization: observable,
      userInfo: observableRef,
      userRoleList: observableRef,
      currentPage: observable,
      hasReadAndAuthorize: observable,
      modalOnShowing: observable,
      sysNoticeDesc: observable,
      enterLimitDate: observable,
      isConfirmToken: observable,
      isLogin: computed,
      isSalesBdRole: computed,
      setCurrentPage: action,
      setToken: action,
      setAuthorization: action,
      setHasReadAndAuthorize: action,
      setModalOnShowing: action,
      setIsConfirmToken: action,
      setUserInfo: action,
      userLogin: action,
      clear: action,
    });
  }

  get isLogin(): boolean {
    return this.token !== '';
  }

  get isSalesBdRole(): boolean {
    return this.userRoleList.some(role => role.code === 'SALES_BD');
  }

  async getAuthorityList(): Promise<void> {
    const isSameLogin = this.watchLogin();
    const codes = await api.user.getAuthorityList({ webType: 'CRM_APP' });
    if (isSameLogin()) runInAction(() => (this.AuthorityList = toList(codes)));
  }

  checkAuthority(code: string | undefined): boolean {
    return code !== undefined && this.AuthorityList.includes(code);
  }

  isAuthorityListSynced(): boolean {
    return this.AuthorityList.length > 0;
  }

  /**
   * Before a response arrives, another user may have signed in. The returned function says whether the login is still
   * the same one.
   */
  watchLogin(): () => boolean {
    const { authorization } = this;
    return () => authorization === this.authorization;
  }

  /** The signed-in user as a picker's option, or null if they don't have this role. */
  checkRole(code = 'MERCHANTS_BD') {
    if (!this.userRoleList.some(role => role.code === code)) return null;
    const { realName, id, mobile } = this.userInfo;
    return { label: realName, value: id, mobile };
  }

  /** Restores the stored login. */
  protected override async init(): Promise<void> {
    const token = await StorageUtil.getItem<string>('app_token');
    const type = await StorageUtil.getItem<string>('g_server_token_type');
    await this.getUserInfoByLocal();
    // A former installation may have left only one of them.
    if (token && type) {
      this.setToken(token);
      this.setAuthorization(`${type} ${token}`);
    }
  }

  setCurrentPage(name: string): void {
    this.currentPage = name;
  }

  setToken(text: string): void {
    this.token = text;
  }

  setAuthorization(text: string): void {
    this.authorization = text;
  }

  setHasReadAndAuthorize(flag: boolean): void {
    this.hasReadAndAuthorize = flag;
  }

  setModalOnShowing(flag: boolean): void {
    this.modalOnShowing = flag;
  }

  setIsConfirmToken(flag: boolean): void {
    this.isConfirmToken = flag;
  }

  /** Stores a new login, which the next request already uses. Resolves when the permission codes are loaded. */
  async userLogin(record: TokenRecord): Promise<void> {
    const { access_token, token_type, refresh_token, expires_in } = record;
    StorageUtil.setItem('app_token', access_token);
    StorageUtil.setItem('g_server_token_type', token_type);
    StorageUtil.setItem('g_server_refresh_token', refresh_token);
    StorageUtil.setItem('g_server_token_expires_time', Date.now() + expires_in * 1000 * 0.2);
    this.setToken(access_token);
    this.setAuthorization(`${token_type} ${access_token}`);
    await this.getAuthorityList();
  }

  async userLogout(): Promise<void> {
    await api.user.logout().catch((error: Error) => $error('[Logout]', error.message));
    this.clear();
  }

  /** Removes the login and everything that belongs to its user. The consent given before signing in stays. */
  clear(): void {
    clearTimeout(this.aliasTimer);
    PushUtil.deleteAlias(pushSequence(this.userInfo));
    messageStore.clear();
    pictureCache.clear().catch((error: Error) => $warn('[Logout]', error.message));
    // Another tab of the browser may have stored a newer login, which has to stay.
    StorageUtil.removeOwn(LOGIN_KEYS, this.token);
    this.token = '';
    this.authorization = '';
    this.userInfo = {};
    this.userRoleList = [];
    this.AuthorityList = [];
    this.isConfirmToken = false;
  }

  setUserInfo(user: UserInfo): void {
    this.userInfo = user;
    this.userRoleList = toList(user.roleList);
    StorageUtil.setItem('g_server_user_info', user);
    clearTimeout(this.aliasTimer);
    this.aliasTimer = setTimeout(() => PushUtil.setAlias(pushSequence(user), String(user.id)), 3000);
  }

  async getUserInfo(): Promise<UserInfo | undefined> {
    const isSameLogin = this.watchLogin();
    const user = await api.user.getUserInfo();
    if (user && isSameLogin()) this.setUserInfo(user);
    return user;
  }

  async getUserInfoByLocal(): Promise<void> {
    const user = await StorageUtil.getItem<UserInfo>('g_server_user_info');
    runInAction(() => (this.userInfo = user ?? {}));
    $debug('获取本地用户信息成功');
  }

  /** The notice and the date below are optional: if they can't be loaded, the former values stay. */
  async getSysNotice(): Promise<void> {
    await api.common.getNoticeBoardList({ webType: 'CRM_APP' }).then(
      records => runInAction(() => (this.sysNoticeDesc = records?.[0]?.content ?? '')),
      () => undefined,
    );
  }

  async getEnterLimitDate(): Promise<void> {
    await api.user.getEnterLimitDate({}).then(
      date => runInAction(() => (this.enterLimitDate = date ?? '')),
      () => undefined,
    );
  }
}

export const userStore = new UserStore();
