import type { CodeCameraProps } from './CodeCamera';

/** A browser reads no codes; what is printed under them can be typed. */
export const CodeCamera = ({ renderUnavailable }: CodeCameraProps) =>
  renderUnavailable('浏览器不能扫码，请输入二维码ID');
