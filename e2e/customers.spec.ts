import { expect } from '@playwright/test';
import { test } from './journey';
import { button, field, option, text } from './onScreen';
import { signIn } from './signIn';

const COMPANY = '上海澄川机电工程有限公司';

test('a BD searches for customers, creates one with a new enterprise, edits it and assigns it to a colleague', async ({
  page,
}) => {
  await signIn(page);
  await page.getByText('客户管理', { exact: true }).click();
  const total = page.getByText(/^共\d+个客户信息$/);
  const all = (await total.textContent()) ?? '';
  await field(page, '搜索').fill('宏远');
  await expect(total).toHaveText('共2个客户信息');
  await button(page, '清空').click();
  await expect(total).toHaveText(all);
  await button(page, '大区销售').click();
  await option(page, '华东大区').click();
  await option(page, '刘海波').click();
  await expect(total).not.toHaveText(all);
  await button(page, '刘海波').click();
  await page.getByRole('menuitem', { name: '全部' }).first().click();
  await expect(total).toHaveText(all);

  await page.getByRole('button', { name: '更多操作' }).first().click();
  await page.getByText('新建企业客户').click();

  const invoiceAddress = page.getByPlaceholder('（专票必填）请输入开票地址');
  await page.getByRole('tab', { name: '开票信息' }).click();
  await invoiceAddress.fill('人民路8号');
  await page.getByRole('tab', { name: '基本信息' }).click();

  // An enterprise that we do not know yet.
  await page.getByText('请选择所属企业（签署需要）').click();
  await page.getByText('添加所属企业').click();
  await page.getByPlaceholder('请输入企业名称').fill(COMPANY);
  await button(page, '确认添加').click();
  await expect(text(page, COMPANY)).toBeVisible();
  // The other tabs of the form have kept their values while another screen covered them.
  await expect(invoiceAddress).toHaveValue('人民路8号');

  await page.getByPlaceholder('请输入签署人姓名（签署需要）').fill('沈知行');
  await page.getByPlaceholder('请输入联系电话（签署需要）').fill('13812345678');
  await page.getByText('请选择客户来源').click();
  await option(page, '自主开发').click();
  await option(page, '陌生拜访').click();
  await page.getByText('选择详细地址（签署需要）').click();
  await expect(button(page, '定位')).toBeVisible();
  await page.mouse.click(200, 300);
  await expect(page.getByText(/\d号$/)).toBeVisible();
  await button(page, '确认').click();
  await button(page, '提交').click();

  await expect(page.getByText('新增成功')).toBeVisible();
  await expect(page.getByText('客户详情')).toBeVisible();
  await expect(page.getByText('陌生拜访').last()).toBeVisible();

  // After editing the customer, the user is back on its details.
  await button(page, '编辑').click();
  await page.getByText('选择客户级别').click();
  await option(page, 'A级').click();
  await button(page, '保存').click();
  await expect(page.getByText('编辑成功')).toBeVisible();
  await expect(page.getByText('A级').last()).toBeVisible();

  // Adds a colleague who assists with the customer.
  await button(page, '更多操作').click();
  await option(page, '设置协同BD').click();
  await page.getByText('添加', { exact: true }).click();
  await page.getByRole('checkbox', { name: /孙丽娜/ }).click();
  await button(page, '确认选择').click();
  await expect(page.getByText(/孙丽娜/)).toBeVisible();
  await button(page, '保存').click();
  await expect(page.getByText('客户详情')).toBeVisible();

  // The customer is now at the top of the list, where it can be assigned to a colleague.
  await button(page, '返回').click();
  const card = page.getByRole('link').filter({ hasText: COMPANY }).first();
  await expect(card).toBeVisible();
  await card.getByRole('button', { name: '更多操作' }).click();
  await page.getByText('转派', { exact: true }).click();
  await page.getByRole('dialog').getByRole('menuitem').first().click();
  await button(page, '确定').click();
  await expect(page.getByText('转派成功！')).toBeVisible();
});
