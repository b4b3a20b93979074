import type { LabelProblem } from './labelProblem';

interface FailedCheck {
  /** As the statistics know the check. */
  enterType: number;
  /** The list that it was started from hears what is pressed there. */
  tabStatus: string;
  verifyData: unknown;
  /** What the server was asked; it goes out again with what is pressed. */
  par: unknown;
  device?: object;
}

/** Opens the page that says why a scanned label is not the right one, and what can be done about it. */
export const explainLabel = ({ message, button, text }: LabelProblem, check: FailedCheck) =>
  $push('CustomWebView', { uri: '/qr-code/landing', message, button, checkScanTxt: text, ...check });
