import type { CodeCameraProps } from './CodeCamera';

/** Browsers can't scan codes. Users can type the id that is printed below a code instead. */
export const CodeCamera = ({ renderUnavailable }: CodeCameraProps) =>
  renderUnavailable('浏览器不能扫码，请输入二维码ID');
