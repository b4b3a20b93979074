import { omit } from 'es-toolkit';
import type { EdgeInsets } from 'react-native-safe-area-context';
import { H5_ROUTE_BASENAME, SOURCE_TYPE } from '@/config/env';
import { userStore } from '@/stores/userStore';

/** The local storage that pages in an `H5WebContainer` get. The refresh token is never part of it. */
export function containerSeed({ top, bottom }: Pick<EdgeInsets, 'top' | 'bottom'>): Record<string, string> {
  const { token, userInfo, AuthorityList } = userStore;
  const { id = '', realName = '' } = userInfo;
  return {
    STORE_KEY_ACCESS_TOKEN: JSON.stringify({ value: token || undefined }),
    sourceId: String(id),
    sourceType: SOURCE_TYPE,
    userId: String(id),
    userName: realName,
    AuthorityList: JSON.stringify(AuthorityList),
    safeAreaInsetsTop: String(top),
    safeAreaInsetsBottom: String(bottom),
    routeBasename: H5_ROUTE_BASENAME,
  };
}

/** The same for pages in a `BusinessWebView`, which send a request to get the user's data. */
export const bridgeSeed = (insets: Pick<EdgeInsets, 'top' | 'bottom'>) =>
  omit(containerSeed(insets), ['sourceId', 'userId', 'userName']);
