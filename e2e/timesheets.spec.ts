import { expect } from '@playwright/test';
import { test } from './journey';
import { button, field, option, text } from './onScreen';
import { signIn } from './signIn';

test('one timesheet is approved and corrected, another one rejected with a reason', async ({ page }) => {
  await signIn(page);
  await text(page, '台班单管理').click();
  const waiting = text(page, '待审核');
  await waiting.click();
  await button(page, '审核通过').click();
  await button(page, '确定通过').click();
  await button(page, '更多操作').click();
  await option(page, '修改').click();
  await field(page, '备注说明').fill('已与现场核对');
  await button(page, '提交台班单').click();
  await expect(text(page, '提交成功')).toBeVisible();
  await button(page, '确定').click();
  await expect(text(page, '已与现场核对')).toBeVisible();

  await button(page, '返回').click();
  await waiting.click();
  await button(page, '驳回').click();
  await page.getByPlaceholder('请输入驳回原因').fill('没有现场签字');
  await button(page, '驳回').click();
  await button(page, '确定').click();
  await button(page, '返回').click();
  await expect(text(page, '没有现场签字')).toBeVisible();
});
