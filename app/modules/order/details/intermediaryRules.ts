import type { Question } from '@/kit/screen/ask';
import type { SideName } from '@/modules/component/party/PARTIES';
import type { OrderDetail } from '../OrderDetail';
import { isIntermediary } from '../orderState';

interface Rule {
  title: Record<SideName, string>;
  text: Record<SideName, string>;
  /** The values of `signProgress` that allow this for the customer's order. The merchant's order never allows it. */
  allows: string[];
}

const both = (title: string) => ({ customer: title, tenant: title });

/** In intermediary mode the merchant signs first, and online. After that, the orders can't be changed or cancelled. */
const RULES = {
  change: {
    title: both('不能修改订单'),
    text: {
      customer: '居间模式的订单，出租方已完成签约，不可修改。',
      tenant: '居间模式的出租方订单，不可修改。',
    },
    allows: ['UNSIGN'],
  },
  cancel: {
    title: both('不能取消订单'),
    text: {
      customer: '居间模式的订单，出租方已完成签约，不可修改。',
      tenant: '居间模式的出租方订单，不可取消。',
    },
    allows: ['UNSIGN'],
  },
  changeSigning: {
    title: { customer: '暂不能切换签约方式', tenant: '仅支持电子签约' },
    text: {
      customer: '居间模式的订单，出租方签约完成后，可切换承租方签约方式。',
      tenant: '居间模式的出租方订单，出租方只能使用线上签约方式。',
    },
    allows: ['SIGNING', 'SIGNED'],
  },
} satisfies Record<string, Rule>;

/** Says why intermediary mode doesn't allow an action; undefined if it does. */
export function intermediaryRefusal(
  act: keyof typeof RULES,
  side: SideName,
  order: OrderDetail,
): Question | undefined {
  const { title, text, allows } = RULES[act];
  const isAllowed = side === 'customer' && allows.includes(order.signProgress ?? '');
  if (!isIntermediary(order) || isAllowed) return undefined;
  return { title: title[side], text: text[side], cancel: '' };
}
