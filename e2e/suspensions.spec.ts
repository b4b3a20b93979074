import { expect } from '@playwright/test';
import { test } from './journey';
import { button, choose, field, option, actOutside, text } from './onScreen';
import { signIn } from './signIn';

test('a suspension is requested for a customer, approved, signed, and agreed with the merchant', async ({
  page,
  browser,
}) => {
  await signIn(page);
  await text(page, '订单').click();
  await page.getByPlaceholder('可输入客户名称').fill('DD350001');
  await text(page, 'DD350001').click();
  await button(page, '更多操作').click();
  await option(page, '设备报停').click();
  await text(page, '客户原因报停').click();

  await field(page, '现场联系人').click();
  await text(page, /^林小芳，/).click();
  await field(page, '报停原因说明').fill('安全检查，全场停工');
  for (let times = 0; times < 2; times++) {
    await choose(page, '请选择日期');
    await button(page, '确定').click();
  }
  await choose(page, '请选择报停原因', '停工检查');
  await page.getByRole('checkbox', { name: /^SN/, disabled: false }).first().click();
  await button(page, '提交').click();
  await expect(text(page, '客户报停提交成功')).toBeVisible();
  await button(page, '发起审批').click();
  await expect(text(page, '审核中')).toBeVisible();
  const code = ((await text(page, /^报停编码：/).textContent()) ?? '').replace('报停编码：', '');

  await actOutside(page, '报停审批通过', code);
  await actOutside(page, '客户签署报停', code);

  // The delivery BD arranges the suspension with the merchant, for whom it may last longer.
  const delivery = await browser.newPage();
  await signIn(delivery, '13800000003');
  await text(delivery, '报停').click();
  await delivery.getByPlaceholder('搜索客户名称、编码').fill(code);
  await expect(text(delivery, '共1条客户报停')).toBeVisible();
  await text(delivery, '上海宏远建设工程有限公司').click();
  await expect(text(delivery, '已签署')).toBeVisible();
  await expect(text(delivery, '设备报停协议.pdf')).toBeVisible();
  await text(delivery, '1条').click();
  await text(delivery, '待处理').click();
  await button(delivery, '提交至商户').click();
  await button(delivery, /^报停结束时间，/).click();
  // Changes the month, as its wheel continues into the next year. The other wheels may already be at their end.
  await delivery.getByRole('spinbutton').first().press('ArrowDown');
  await button(delivery, '确定').click();
  await button(delivery, '确认提交').click();
  await expect(text(delivery, '与客户报停不一致，')).toBeVisible();
  await button(delivery, '提交').click();
  await expect(text(delivery, '待商户确认')).toBeVisible();
  const merchants = ((await text(delivery, /^报停编码：/).textContent()) ?? '').replace('报停编码：', '');
  await actOutside(page, '商户确认报停', merchants);
  await button(delivery, '返回').click();
  await text(delivery, '待商户确认').click();
  await expect(text(delivery, '已确认')).toBeVisible();
});
