import { act, screen } from '@testing-library/react-native';
import { openScreen, pass } from '@tests/openScreen';

test('a joint venture whose signed files are not there yet says so', async () => {
  const { model } = await openScreen('SectionFileViewer', {}, '13800000003');
  const [order] = model.leagueOrders.all;
  model.leagueOrders.change(order!.id, { paper: { orderAttachmentList: [], signDate: '2026-11-01' } });
  model.leagueContracts.change(order!.contractId, { attachments: [] });
  act(() => $navigate('SectionFileViewer', { orderId: order!.id }));
  await pass(500);
  expect(screen.getByText('暂无文件')).toBeOnTheScreen();
});
