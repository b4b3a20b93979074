import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { api } from '@/api/api';
import { NoticeBar } from '@/kit/display/NoticeBar';
import { WarningBar } from '@/kit/display/WarningBar';
import type { QrScanResult } from '@/modules/component/device/deviceLabel';
import type { Action } from '@/kit/screen/Action';
import { recordChanged } from '@/kit/screen/recordChanges';
import { runTask } from '@/kit/screen/runTask';
import { useDeviceEvent } from '@/kit/screen/useDeviceEvent';
import { EventIds } from '@/services/reporting/EventIds';
import { Omega } from '@/services/reporting/Omega';
import { Authority } from '@/stores/Authority';
import { px2dp } from '@/VyComponent/base/metrics';
import { FontSize } from '@/VyComponent/base/theme';
import type { ScanVerifyRequest } from '../records/LabelCheck';
import type { SiteDevice } from '../records/SiteDevice';
import type { LogisticsVehicle } from '../records/LogisticsVehicle';
import { explainLabel } from './explainLabel';
import { needsCheck } from './listedDevice';
import { enterProblem, type LabelProblem, REFUSE, REPLACE } from './labelProblem';
import { scannedDevice } from './scannedDevice';

declare module '@/services/events' {
  interface AppEvents {
    /** The button pressed on the web page that explains a rejected label, with the parameters of that page. */
    H5_QR_CODE_LANDING: { tabStatus?: string; button?: string; device?: FailedDevice; par?: unknown };
    /** The number of a device was corrected on a web page. */
    H5_DELIVERY_DEVICE: { tabStatus?: string; serialNumber: string; serviceDeviceId: string };
  }
}

interface FailedDevice extends SiteDevice {
  /** What was wrong with its label. */
  checkScanTxt?: string;
}

/** How analytics and the web pages identify a scan on the site at an entry. */
const ON_SITE = 4;

/** The lists that offer the check, by the state that they show. */
const LISTS = ['ALREADY_ARRIVE', 'ALL'] as const;
type ListState = (typeof LISTS)[number];

const { serv_enter_check_ck, serv_enter_recheck_ck, serv_enter_refuse_ck, serv_enter_device_edit_ck } =
  EventIds.Enter;
const { enterApplyCheck, enterApplyRefuse, enterApplyUpdate } = Authority.enterApply;

const isFrom = (tabStatus?: string) => LISTS.some(state => state === tabStatus);

const hasArrived = ({ status }: SiteDevice) => status === 'ALREADY_ARRIVE';

/**
 * Checks on the site whether a device is the one that was announced: a dedicated one by its label, any other by its
 * number. Call this once per screen, for all its lists, as each call would handle the events of the web pages.
 */
export function useLabelCheck(backToList: () => void) {
  const [problems, setProblems] = useState<Partial<Record<string, LabelProblem>>>({});
  /** The scanner stays open after a scan, so its callback is from an earlier render and would read stale `problems`. */
  const latest = useRef(problems);
  const note = (id: string, problem?: LabelProblem) =>
    setProblems((latest.current = { ...latest.current, [id]: problem }));

  const refuse = (
    { serviceDeviceId, deviceName, serialNumber, qrCode }: SiteDevice,
    deviceLog?: string,
    fromQRCodeLanding = false,
  ) =>
    $navigate('RefuseEnter', {
      serviceDeviceId,
      deviceName,
      serialNumber,
      qrCode,
      deviceLog,
      fromQRCodeLanding,
    });

  const check = async (device: SiteDevice, tabStatus: ListState, label: QrScanResult) => {
    const { serviceDeviceId } = device;
    const event = latest.current[serviceDeviceId] ? serv_enter_recheck_ck : serv_enter_check_ck;
    void Omega.onEvent(event, { enterType: ON_SITE });
    const par: ScanVerifyRequest = { ...scannedDevice(label), serviceDeviceId };
    const verifyData = await api.enter.scanVerify(par);
    const problem = enterProblem(par, verifyData);
    note(serviceDeviceId, problem);
    if (!problem) {
      $toast('核对通过');
      recordChanged(serviceDeviceId);
      return backToList();
    }
    const failed: FailedDevice = { ...device, checkScanTxt: problem.text };
    explainLabel(problem, { enterType: ON_SITE, tabStatus, verifyData, par, device: failed });
  };

  useDeviceEvent('H5_QR_CODE_LANDING', ({ tabStatus, button, device, par }) => {
    if (!isFrom(tabStatus) || !device) return;
    if (button === REFUSE) refuse(device, device.checkScanTxt, true);
    if (button !== REPLACE) return;
    void runTask(async () => {
      await api.enter.replaceDevice(par as ScanVerifyRequest);
      note(device.serviceDeviceId);
      $toast('更换成功');
      recordChanged(device.serviceDeviceId);
      backToList();
    });
  });

  useDeviceEvent('H5_DELIVERY_DEVICE', ({ tabStatus, serialNumber, serviceDeviceId }) => {
    if (!isFrom(tabStatus)) return;
    void runTask(async () => {
      await api.enter.editDevice({ serialNumber, serviceDeviceId, simpleEdit: true });
      $toast('修改成功');
      recordChanged(serviceDeviceId);
    });
  });

  const hasFailed = ({ serviceDeviceId }: SiteDevice) => !!problems[serviceDeviceId];
  const isUnchecked = (device: SiteDevice) => hasArrived(device) && needsCheck('enter', device);

  return {
    /** The actions that the list in this state offers for the devices of a vehicle. */
    actions: (tabStatus: ListState, { logisticsMethod }: LogisticsVehicle): Action<SiteDevice>[] => {
      const scan = (device: SiteDevice) =>
        $push('QRCodeScanner', {
          enterType: ON_SITE,
          onSuccess: label => runTask(() => check(device, tabStatus, label)),
        });
      return [
        {
          name: '修改',
          code: enterApplyUpdate,
          when: device => hasArrived(device) && !device.qrCode,
          run: device => {
            void Omega.onEvent(serv_enter_device_edit_ck);
            $push('CustomWebView', { logisticsMethod, ...device, uri: '/delivery/device', tabStatus });
          },
        },
        {
          name: REFUSE,
          code: enterApplyRefuse,
          when: device =>
            device.qrCode
              ? isUnchecked(device) && problems[device.serviceDeviceId]?.button === REFUSE
              : hasArrived(device),
          run: device => {
            void Omega.onEvent(serv_enter_refuse_ck);
            refuse(device, problems[device.serviceDeviceId]?.text);
          },
        },
        {
          name: '扫码核对',
          code: enterApplyCheck,
          when: device => isUnchecked(device) && !hasFailed(device),
          run: scan,
        },
        {
          name: '重新核对',
          code: enterApplyCheck,
          when: device => isUnchecked(device) && hasFailed(device),
          run: scan,
        },
      ];
    },
    /** Says why a device can't be handed over yet. */
    notice: (device: SiteDevice): ReactNode => {
      if (!isUnchecked(device)) return undefined;
      const problem = problems[device.serviceDeviceId];
      return problem ? (
        <NoticeBar iconName="new_cancel" iconSize={14} textStyle={styles.wrongText} style={styles.wrong}>
          {problem.text}
        </NoticeBar>
      ) : (
        <WarningBar mild style={styles.notice}>
          请先扫描车身上的二维码核对
        </WarningBar>
      );
    },
  };
}

const notice = { marginTop: px2dp(8), borderRadius: px2dp(4) };

const styles = StyleSheet.create({
  notice,
  wrong: {
    ...notice,
    alignItems: 'center',
    paddingHorizontal: px2dp(12),
    paddingVertical: px2dp(5),
    backgroundColor: '#FEEEEA',
  },
  wrongText: { color: '#F25130', fontSize: FontSize.fs_13, lineHeight: px2dp(20) },
});
