import { reviewActions } from '@/kit/review/reviewActions';
import { DetailScreen } from '@/kit/screen/DetailScreen';
import { RecordSections } from '@/kit/screen/RecordSections';
import { type Direction, DIRECTIONS } from '../direction';
import { sheetSections } from './sheetSections';
import { type Sheet, SHEET_DIRECTIONS } from './sheetDirections';

declare module '@/services/screens' {
  interface Screens {
    EnterConfirmDetail: { enterConfirmId?: string };
    ExitConfirmDetail: { exitConfirmId?: string };
  }
}

/** The details of a confirmation sheet. Users with the permission can approve or reject paper sheets. */
const sheetScreen = (direction: Direction) => {
  const { load, pass, reject } = SHEET_DIRECTIONS[direction];
  const { word, ids } = DIRECTIONS[direction];
  const actions = reviewActions<Sheet>({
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
    <DetailScreen title={`${word}确认单详情`} idKey={ids.sheet} load={load} actions={actions}>
      {sheet => <RecordSections sections={sheetSections(direction, sheet)} />}
    </DetailScreen>
  );
};

export const EnterConfirmDetail = sheetScreen('enter');
export const ExitConfirmDetail = sheetScreen('exit');
