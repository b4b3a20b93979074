import { ask } from '@/kit/screen/ask';

/** Explains what the freight of an application or a notice covers. */
export const explainFreight = () =>
  ask({
    text: '客户需支付的运费，是设备同进同退的往返双程运费；如进、退场台量与订单不同，往返运费可能也与订单约定不同，最终费用请以实际进退场结果为准',
    confirm: '我知道了',
    cancel: '',
  });
