import { api } from '@/api/api';
import { ConfirmChoice, pickOne } from '../choosing/pickOne';

/** A BD who takes machines onto sites and off again. */
export interface DeliveryBd {
  deliverBdId: string;
  deliverBdName: string;
  deliverBdPhone: string;
}

declare module '@/api/Calls' {
  interface Calls {
    'enter.bdList': () => DeliveryBd[];
    'exit.bdList': () => DeliveryBd[];
  }
}

/** Lets the user pick who sees to a delivery; nothing when they change their mind. */
export const pickDeliveryBd = (load = api.enter.bdList) =>
  pickOne<DeliveryBd>({
    title: '请选择交付BD',
    load,
    idKey: 'deliverBdId',
    nameOf: ({ deliverBdName, deliverBdPhone }) =>
      [deliverBdName, deliverBdPhone].filter(Boolean).join('\u00A0'),
    Footer: ConfirmChoice,
  });
