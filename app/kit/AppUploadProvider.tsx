import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { upgrade } from '@/services/start/upgrade';
import { ConfirmModal } from '@/VyComponent/base/ConfirmModal';

/** Shows the upgrade dialog above the app. `showUpgradeDialog` opens it. */
export function AppUploadProvider({ children }: { children: ReactNode }) {
  return (
    <>
      {children}
      <UpgradeDialog />
    </>
  );
}

const UpgradeDialog = observer(function UpgradeDialog() {
  const { options, visible, isForced } = upgrade;
  return (
    options && (
      <ConfirmModal
        visible={visible}
        isPersistent
        title="升级提示"
        content={`检测到新版本，${isForced ? '更新后可用' : '是否更新'}`}
        confirmText="更新"
        noCancel={isForced}
        onConfirm={upgrade.accept}
        onCancel={upgrade.decline}
      />
    )
  );
});
