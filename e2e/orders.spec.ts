import { expect, type Page } from '@playwright/test';
import { test } from './journey';
import { addPicture, button, option, actOutside, text } from './onScreen';
import { signIn } from './signIn';

async function act(page: Page, name: string) {
  await button(page, '更多操作').click();
  await option(page, name).click();
}

/** Uploads the signed order, or two papers if there is a framework contract, too, and submits them for approval. */
async function signOnPaper(page: Page, { papers = 1 } = {}) {
  await act(page, '上传签约文件');
  for (let paper = 0; paper < papers; paper++) {
    await page.getByText('上传文件', { exact: true }).nth(paper).click();
    await addPicture(page, '拍照');
    await page.getByText('请选择日期', { exact: true }).first().click();
    await button(page, '确定').click();
  }
  await button(page, '确认并提交审批').click();
  await expect(text(page, '已提交审批')).toBeVisible();
}

async function openOrder(page: Page, code: string) {
  await text(page, '订单').click();
  await page.getByPlaceholder('可输入客户名称').fill(code);
  await text(page, code).click();
}

test('an order is signed online: the BD starts it, the customer signs, and the list shows it', async ({
  page,
}) => {
  await signIn(page);
  await openOrder(page, 'DD350006');
  await act(page, '发起签约');
  await text(page, '线上签约').click();
  await expect(text(page, '客户线上签约')).toBeVisible();
  await button(page, '通知客户签约').click();
  await expect(page.getByText('订单已推送到客户APP')).toBeVisible();
  await expect(text(page, '待签约(线上)')).toBeVisible();

  await actOutside(page, '线上签署订单', '350006');
  await button(page, '返回').click();
  await text(page, 'DD350006').click();
  await expect(text(page, '已签约(线上)')).toBeVisible();
});

test('an order that was signed on paper is valid once it has been approved', async ({ page }) => {
  await signIn(page);
  await openOrder(page, 'DD350008');
  await signOnPaper(page);
  await expect(text(page, '审批中(线下)')).toBeVisible();

  await actOutside(page, '订单纸质件审批通过', '350008');
  await button(page, '返回').click();
  await text(page, 'DD350008').click();
  await expect(text(page, '已签约(线下)')).toBeVisible();
  await expect(button(page, '查看上传的签约文件')).toBeVisible();
});

test('an order is created from an approved joint venture, and signed on paper', async ({ page }) => {
  await signIn(page);
  await text(page, '商机').click();
  await page.getByPlaceholder('搜索商机编码或客户').fill('SJ340061');
  await text(page, 'SJ340061').click();
  await button(page, '创建订单').click();
  await page.getByPlaceholder('填写出租方联系人').fill('林小芳');
  await page.getByPlaceholder('填写联系人电话').fill('13900001111');
  await page.getByLabel('添加现场授权人').click();
  await page.getByRole('checkbox').first().click();
  await button(page, '确认以上选择的授权人').click();
  await button(page, '创建订单').click();
  await expect(text(page, '创建成功')).toBeVisible();

  await button(page, '查看订单').click();
  await signOnPaper(page, { papers: 2 });
  await actOutside(page, '订单纸质件审批通过', '370002');

  // The back button skips the form.
  await button(page, '返回').click();
  await button(page, '查看订单').click();
  await expect(text(page, '已签约')).toBeVisible();
  await button(page, '查看上传的签约文件').click();
  await expect(text(page, '租赁合同')).toBeVisible();
});
