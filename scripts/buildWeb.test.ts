import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { buildWhenChanged } from './buildWeb';

test('an interrupted build is repeated, whatever files it has left; a finished one is reused', () => {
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
