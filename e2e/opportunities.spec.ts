import { expect } from '@playwright/test';
import { test } from './journey';
import { button, choose, field, option, actOutside, tab, text } from './onScreen';
import { signIn } from './signIn';

test('an opportunity is created, passes the dispatcher and the approver, and becomes an order', async ({
  page,
}) => {
  await signIn(page);
  await text(page, '商机').click();
  await button(page, '添加新商机').click();

  await choose(page, '请选择（创建必需）');
  await text(page, '上海宏远建设工程有限公司').click();
  await expect(text(page, /^王建国/)).toBeVisible();
  await choose(page, '请选择（创建必需）', '增值税专票');
  await choose(page, '请选择开票节点', '先付款后开票');
  await choose(page, '请选择（创建必需）');
  await text(page, '徐汇区产业园二期工程').click();
  await choose(page, '请选择（创建必需）', '土方');
  await button(page, '确定').click();
  await text(page, '出租方负责运送').click();

  await tab(page, '设备需求').click();
  await button(page, '添加租赁设备').click();
  await choose(page, '请选择（创建必需）', '高空作业平台', '剪叉式平台');
  await field(page, '最大工作高度').fill('12');
  await text(page, '干租').click();
  await field(page, '月租单价').fill('3000');
  await expect(field(page, '日租单价')).toHaveValue('100.00');
  await field(page, '超时费用').fill('10');
  await choose(page, '请选择（创建必需）');
  await button(page, '确定').click();
  const { x, y, width, height } = (await button(page, '保存').boundingBox())!;
  await button(page, '保存').click();
  // An accidental second tap lands on the screen behind the closed form, and submits nothing there.
  await expect(button(page, '提交调度')).toBeVisible();
  await page.mouse.click(x + width / 2, y + height / 2);
  await expect(text(page, '12米 剪叉式平台')).toBeVisible();
  await button(page, '创建').click();
  await expect(text(page, '跟进中')).toBeVisible();
  const code = (await text(page, /^SJ\d+$/).textContent()) ?? '';

  // So far it is a draft. The dispatcher needs more details.
  await button(page, '更多操作').click();
  await option(page, '编辑商机').click();
  await button(page, '提交调度').click();
  await expect(text(page, '结算付款方式信息未完善')).toBeVisible();
  await choose(page, '请选择结算付款方式', '全额预付');
  await button(page, '提交调度').click();
  await expect(text(page, '等待调度')).toBeVisible();

  // Opens the opportunity from its list again, with its new state.
  const reopen = async () => {
    await button(page, '返回').click();
    await text(page, code).click();
  };
  await actOutside(page, '调度完成，转租', code);
  await reopen();
  await button(page, '更多操作').click();
  await option(page, '发起审批').click();
  await button(page, '确定').click();
  await expect(text(page, '审批中')).toBeVisible();

  await actOutside(page, '商机审批通过', code);
  await reopen();
  await button(page, '更多操作').click();
  await option(page, '创建订单').click();
  await text(page, '线上签约').click();
  await page.getByLabel('添加现场授权人').click();
  await page.getByRole('checkbox').first().click();
  await button(page, '确认以上选择的授权人').click();
  await button(page, '创建订单').click();
  await expect(text(page, '待签约(线上)')).toBeVisible();
  // The back button skips the form.
  await button(page, '返回').click();
  await expect(text(page, code)).toBeVisible();
});
