import { api } from '@/api/api';
import { appShell } from '@/services/appShell';
import { ConfirmChoice, pickOne } from '@/kit/choosing/pickOne';

/** A delivery BD (交付BD), who is in charge of machines that enter or leave a site. */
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

/** The BD chosen last, for each open page and its record. */
const chosenLast = new Map<string, string>();

/** Lets the user pick the BD for a delivery. Resolves to undefined if they cancel. */
export function pickDeliveryBd(recordId: string) {
  const page = `${appShell.currentScreenId()} ${recordId}`;
  return pickOne<DeliveryBd>({
    title: '请选择交付BD',
    load: api.enter.bdList,
    idKey: 'deliverBdId',
    nameOf: ({ deliverBdName, deliverBdPhone }) =>
      [deliverBdName, deliverBdPhone].filter(Boolean).join('\u00A0'),
    initialChoice: bds => bds.find(({ deliverBdId }) => deliverBdId === chosenLast.get(page)),
    onChoose: ({ deliverBdId }) => chosenLast.set(page, deliverBdId),
    Footer: ConfirmChoice,
  });
}
