import { execFileSync, spawnSync } from 'node:child_process';
import { cpSync, mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { basename, join } from 'node:path';
import { EXPO } from './buildWeb';

interface ExpoPackage {
  packageName: string;
  projects: { sourceDir: string; modules: unknown[] }[];
}

/** Texts that the generated projects must contain, and what happens without them. */
const NEEDED = [
  {
    project: 'ios',
    file: 'Info.plist',
    text: 'UIApplicationSceneManifest',
    without: 'the iPhone app crashes at launch',
  },
  {
    project: 'android',
    file: 'MainApplication.kt',
    text: 'isOneShot() = true',
    without: 'a record may be stored twice',
  },
];

/** This module isn't built with Expo's plugin, but works: none of its return values need it. */
const WITHOUT_PLUGIN = ['expo-native-wechat'];

function missingTexts(copy: string): string[] {
  return NEEDED.filter(({ project, file, text }) => {
    // Expo generates the iOS project only on Macs and Linux.
    if (project === 'ios' && process.platform === 'win32') return false;
    const names = readdirSync(join(copy, project), { recursive: true, encoding: 'utf8' });
    const found = names.filter(name => basename(name) === file);
    return !found.some(name => readFileSync(join(copy, project, name), 'utf8').includes(text));
  }).map(({ file, text, without }) => `${file} lacks "${text}": ${without}`);
}

function modulesWithoutPlugin(): string[] {
  const args = ['node_modules/expo/bin/autolinking', 'resolve', '--platform', 'android', '--json'];
  const { modules } = JSON.parse(execFileSync(process.execPath, args, { encoding: 'utf8' })) as {
    modules: ExpoPackage[];
  };
  return modules
    .filter(({ packageName, projects }) =>
      projects.some(
        ({ sourceDir, modules }) =>
          modules.length > 0 &&
          !WITHOUT_PLUGIN.includes(packageName) &&
          !readFileSync(join(sourceDir, 'build.gradle'), 'utf8').includes("'expo-module-gradle-plugin'"),
      ),
    )
    .map(
      ({ packageName }) =>
        `${packageName} isn't built with Expo's Gradle plugin: the Android app crashes at launch`,
    );
}

/** Checks that both native projects can be generated. Works on a copy, as Expo edits files. */
const copy = mkdtempSync('build/native-');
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

const args = [EXPO, 'prebuild', '--no-install', '--platform', 'all'];
const { status } = spawnSync(process.execPath, args, { cwd: copy, stdio: 'inherit' });
const faults = status === 0 ? [...missingTexts(copy), ...modulesWithoutPlugin()] : [];
faults.forEach(fault => console.error(fault));
rmSync(copy, { recursive: true });
process.exit(faults.length ? 1 : (status ?? 1));
