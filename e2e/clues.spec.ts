import { expect } from '@playwright/test';
import { test } from './journey';
import { button, choose, field, option, tab, text } from './onScreen';
import { signIn } from './signIn';

test.use({ permissions: ['geolocation'], geolocation: { latitude: 31.17, longitude: 121.4 } });

test('a clue is entered, becomes an opportunity, and is listed as 交易进行中', async ({ page }) => {
  await signIn(page);
  await text(page, '线索').click();
  await button(page, '添加线索').click();

  await choose(page, '请选择客户名称');
  await text(page, '上海宏远建设工程有限公司').click();
  await expect(field(page, '客户联系人')).toHaveValue('王建国');
  await tab(page, '需求信息').click();
  await choose(page, '请选择日期');
  await button(page, '确定').click();
  await choose(page, '请选择省市区', '上海市', '上海市', '徐汇区');
  await text(page, '完成').click();
  await choose(page, '请选择具体地址');
  await button(page, '确认').click();
  await choose(page, '请选择', '高空作业平台', '剪叉式平台');
  await button(page, '提交').click();
  await expect(text(page, '待处理')).toBeVisible();

  // The opportunity's form is filled in from the clue. The user adds what is missing.
  await button(page, '转化商机').click();
  await choose(page, '请选择（创建必需）', '增值税专票');
  await choose(page, '请选择开票节点', '先付款后开票');
  await choose(page, '请选择（创建必需）');
  await text(page, '徐汇区产业园二期工程').click();
  await choose(page, '请选择（创建必需）', '土方');
  await button(page, '确定').click();
  await text(page, '出租方负责运送').click();
  await tab(page, '设备需求').click();
  await button(page, '更多操作').click();
  await option(page, '编辑').click();
  await field(page, '最大工作高度').fill('12');
  await field(page, '月租单价').fill('3000');
  await choose(page, '请选择（创建必需）');
  await button(page, '确定').click();
  await button(page, '保存').click();
  await button(page, '创建').click();
  await expect(text(page, '商机详情')).toBeVisible();

  await button(page, '返回').click();
  await expect(text(page, '交易进行中')).toBeVisible();
});
