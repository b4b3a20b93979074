import { area } from '../../Area';
import { time } from '../../model/clock';
import type { Model } from '../../model/createModel';

const publish = (upgradeWayEnum: 'INQUIRY' | 'FORCE') => (model: Model) => {
  const [major] = model.appVersion.versionNumber.split('.');
  Object.assign(model.appVersion, {
    versionNumber: `${Number(major) + 1}.0.0`,
    upgradeWayEnum,
    upgradeTime: time(),
  });
};

export const appVersion = area({
  title: '版本',
  handlers: {
    'common.getVersion': ({ model }) => ({ ...model.appVersion, serverTime: time() }),
  },
  outside: [
    { label: '发布新版本（可选升级）', run: publish('INQUIRY') },
    { label: '发布新版本（强制升级）', run: publish('FORCE') },
    // Undoes a forced upgrade, which would lock out everybody, as there is no newer app to install.
    { label: '撤回新版本（刷新应用后可用）', run: model => void (model.appVersion.versionNumber = '1.0.0') },
  ],
});
