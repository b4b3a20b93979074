import { api } from '@/api/api';
import { ListScreen } from '@/kit/screen/ListScreen';
import { useParams } from '@/kit/screen/useParams';
import { SuspensionCard } from '../SuspensionCard';
import { tenantSuspensionSide } from '../suspensionSides';

declare module '@/services/screens' {
  interface Screens {
    /** The id is that of the customer's suspension. */
    TenantApplySuspensionRelate: { id: string };
  }
}

/** What merchants are asked because of one customer. */
export function TenantApplySuspensionRelate() {
  const { id = '' } = useParams<'TenantApplySuspensionRelate'>();
  return (
    <ListScreen
      title="关联商户报停"
      // All of them come at once; the endpoint knows no pages.
      load={() => api.suspension.relatedTenantList({ id })}
      query={{ id }}
      card={suspension => <SuspensionCard side={tenantSuspensionSide} suspension={suspension} />}
    />
  );
}
