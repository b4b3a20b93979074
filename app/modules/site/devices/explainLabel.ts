import type { LabelProblem } from './labelProblem';

interface FailedCheck {
  /** How analytics identify the check. */
  enterType: number;
  /** The tab that started the check. Only that list handles the button pressed on the web page. */
  tabStatus: string;
  verifyData: unknown;
  /** The request of the check. The app sends it again if the user chooses to add or replace the device. */
  par: unknown;
  device?: object;
}

/** Opens the web page that says why a scanned label was rejected, with a button for what can be done about it. */
export const explainLabel = ({ message, button, text }: LabelProblem, check: FailedCheck) =>
  $push('CustomWebView', { uri: '/qr-code/landing', message, button, checkScanTxt: text, ...check });
