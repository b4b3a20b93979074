import { signedIn } from '@gateway/signedIn';
import { api } from '@/api/api';
import { userStore } from '@/stores/userStore';
import { consoleLines, startCapture } from './capture';

test('requests are logged with their path, status, code and message, but without the token and user input', async () => {
  startCapture();
  const gateway = await signedIn();
  await api.customer.listNew({ page: 1, size: 10, unionSearch: '王建国' });
  await api.customer.detailsNew({ id: '13916000000' }).catch(() => undefined);
  gateway.loseResponse('customer.listNew');
  await api.customer.listNew({ page: 1, size: 10 }).catch(() => undefined);
  $warn('[Page]', new Error('closed'), { step: 2 });
  await Promise.resolve();

  const all = consoleLines.map(({ level, text }) => `${level} ${text}`);
  expect(all).toEqual(
    expect.arrayContaining([
      expect.stringMatching(/^info server\/\S+ 200$/),
      expect.stringMatching(/^error .* \/server\/\S+ .* 200 \d+ 记录不存在/),
      expect.stringMatching(/^info .* \/server\/\S+ Network Error$/),
      'warn Global: [Page] closed {"step":2}',
    ]),
  );
  for (const secret of [userStore.authorization, '王建国', '13916000000']) {
    expect(all.join()).not.toContain(secret);
  }
});
