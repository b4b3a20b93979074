import { execFileSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { buildWhenChanged, EXPO, localEnv } from '../scripts/buildWeb';

export type System = 'android' | 'ios';

const FOLDER = 'build/phones/bundles';
const METADATA = join(FOLDER, 'metadata.json');

/** The server's address in these bundles. A release for phones can't be built without one. */
export const SERVER = 'https://server.example';

/** The path of a system's bundle, which contains readable JavaScript. */
export function bundleOf(system: System): string {
  const metadata = JSON.parse(readFileSync(METADATA, 'utf8')) as {
    fileMetadata: Record<System, { bundle: string }>;
  };
  return join(FOLDER, metadata.fileMetadata[system].bundle);
}

/** Builds the bundles for phones if their sources have changed since the last build. */
export default function buildBundles(): void {
  buildWhenChanged(FOLDER, () => {
    const readable = ['--no-bytecode', '--no-minify'];
    const args = [EXPO, 'export', '-p', 'android', '-p', 'ios', ...readable, '--output-dir', FOLDER];
    execFileSync(process.execPath, args, {
      // The bundler's output appears only if the build fails.
      stdio: 'pipe',
      env: {
        ...localEnv,
        EXPO_PUBLIC_GATEWAY_URL_PROD: `${SERVER}/api/`,
        EXPO_PUBLIC_WEB_URL_PROD: SERVER,
        // Used for every address without a setting of its own.
        EXPO_PUBLIC_GATEWAY_ORIGIN: SERVER,
        EXPO_PUBLIC_PUSH_KEY: 'push',
      },
    });
  });
}
