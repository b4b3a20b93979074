import { spawnSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync, statSync, utimesSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';

/** Two builds side by side each need a folder of their own. */
export const WEB_FOLDER = process.env.WEB_FOLDER ?? 'build/web';
const SOURCES = ['app', 'public', 'app.config.ts', 'metro.config.js', 'package-lock.json'];

/** Expo's own tool, for Node to run: what npm leaves in node_modules/.bin is no program on Windows. */
export const EXPO = resolve('node_modules/expo/bin/cli');

/** For builds that are tried here, against the local gateway. What .env names is there for real phones. */
export const localEnv = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_DOTENV: '1' };

/** The newest change in a file or folder; a deleted file shows in the time of its folder. */
function latestChange(path: string): number {
  if (!existsSync(path)) return 0;
  const stat = statSync(path);
  const inside = stat.isDirectory() ? readdirSync(path).map(name => latestChange(join(path, name))) : [];
  return Math.max(stat.mtimeMs, ...inside);
}

/** Builds the browser app of a project into a folder. */
export function exportWeb(folder: string, project = '.'): void {
  const args = [EXPO, 'export', '--platform', 'web', '--output-dir', resolve(folder)];
  const { status } = spawnSync(process.execPath, args, {
    cwd: project,
    stdio: ['ignore', 'ignore', 'inherit'],
    env: localEnv,
  });
  if (status !== 0) throw new Error('The browser app could not be built.');
  deferSharedCode(join(folder, 'index.html'));
}

/**
 * The bundler has the page run what several screens share before anything is shown, more with each feature. Here the
 * page only names it: app/platform/startApp.web.ts fetches it later, and importLater.js runs it with the first screen.
 */
function deferSharedCode(page: string): void {
  const html = readFileSync(page, 'utf8');
  const later = html.replace(
    /<script src="([^"]*__common[^"]*)" defer><\/script>/,
    '<link as="script" href="$1" data-shared-code />',
  );
  writeFileSync(page, later);
}

/** Builds into a folder when the sources changed since the last time. */
export function buildWhenChanged(folder: string, build: () => void): void {
  // The bundler empties the folder first: this is there only after a build that nobody broke off.
  const mark = join(folder, 'built');
  if (existsSync(mark) && statSync(mark).mtimeMs > Math.max(...SOURCES.map(latestChange))) return;
  const start = new Date();
  build();
  writeFileSync(mark, '');
  // What changed meanwhile may have come too late.
  utimesSync(mark, start, start);
}

export const buildWeb = (): void =>
  buildWhenChanged(WEB_FOLDER, () => {
    console.log('Building the browser app …');
    exportWeb(WEB_FOLDER);
  });
