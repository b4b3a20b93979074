import { omit } from 'es-toolkit';
import type { EdgeInsets } from 'react-native-safe-area-context';
import { H5_ROUTE_BASENAME, SOURCE_TYPE } from '@/config/env';
import { userStore } from '@/stores/userStore';

/** What the merchants' pages find in their local storage. The refresh token is no page's business. */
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

/** Other pages ask for the user's data. */
export const bridgeSeed = (insets: Pick<EdgeInsets, 'top' | 'bottom'>) =>
  omit(containerSeed(insets), ['sourceId', 'userId', 'userName']);
