import type { Fields } from '@/form/fieldTypes';
import { reasonField } from '@/kit/review/reasonField';
import { FormScreen } from '@/kit/screen/FormScreen';
import { useParams } from '@/kit/screen/useParams';
import { type Direction, DIRECTIONS } from '../direction';
import { CONFIRMATION_DIRECTIONS } from './confirmationDirections';

declare module '@/services/screens' {
  interface Screens {
    EnterConfirmReject: { enterConfirmId: string };
    ExitConfirmReject: { exitConfirmId: string };
  }
}

const fields = { rejectedReason: { title: '驳回原因', ...reasonField } } satisfies Fields;

/** Rejects a paper confirmation, with a reason. */
const ConfirmationReject = ({ direction, id }: { direction: Direction; id: string }) => (
  <FormScreen
    title={`驳回${DIRECTIONS[direction].word}确认单`}
    fields={fields}
    id={id}
    save={({ rejectedReason }) => CONFIRMATION_DIRECTIONS[direction].reject.send(id, String(rejectedReason))}
    saveTitle="确定"
    onSaved={() => {
      $toast('操作成功');
      $goBack();
    }}
  />
);

export function EnterConfirmReject() {
  const { enterConfirmId = '' } = useParams<'EnterConfirmReject'>();
  return <ConfirmationReject direction="enter" id={enterConfirmId} />;
}

export function ExitConfirmReject() {
  const { exitConfirmId = '' } = useParams<'ExitConfirmReject'>();
  return <ConfirmationReject direction="exit" id={exitConfirmId} />;
}
