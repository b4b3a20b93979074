import { api } from '@/api/api';
import { recordChanged } from '@/kit/screen/recordChanges';
import { useParams } from '@/kit/screen/useParams';
import { ORDER_SIDES } from '../orderSides';
import { orderHasStatus } from '../orderState';
import { customerRefused } from './customerRefused';
import { loadLeagueDraft, type OrderCreateParams } from './OrderDraft';
import { OrderEditor } from './OrderEditor';

declare module '@/services/screens' {
  interface Screens {
    LeagueOrderCreate: OrderCreateParams & {
      /** The state of the opportunity. APPROVED: the order exists on the server, but still has to be completed. */
      businessDetailStatus?: string;
    };
  }
}

/** The form for completing the order of a joint venture, or for changing it before it is signed. */
export function LeagueOrderCreate() {
  const params = useParams<'LeagueOrderCreate'>();
  const { id, businessId, businessDetailStatus: status } = params;
  const isChange = status === 'WAIT_SIGN_CONTRACT';
  return (
    <OrderEditor<unknown>
      side="league"
      isChange={isChange}
      params={params}
      load={() => loadLeagueDraft(params, status !== 'APPROVED')}
      save={status === 'APPROVED' ? api.leagueOrder.createOrder : api.leagueOrder.updateOrder}
      hasTakenEffect={async ({ partyAContacts, partyAPhone }) => {
        const order = await ORDER_SIDES.league.load(id!);
        const { basic } = order;
        return (
          !orderHasStatus('WAIT_START_SIGN')(order) &&
          basic?.partyAContacts === partyAContacts &&
          basic?.partyAPhone === partyAPhone
        );
      }}
      onSaved={async reply => {
        if (await customerRefused(reply)) return;
        if (businessId) recordChanged(businessId);
        const orderId = id ?? (reply as string | undefined);
        if (!orderId) return $goBack();
        $replace('LeagueOrderCreateSuccess', { orderId, isChange });
      }}
    />
  );
}
