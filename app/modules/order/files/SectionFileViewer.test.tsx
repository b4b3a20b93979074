import { act, screen } from '@testing-library/react-native';
import { openScreen, advanceTime } from '@tests/openScreen';
import { press } from '@tests/press';
import { http } from '@/api/fetchFactory';

test('a joint venture without signed files shows 暂无文件', async () => {
  const { model } = await openScreen('SectionFileViewer', {}, '13800000003');
  const [order] = model.leagueOrders.all;
  model.leagueOrders.change(order!.id, { paper: { orderAttachmentList: [], signDate: '2026-11-01' } });
  model.leagueContracts.change(order!.contractId, { attachments: [] });
  act(() => $navigate('SectionFileViewer', { orderId: order!.id }));
  await advanceTime(500);
  expect(screen.getByText('暂无文件')).toBeOnTheScreen();
});

test('a contract without a type can be opened as well', async () => {
  const { model } = await openScreen('SectionFileViewer', {}, '13800000003');
  const [{ id: orderId, contractId } = { id: '', contractId: '' }] = model.leagueOrders.all;
  model.leagueContracts.change(contractId, { signDate: '2026-10-01' });
  http.interceptors.response.use(reply => {
    const { data } = reply.data as { data?: { type?: string | null }[] };
    const contract = Array.isArray(data) && data.find(({ type }) => type === 'CONTRACT');
    if (contract) contract.type = null;
    return reply;
  });
  act(() => $navigate('SectionFileViewer', { orderId }));
  await advanceTime(500);
  await press('租赁合同');
  expect(screen.getByText(/2026年10月01日.*租赁合同/)).toBeOnTheScreen();
});
