import { screen } from '@testing-library/react-native';
import type { FeatureScreen } from '@/services/screens';
import { openScreen, advanceTime } from '@tests/openScreen';

/** Parameters as a notification or an admin web page may send them, where no compiler has checked them. */
test.each<[FeatureScreen, params: object, shown: string]>([
  ['VisitList', { type: 'constructor' }, '客户拜访'],
  ['VisitDetails', { cardName: 'SHOP' }, '拜访详情'],
  ['NewVisit', { type: null }, '添加客户拜访'],
  ['WorkOrderDetails', { type: 'nobody' }, '详情'],
  ['NewDeskSchedule', { type: 'remove' }, '修改台班单'],
  ['UploadConfirmOrder', { type: 'stay', data: '全部' }, '上传确认单'],
  ['ExitConfirm', { deviceList: '全部' }, '发起退场确认'],
  ['MultipleSelectList', { value: '王建国', title: '现场授权人' }, '选择现场授权人'],
  ['PdfTabView', { value: 'a.pdf' }, '账单预览'],
  ['PdfAndImageView', { value: 'a.pdf' }, '文件预览'],
  ['PayCodeSet', { paidFor: '订单' }, '设置金额'],
  ['MobileWebView', { actions: '删除', title: '挖掘机' }, '挖掘机'],
  ['LogisticsListShow', { logistics: '无' }, '物流信息'],
  ['CustomerSetAssistBd', { cooperateBds: '无' }, '协同BD'],
  ['CustomerSelectAssistBd', { bds: '无' }, '选择客户BD'],
  ['ApplySuspensionEdit', { type: 'HOLIDAY' }, '申请客户原因报停'],
  ['TenantApplySuspensionEdit', { type: 'HOLIDAY', actionType: 'REMOVE' }, '客户原因报停'],
  ['ContractReviewDetail', { type: 'BOTH' }, '信息审核'],
])('%s opens despite the parameters %j', async (name, params, shown) => {
  await openScreen(name, params);
  await advanceTime(500);
  expect(screen.queryByText('页面出错了')).toBeNull();
  expect(screen.getAllByText(new RegExp(shown)).length).toBeGreaterThan(0);
});
