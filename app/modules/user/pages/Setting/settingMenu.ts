import { env } from '@/config/env';
import type { MenuEntry } from '@/kit/display/MenuCard';
import { device } from '@/platform/device';
import { isDevelopment } from '@/platform/isDevelopment';
import { codePushStore } from '@/stores/codePushStore';
import { openAgreement } from '../../agreements';

/** The rows of the settings; `patch` is the label of the installed hot update. */
export const settingMenu = (patch = ''): MenuEntry[] => [
  { title: '隐私政策', onPress: () => openAgreement('privacy') },
  { title: '注册协议', onPress: () => openAgreement('protocol') },
  { title: '当前环境', value: env.toUpperCase() },
  {
    title: '应用版本',
    value: `澜栖运营端v${device.appVersion}`,
    onLongPress: isDevelopment ? () => $navigate('TestPage') : undefined,
  },
  {
    title: '补丁版本',
    value: `${device.system}-${patch || '未安装补丁'}`,
    onPress: () => void codePushStore.syncImmediate(true),
  },
];
