import { execFileSync } from 'node:child_process';
import { bundleOf } from './buildBundles';
import { test } from './journey';

const FOLDERS: Partial<Record<NodeJS.Platform, string>> = { darwin: 'osx-bin', win32: 'win64-bin' };

test.skip(
  process.platform === 'linux' && process.arch !== 'x64',
  'On Linux, the engine is available for x64 only.',
);

test("the phones' JavaScript engine, which supports less of the language than Node, compiles the bundle", ({
  system,
}) => {
  const engine = `node_modules/hermes-compiler/hermesc/${FOLDERS[process.platform] ?? 'linux64-bin'}/hermesc`;
  execFileSync(engine, ['-w', '-O0', '-emit-binary', '-out', `build/phones/${system}.hbc`, bundleOf(system)]);
});
