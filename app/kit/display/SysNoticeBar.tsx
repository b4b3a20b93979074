import { observer } from 'mobx-react-lite';
import type { StyleProp, ViewStyle } from 'react-native';
import { userStore } from '@/stores/userStore';
import { WarningBar } from './WarningBar';

export const SysNoticeBar = observer(function SysNoticeBar({ style }: { style?: StyleProp<ViewStyle> }) {
  const { sysNoticeDesc: notice } = userStore;
  return notice ? (
    <WarningBar mild style={style}>
      {notice}
    </WarningBar>
  ) : null;
});
