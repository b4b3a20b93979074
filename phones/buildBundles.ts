import { execFileSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { buildWhenChanged, EXPO, localEnv } from '../scripts/buildWeb';

export type System = 'android' | 'ios';

const FOLDER = 'build/phones/bundles';
const METADATA = join(FOLDER, 'metadata.json');

/** The operator's addresses in these bundles. Phones have no release without them. */
export const OPERATOR = 'https://operator.example';

/** The bundle of one system, as JavaScript that can be read. */
export function bundleOf(system: System): string {
  const metadata = JSON.parse(readFileSync(METADATA, 'utf8')) as {
    fileMetadata: Record<System, { bundle: string }>;
  };
  return join(FOLDER, metadata.fileMetadata[system].bundle);
}

/** Builds what phones run when its sources changed since the last time. */
export default function buildBundles(): void {
  buildWhenChanged(FOLDER, () => {
    const readable = ['--no-bytecode', '--no-minify'];
    const args = [EXPO, 'export', '-p', 'android', '-p', 'ios', ...readable, '--output-dir', FOLDER];
    execFileSync(process.execPath, args, {
      // What the bundler has to say shows if it fails.
      stdio: 'pipe',
      env: {
        ...localEnv,
        EXPO_PUBLIC_GATEWAY_URL_PROD: `${OPERATOR}/api/`,
        EXPO_PUBLIC_WEB_URL_PROD: OPERATOR,
        // Whatever has no setting of its own.
        EXPO_PUBLIC_GATEWAY_ORIGIN: OPERATOR,
        EXPO_PUBLIC_PUSH_KEY: 'push',
      },
    });
  });
}
