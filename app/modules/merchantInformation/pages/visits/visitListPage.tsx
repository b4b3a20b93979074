import type { ListPageProps } from '@/kit/screen/ListPage';
import { VisitCard } from '@/modules/component/visit/VisitCard';
import { visitKinds, type VisitType } from '@/modules/component/visit/visitKinds';
import type { Visit } from '@/modules/component/visit/visits';

/** The list of all visits of one kind, for a tab or a screen of its own. */
export function visitListPage(type: VisitType): ListPageProps<Visit> {
  const { name, list, purposes } = visitKinds[type];
  return {
    load: list,
    filters: [purposes.filter],
    search: { key: 'search', placeholder: `${name}名称、拜访人` },
    card: visit => <VisitCard cardName={type} dataSource={visit} />,
  };
}
