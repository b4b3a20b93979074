import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { buildWhenChanged } from './buildWeb';

test('a build that was broken off is made anew, whatever it has left; a finished one serves again', () => {
  const folder = mkdtempSync(join(tmpdir(), 'build-'));
  const build = jest.fn(() => {
    for (const file of ['index.html', 'metadata.json']) writeFileSync(join(folder, file), '');
    if (build.mock.calls.length === 1) throw new Error('broken off');
  });
  expect(() => buildWhenChanged(folder, build)).toThrow('broken off');
  buildWhenChanged(folder, build);
  buildWhenChanged(folder, build);
  expect(build).toHaveBeenCalledTimes(2);
  rmSync(folder, { recursive: true });
});
