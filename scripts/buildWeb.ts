import { spawnSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync, statSync, utimesSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';

/** Builds that run at the same time need different folders. */
export const WEB_FOLDER = process.env.WEB_FOLDER ?? 'build/web';
const SOURCES = ['app', 'public', 'app.config.ts', 'metro.config.js', 'package-lock.json'];

/** Expo's command line tool, to be run by Node, as `spawn` can't execute the scripts in node_modules/.bin on Windows. */
export const EXPO = resolve('node_modules/expo/bin/cli');

/** The environment of builds that use the local gateway. They ignore .env, whose settings are for real phones. */
export const localEnv = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_DOTENV: '1' };

/** The time of the latest change in a file or folder. Deleting a file changes the time of its folder. */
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
 * The bundler makes the page run all code that several screens share before it shows anything, and that code grows with
 * each feature. So the page only links to it: app/platform/startApp.web.ts fetches it later, and importLater.js runs it
 * with the first screen.
 */
function deferSharedCode(page: string): void {
  const html = readFileSync(page, 'utf8');
  const later = html.replace(
    /<script src="([^"]*__common[^"]*)" defer><\/script>/,
    '<link as="script" href="$1" data-shared-code />',
  );
  writeFileSync(page, later);
}

/** Builds into a folder if the sources have changed since the last build. */
export function buildWhenChanged(folder: string, build: () => void): void {
  // The bundler empties the folder first, so this file exists only after a complete build.
  const mark = join(folder, 'built');
  if (existsSync(mark) && statSync(mark).mtimeMs > Math.max(...SOURCES.map(latestChange))) return;
  const start = new Date();
  build();
  writeFileSync(mark, '');
  // The build may have missed changes that were made while it ran.
  utimesSync(mark, start, start);
}

export const buildWeb = (): void =>
  buildWhenChanged(WEB_FOLDER, () => {
    console.log('Building the browser app …');
    exportWeb(WEB_FOLDER);
  });
