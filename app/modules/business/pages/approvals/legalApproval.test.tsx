import { fireEvent, screen } from '@testing-library/react-native';
import { where } from '@gateway/lists';
import { openScreen, openScreenNames } from '@tests/openScreen';
import { fill, press } from '@tests/press';

test('a lawyer can edit the terms of one merchant only, and has to give a reason to reject them', async () => {
  const { model } = await openScreen('BusinessApproval');
  await press('法务审批');
  fireEvent.changeText(screen.getAllByPlaceholderText('填写其他计费约定').at(-1)!, '雨天减半');

  await press('审核不通过', '审核不通过');
  expect(screen.getAllByText('请输入法务审批').length).toBeGreaterThan(0);
  fill('审核不通过，请填写审批意见', '违约金过高');
  await press('审核不通过');

  const [rejected] = where(model.opportunities.all, { approvalOpinion: '违约金过高' });
  expect(rejected?.statusCode).toBe('APPROVAL_FAILED');
  const reworded = where(model.subletOrders.all, { opportunityId: rejected?.id }).filter(
    ({ terms }) => terms?.otherValuationRemark === '雨天减半',
  );
  expect(reworded).toHaveLength(1);
  expect(rejected?.valuation.otherValuationRemark).not.toBe('雨天减半');
});

test('if the response to a decision is lost, the form stays open; a retry returns to the list if it was stored', async () => {
  const gateway = await openScreen('BusinessApproval');
  const approve = () => press('审核通过', '审核通过');
  await press('法务审批');
  gateway.loseResponse('businessApproval.approval');
  await approve();
  expect(openScreenNames()).toContain('BusinessApprovalDetail');
  await approve();
  expect(openScreenNames()).toEqual(['Start', 'BusinessApproval']);
});
