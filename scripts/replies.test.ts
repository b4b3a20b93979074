/*
 * Fails when the JSON on disk differs by even one character from what the types yield now.
 */
import { readFileSync } from 'node:fs';
import { REPLIES, writeReplies } from './replies';

test('replies.json matches the declared endpoints (`npm run replies` updates it)', async () => {
  expect(readFileSync(REPLIES, 'utf8')).toBe(await writeReplies());
});
