import { reviewActions } from '@/kit/review/reviewActions';
import { DetailScreen } from '@/kit/screen/DetailScreen';
import { RecordSections } from '@/kit/screen/RecordSections';
import { type Direction, DIRECTIONS } from '../direction';
import { confirmationSections } from './confirmationSections';
import { type ShownConfirmation, CONFIRMATION_DIRECTIONS } from './confirmationDirections';

declare module '@/services/screens' {
  interface Screens {
    EnterConfirmDetail: { enterConfirmId?: string };
    ExitConfirmDetail: { exitConfirmId?: string };
  }
}

/** The details of a confirmation. Users with the permission can approve or reject paper confirmations. */
const confirmationScreen = (direction: Direction) => {
  const { load, pass, reject } = CONFIRMATION_DIRECTIONS[direction];
  const { word, ids } = DIRECTIONS[direction];
  const actions = reviewActions<ShownConfirmation>({
    isWaiting: ({ status }) => status === 'WAITING_EXAMINE',
    pass: {
      name: '审核通过',
      code: pass.code,
      question: { title: '温馨提示', text: pass.text, cancel: '稍后', confirm: '确认' },
      staysOpenOnRefusal: true,
      send: ({ id }) => pass.send(id),
    },
    reject: { name: '驳回', code: reject.code, run: ({ id }) => reject.open(id) },
  });
  return () => (
    <DetailScreen title={`${word}确认单详情`} idKey={ids.confirmation} load={load} actions={actions}>
      {confirmation => <RecordSections sections={confirmationSections(direction, confirmation)} />}
    </DetailScreen>
  );
};

export const EnterConfirmDetail = confirmationScreen('enter');
export const ExitConfirmDetail = confirmationScreen('exit');
