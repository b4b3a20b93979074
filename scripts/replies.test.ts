import { readFileSync } from 'node:fs';
import { REPLIES, writeReplies } from './replies';

test('the table of replies says what is declared: `npm run replies` brings it up to date', async () => {
  expect(readFileSync(REPLIES, 'utf8')).toBe(await writeReplies());
});
