import { checkField } from '@/form/validateFormFields';
import { timesheetFields } from './timesheetFields';

test('the remark can have numbers in circles, arrows and the like, but no emojis', async () => {
  const check = (text: string) => checkField(timesheetFields({}, {}).remark, text, {});
  await expect(check('①更换滤芯 → 试机 ≥ 2小时 ★ 25℃ Ⅱ级 #3*4 ㊙‼')).resolves.toBeUndefined();
  for (const emoji of ['👍', '☀️', '✅', '1️⃣', '🇨🇳', '©️', '✔', '㊙️']) {
    await expect(check(`已完成${emoji}`)).rejects.toThrow('备注说明不能输入表情');
  }
});
