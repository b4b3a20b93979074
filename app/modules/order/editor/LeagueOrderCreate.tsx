import { api } from '@/api/api';
import { recordChanged } from '@/modules/component/screen/recordChanges';
import { useParams } from '@/modules/component/screen/useParams';
import { customerRefused } from './customerRefused';
import { loadLeagueDraft, type OrderCreateParams } from './OrderDraft';
import { OrderEditor } from './OrderEditor';

declare module '@/services/screens' {
  interface Screens {
    LeagueOrderCreate: OrderCreateParams & {
      /** APPROVED: the order is there, and has still to be completed. */
      businessDetailStatus?: string;
    };
  }
}

/** The order of a joint venture, completed from its opportunity or changed before it is signed. */
export function LeagueOrderCreate() {
  const params = useParams<'LeagueOrderCreate'>();
  const { id, businessId, businessDetailStatus: status } = params;
  const isChange = status === 'WAIT_SIGN_CONTRACT';
  return (
    <OrderEditor<unknown>
      side="league"
      isChange={isChange}
      params={params}
      load={() => loadLeagueDraft(params)}
      save={status === 'APPROVED' ? api.leagueOrder.createOrder : api.leagueOrder.updateOrder}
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
