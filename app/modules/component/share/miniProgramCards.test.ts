import { wechat } from '@/platform/wechat';
import type { FeatureScreen } from '@/services/screens';
import { openScreen } from '@tests/openScreen';
import { press } from '@tests/press';

test.each<[FeatureScreen, object, string]>([
  ['OrderDetails', { id: '350002', orderType: 'customer' }, '/pages/order/detail?oid=350002&fr=share'],
  ['LeagueOrderDetails', { id: '370004' }, '/pages/order/detail?oid=370004&fr=share'],
  ['BillingDetail', { id: '610002' }, '/pages/h5/web-view?url=/bill/detail/customer/610002'],
])('%s %j is shared by a card that leads to it', async (name, params, path) => {
  jest.spyOn(wechat, 'isInstalled').mockResolvedValue(true);
  const share = jest.spyOn(wechat, 'shareMiniProgram').mockResolvedValue(undefined);
  await openScreen(name, params);
  await press('更多操作', '分享至微信好友', '微信好友');
  expect(share).toHaveBeenLastCalledWith(0, expect.objectContaining({ path }));
});
