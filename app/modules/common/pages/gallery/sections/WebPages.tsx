/*
 * Shows the ways to display a web page: two buttons push a full screen, and one page is embedded
 * in a box of fixed height. Answers from the landing page arrive as a device event.
 */
import { pagePath } from '@/services/webPages/pageAddress';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyButton } from '@/VyComponent/base/VyButton';
import { useDeviceEvent } from '@/kit/screen/useDeviceEvent';
import { BusinessWebView } from '@/kit/webPages/BusinessWebView';
import { Sample } from '../Sample';

/**
 * Everything besides `uri` is handed to the screen along with it as parameters.
 */
const landing = { uri: '/qr-code/landing', title: '扫码结果', message: '二维码ID不匹配', button: '拒绝进场' };

const samples = {
  整屏: () => $push('CustomWebView', landing),
  带标题栏: () =>
    $push('MobileWebView', { uri: pagePath`/device/list-new?merchantId=${200001}`, title: '设备供给' }),
};

export function WebPages() {
  // The event carries the answer, so the pushed screen needs no callback. It is turned into JSON
  // to show whatever fields it has.
  useDeviceEvent('H5_QR_CODE_LANDING', answer => $toast(JSON.stringify(answer)));
  return (
    <>
      <Sample name="CustomWebView, MobileWebView" row>
        {Object.entries(samples).map(([title, open]) => (
          <VyButton key={title} size="medium" theme="secondary" title={title} onPress={open} />
        ))}
      </Sample>
      <Sample name="BusinessWebView" style={{ height: px2dp(120) }}>
        <BusinessWebView uri="/store/detail/210001" />
      </Sample>
    </>
  );
}
