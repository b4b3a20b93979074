import { ListScreen } from '@/kit/screen/ListScreen';
import { useParams } from '@/kit/screen/useParams';
import { visitKinds, type VisitType } from '@/modules/component/visit/visitKinds';
import { visitListPage } from './visitListPage';

declare module '@/services/screens' {
  interface Screens {
    VisitList: { type: VisitType };
  }
}

/** All visits of one kind, such as those to customers. */
export function VisitList() {
  const { type = 'CUSTOMER' } = useParams<'VisitList'>({ type: visitKinds });
  return <ListScreen key={type} title={`${visitKinds[type].name}拜访`} {...visitListPage(type)} />;
}
