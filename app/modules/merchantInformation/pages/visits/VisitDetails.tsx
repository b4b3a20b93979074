import { DetailScreen } from '@/kit/screen/DetailScreen';
import { RecordSections } from '@/kit/screen/RecordSections';
import { useParams } from '@/kit/screen/useParams';
import { visitKinds, type VisitType } from '@/modules/component/visit/visitKinds';
import { mayEdit } from '@/modules/component/visit/visits';
import { visitProfile } from './visitProfile';

declare module '@/services/screens' {
  interface Screens {
    VisitDetails: { id: string; cardName: VisitType };
  }
}

/** A visit, which its creator can edit. */
export function VisitDetails() {
  const { cardName = 'CUSTOMER' } = useParams<'VisitDetails'>({ cardName: visitKinds });
  const { details, codes } = visitKinds[cardName];
  return (
    <DetailScreen
      title="拜访详情"
      load={id => details({ id })}
      titleBar={visit => ({
        rightIcon: 'new_edit',
        rightLabel: '编辑',
        rightOnPress:
          mayEdit(visit, codes.add) && (() => $replace('NewVisit', { id: visit.id, type: cardName })),
      })}
    >
      {visit => <RecordSections sections={visitProfile(cardName, visit)} />}
    </DetailScreen>
  );
}
