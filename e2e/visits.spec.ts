import { expect } from '@playwright/test';
import { test } from './journey';
import { addPicture, button, option } from './onScreen';
import { signIn } from './signIn';

test.use({ permissions: ['geolocation'], geolocation: { latitude: 31.17, longitude: 121.4 } });

test('a BD records a visit with its place and purpose, and finds it on the customer’s page', async ({
  page,
}) => {
  await signIn(page);
  await page.getByText('拜访记录', { exact: true }).click();
  await button(page, '更多操作').click();
  await option(page, '拜访客户').click();

  await page.getByText('请选择拜访客户').click();
  await page.getByText('杭州恒泰建筑劳务有限公司').click();
  await page.getByText('请选择拜访目的').click();
  await option(page, '了解需求').click();
  await button(page, '确定').click();
  await page.getByPlaceholder('填写描述/总结').fill('需要两台汽车吊，周五前报价。');
  await page.getByText('上传图片').click();
  await addPicture(page, '拍照');
  await expect(button(page, '所在位置')).not.toContainText('定位中');
  await button(page, '提交').click();
  await expect(page.getByText('新增成功')).toBeVisible();
  await expect(page.getByText('拜访详情')).toBeVisible();

  // The visit is now at the top of the list, where its title opens the customer.
  await button(page, '返回').click();
  const card = page.getByRole('link').filter({ hasText: '周五前报价' });
  await card.getByRole('link', { name: '杭州恒泰建筑劳务有限公司' }).click();
  await page.getByRole('tab', { name: '拜访' }).last().click();
  await expect(page.getByText('需要两台汽车吊，周五前报价。').last()).toBeVisible();
});
