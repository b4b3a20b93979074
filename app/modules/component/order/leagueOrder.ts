import type { InfoCardHeader } from '@/kit/InfoCard/CardHeader';
import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import { type OrderStatus, orderStatusColor, orderStatusText } from './orderStatus';

interface Participant {
  participantType?: string;
  partyName?: string;
  associatedPersons?: { associatedType?: string; personName?: string }[] | null;
}

/** The order of a joint venture (联营) in a list. */
export interface LeagueOrderItem extends OrderStatus {
  projectName?: string;
  salesBdName?: string;
  entryDate?: string;
  expDate?: string;
  /** The lease ends soon. */
  expReminder?: boolean;
  prepayStatus?: string;
  prepayStatusDesc?: string;
  participants?: Participant[] | null;
  devicesRequirements?: { id?: string; code?: string; customerSellItemName?: string; num?: number }[] | null;
}

const PREPAID = ['FULL_AMOUNT', 'NOT_FULL_AMOUNT', 'APPROVE'];

/** The head of the card: the building site, the status, and tags for a prepayment or a lease that ends soon. */
export const leagueOrderHead = (order: LeagueOrderItem): InfoCardHeader => ({
  title: order.projectName || '-',
  titleNumberOfLines: 2,
  status: { name: orderStatusText(order), color: orderStatusColor(order.status) },
  label: [
    PREPAID.includes(order.prepayStatus ?? '') && order.prepayStatusDesc,
    order.expReminder && '租赁即将结束',
  ],
  labelColor: 'red',
  hollow: true,
});

export const leagueOrderDates = ({ entryDate, expDate }: LeagueOrderItem): InfoCardItem[] => [
  { name: '预计进场时间：', value: entryDate },
  { name: '租赁到期日：', value: expDate, visible: !!expDate },
];

/** Lessee and lessor, each with the person who represents them. */
export function leagueParties({ participants, salesBdName }: LeagueOrderItem) {
  const partyOf = (type: string) => participants?.find(({ participantType }) => participantType === type);
  const lessee = partyOf('TENANTRY');
  const signer = lessee?.associatedPersons?.find(
    ({ associatedType }) => associatedType === 'TENANT_SIGNATORY_CONTRACT',
  );
  return [
    { side: '承租', name: lessee?.partyName, person: `签约人: ${signer?.personName || '-'}` },
    { side: '出租', name: partyOf('LESSOR')?.partyName, person: `客户BD: ${salesBdName || '-'}` },
  ];
}

export const leagueDevices = ({ devicesRequirements }: LeagueOrderItem): string[] =>
  (devicesRequirements ?? []).map(
    ({ customerSellItemName, num }) => `${customerSellItemName || '-'} ×${num || 1}`,
  );
