import { execFileSync, spawnSync } from 'node:child_process';
import { cpSync, mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { basename, join } from 'node:path';
import { EXPO } from './buildWeb';

interface ExpoPackage {
  packageName: string;
  projects: { sourceDir: string; modules: unknown[] }[];
}

/** What has to stand in the projects that were made. */
const NEEDED = [
  {
    project: 'ios',
    file: 'Info.plist',
    text: 'UIApplicationSceneManifest',
    without: 'iPhones end the app at launch',
  },
  {
    project: 'android',
    file: 'MainApplication.kt',
    text: 'isOneShot() = true',
    without: 'a record may be stored twice',
  },
];

/** Built in another way, and sound: nothing that it returns needs the plugin. */
const WITHOUT_PLUGIN = ['expo-native-wechat'];

function missingTexts(copy: string): string[] {
  return NEEDED.filter(({ project, file, text }) => {
    // Expo makes that one on Macs and Linux only.
    if (project === 'ios' && process.platform === 'win32') return false;
    const names = readdirSync(join(copy, project), { recursive: true, encoding: 'utf8' });
    const found = names.filter(name => basename(name) === file);
    return !found.some(name => readFileSync(join(copy, project, name), 'utf8').includes(text));
  }).map(({ file, text, without }) => `${file} lacks "${text}": ${without}`);
}

function unsoundModules(): string[] {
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
    .map(({ packageName }) => `${packageName} isn't built by Expo's plugin: Android ends the app at launch`);
}

/** The native configuration is sound when both native projects can be made from it. Done on a copy, as it edits files. */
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
const faults = status === 0 ? [...missingTexts(copy), ...unsoundModules()] : [];
faults.forEach(fault => console.error(fault));
rmSync(copy, { recursive: true });
process.exit(faults.length ? 1 : (status ?? 1));
