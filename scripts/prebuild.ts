import { spawnSync } from 'node:child_process';
import { cpSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

/** The native configuration is sound when both native projects can be made from it. Done on a copy, as it edits files. */
const copy = mkdtempSync(join(tmpdir(), 'field-console-'));
for (const name of [
  'app',
  'app.config.ts',
  'build/pictures',
  'package.json',
  'scripts/native',
  'tsconfig.json',
]) {
  cpSync(name, join(copy, name), { recursive: true });
}
symlinkSync(join(process.cwd(), 'node_modules'), join(copy, 'node_modules'));

const args = ['expo', 'prebuild', '--no-install', '--platform', 'all'];
const { status } = spawnSync('npx', args, { cwd: copy, stdio: 'inherit' });
rmSync(copy, { recursive: true });
process.exit(status ?? 1);
