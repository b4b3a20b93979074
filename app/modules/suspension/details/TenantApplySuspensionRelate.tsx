import { api } from '@/api/api';
import { ListScreen } from '@/kit/screen/ListScreen';
import { useParams } from '@/kit/screen/useParams';
import { SuspensionCard } from '../SuspensionCard';
import { tenantSuspensionSide } from '../suspensionSides';

declare module '@/services/screens' {
  interface Screens {
    /** `id` is that of the customer's suspension. */
    TenantApplySuspensionRelate: { id: string };
  }
}

/** The merchants' suspensions that are related to one of a customer. */
export function TenantApplySuspensionRelate() {
  const { id = '' } = useParams<'TenantApplySuspensionRelate'>();
  return (
    <ListScreen
      title="关联商户报停"
      // The endpoint has no pagination: it returns all suspensions at once.
      load={() => api.suspension.relatedTenantList({ id })}
      query={{ id }}
      card={suspension => <SuspensionCard side={tenantSuspensionSide} suspension={suspension} />}
    />
  );
}
