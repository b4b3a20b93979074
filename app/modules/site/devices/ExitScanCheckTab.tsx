import { api } from '@/api/api';
import type { QrScanResult } from '@/modules/component/device/deviceLabel';
import { recordChanged } from '@/kit/screen/recordChanges';
import { runTask } from '@/kit/screen/runTask';
import { useDeviceEvent } from '@/kit/screen/useDeviceEvent';
import { EventIds } from '@/services/reporting/EventIds';
import { Omega } from '@/services/reporting/Omega';
import { Authority } from '@/stores/Authority';
import { permitted } from '@/stores/permitted';
import type { ExitScanVerifyRequest } from '../records/LabelCheck';
import type { SiteDevice } from '../records/SiteDevice';
import { ChoosableDevices } from './ChoosableDevices';
import { exitActions } from './exitActions';
import { countDevices, devicesIn, type ExitOfDevices, useExitDevices } from './exitDevices';
import { labelNotice } from './labelNotice';
import { explainLabel } from './explainLabel';
import { ADD, exitProblem } from './labelProblem';
import { LISTED_DEVICE, needsCheck } from './listedDevice';
import { ModelCard } from './ModelCard';
import { scannedDevice } from './scannedDevice';

const STATUS = 'WAITING_QUIT';

/** How analytics and the web pages identify a scan on the site at an exit. */
const ON_SITE = 5;

const { exitConfirmLaunch, exitAppylCheck } = Authority.exitApply;

/** Checks the devices of an exit by their labels. Others on rent under the same order can be added by scanning, too. */
function useExitCheck(apply: ExitOfDevices) {
  const { exitApplyId } = apply;
  const backToList = () => $navigate('ExitDeviceList', apply);

  const check = async (label: QrScanResult) => {
    void Omega.onEvent(EventIds.Exit.serv_back_check_ck, { enterType: ON_SITE });
    const par: ExitScanVerifyRequest = { ...scannedDevice(label), exitApplyId };
    const verifyData = await api.exit.exitScanVerify(par);
    const problem = exitProblem(par, verifyData);
    if (problem) return explainLabel(problem, { enterType: ON_SITE, tabStatus: STATUS, verifyData, par });
    $toast('核对通过');
    recordChanged(exitApplyId);
    backToList();
  };

  useDeviceEvent('H5_QR_CODE_LANDING', ({ tabStatus, button, par }) => {
    if (tabStatus !== STATUS || button !== ADD) return;
    void runTask(async () => {
      await api.exit.exitScanAdd(par as ExitScanVerifyRequest);
      $toast('增加成功');
      recordChanged(exitApplyId);
      backToList();
    });
  });

  return () =>
    $push('QRCodeScanner', { enterType: ON_SITE, onSuccess: label => runTask(() => check(label)) });
}

/** Devices whose lease is to end. Once their labels are checked, the customer can be asked to confirm the exit. */
export function ExitScanCheckTab({ apply }: { apply: ExitOfDevices }) {
  const request = useExitDevices(apply, STATUS);
  const scan = useExitCheck(apply);
  const groups = request.data ?? [];
  const isUnchecked = (device: SiteDevice) => needsCheck('exit', device);
  const devices = devicesIn(groups);
  // Scanning also adds devices to the exit, so it stays available until every device is checked.
  const canScan = devices.some(({ qrCode }) => qrCode) && !devices.every(LISTED_DEVICE.exit.isChecked);

  const launch = (chosen: SiteDevice[]) =>
    $navigate('ExitConfirm', {
      ...apply,
      deviceList: groups
        .map(group => ({ ...group, devices: group.devices.filter(device => chosen.includes(device)) }))
        .filter(group => group.devices.length),
    });
  return (
    <ChoosableDevices
      request={request}
      devicesOf={devicesIn}
      count={countDevices}
      card={(group, boxes) => (
        <ModelCard {...boxes} group={group} actions={exitActions} notice={labelNotice} />
      )}
      code={exitConfirmLaunch}
      isLocked={isUnchecked}
      buttons={chosen => ({
        button: { title: '发起退场确认', disabled: !chosen.length, onPress: () => launch(chosen) },
        second: permitted([
          canScan && {
            code: exitAppylCheck,
            title: '扫码核对',
            onPress: scan,
          },
        ])[0],
      })}
    />
  );
}
