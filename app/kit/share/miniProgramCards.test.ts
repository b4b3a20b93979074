import { wechat } from '@/platform/wechat';
import type { FeatureScreen } from '@/services/screens';
import { openScreen } from '@tests/openScreen';
import { press } from '@tests/press';

// Each mini program has its own picture, and joint ventures have their own mini program.
test.each<[FeatureScreen, string, string, string]>([
  ['OrderDetails', '350002', '/pages/order/detail?oid=350002&fr=share', 'customer-sign'],
  ['LeagueOrderDetails', '370004', '/pages/order/detail?oid=370004&fr=share', 'league-customer-sign'],
  ['BillingDetail', '610002', '/pages/h5/web-view?url=/bill/detail/customer/610002', 'customer-sign'],
])('%s %s is shared as a card that opens it', async (name, id, path, picture) => {
  jest.spyOn(wechat, 'isInstalled').mockResolvedValue(true);
  const share = jest.spyOn(wechat, 'shareMiniProgram').mockResolvedValue(undefined);
  const thumbImageUrl = expect.stringMatching(`/${picture}.png$`) as string;
  await openScreen(name, { id });
  await press('更多操作', '分享至微信好友', '微信好友');
  expect(share).toHaveBeenLastCalledWith(0, expect.objectContaining({ path, thumbImageUrl }));
});
