import { act, screen } from '@testing-library/react-native';
import { advanceTime, openScreen } from '@tests/openScreen';

test.each([
  ['with a street', { addressTitle: '建材市场', address: '工业二路265号' }, '工业二路265号'],
  ['with only a title', { addressTitle: '建材市场', address: '' }, '建材市场'],
])(
  'the details of an exit show where the machines are loaded, not the address of the project: a place %s',
  async (_, place, text) => {
    const { model } = await openScreen('Setting');
    const { id: exitNoticeId, applyId: exitApplyId } = model.exitNotices.get('455008');
    model.exitApplies.change(exitApplyId, { deliveryAddress: { ...place, lat: 31, lng: 121 } });
    for (const open of [
      () => $navigate('ExitApplyDetail', { exitApplyId }),
      () => $navigate('ExitNotifyDetail', { exitNoticeId }),
    ]) {
      act(open);
      await advanceTime(500);
      expect(screen.getByText(text)).toBeOnTheScreen();
    }
  },
);

test('the details of an entry show where the machines are needed, even if the place has only a title', async () => {
  const { model } = await openScreen('Setting');
  const { id: enterNoticeId, applyId: enterApplyId } = model.enterNotices.all[0]!;
  model.enterApplies.change(enterApplyId, { deliveryAddress: { addressTitle: '新源村', address: '' } });
  for (const open of [
    () => $navigate('EnterApplyDetail', { enterApplyId }),
    () => $navigate('EnterNotifyDetail', { enterNoticeId }),
  ]) {
    act(open);
    await advanceTime(500);
    expect(screen.getByText('新源村')).toBeOnTheScreen();
  }
});
