import type { Direction } from '../direction';
import { DIRECTIONS } from '../direction';
import type {
  ScanVerifyResult,
  ScanVerifyRequest,
  ExitScanVerifyReply,
  LabelFault,
} from '../records/LabelCheck';

/** What is wrong with a scanned label. */
export interface LabelProblem {
  /** A short text, shown with the device. */
  text: string;
  /** The text of the web page that opens after the scan; `button` is the button on it. */
  message: string;
  button?: string;
}

type Fault = (word: string, state?: string) => Omit<LabelProblem, 'button'>;

const FAULTS: Partial<Record<LabelFault, Fault>> = {
  QR_NOT_MATCH: () => ({ text: '二维码ID不匹配', message: '二维码ID不匹配' }),
  MODEL_NOT_SATISFIED: word => ({
    text: '设备型号不符合要求',
    message: `该设备型号不符合${word}要求，请核实是否发错。若发错，请拒绝${word}并联系商户重新发车`,
  }),
  STATUS_NOT_ALLOW: (word, state = '') => ({
    text: '设备状态异常',
    message: `该设备处于${state}状态，无法安排${word}，请拒绝${word}并联系商户重新发车`,
  }),
  OTHER_TENANT_DEVICE: word => ({
    text: '其他商户设备',
    message: `该设备属于其他商户，无法安排${word}，请拒绝${word}并联系商户重新发车`,
  }),
  DEVICE_NOT_IN_ORDER: () => ({ text: '非本订单设备', message: '非本订单在租设备，无法退场' }),
};

const ODD_LABEL: Fault = () => ({
  text: '二维码异常',
  message: '二维码异常，请联系客服人员核验。如为非专供设备，可修改设备信息后再退场',
});

const faultOf = (direction: Direction, fault: LabelFault | undefined, state?: string) =>
  ((fault && FAULTS[fault]) || ODD_LABEL)(DIRECTIONS[direction].word, state);

export const ADD = '确认增加';
export const REPLACE = '确认更换';
export const REFUSE = '拒绝进场';

/** Returns nothing if the scanned device is the one that was announced. */
export function enterProblem(
  { device }: Pick<ScanVerifyRequest, 'device'>,
  result?: Partial<ScanVerifyResult>,
): LabelProblem | undefined {
  if (result?.verified) return undefined;
  if (result?.replaceable) {
    return {
      text: '该设备二维码ID与装车设备不一致',
      message: `该设备二维码ID为${device.qrCode}，与装车设备不一致，是否将该设备更换为进场设备`,
      button: REPLACE,
    };
  }
  return { ...faultOf('enter', result?.verifyResult, device.deviceBusinessStatusDesc), button: REFUSE };
}

/** Returns nothing if the scanned device is one of those that leave. */
export function exitProblem(
  { device }: Pick<ScanVerifyRequest, 'device'>,
  result?: Partial<ExitScanVerifyReply>,
): LabelProblem | undefined {
  if (result?.verified) return undefined;
  const fault = result?.scanVerifyResult;
  if (result?.addable || fault === 'DEVICE_IN_RENTING') {
    return {
      text: '其他在租设备',
      message: `这台设备（二维码ID：${device.qrCode}）是其他在租设备，请确认是否需增加这台设备退场？`,
      button: ADD,
    };
  }
  return faultOf('exit', fault, device.deviceBusinessStatusDesc);
}
