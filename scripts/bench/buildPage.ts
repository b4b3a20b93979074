import { cpSync, mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { exportWeb } from '../buildWeb';

/** Builds a page of this folder as an app of its own, and returns the folder with the result. */
export function buildPage(name: string): string {
  const project = join('build/bench', name);
  const files = {
    'package.json': JSON.stringify({ name: name.toLowerCase(), main: 'index.ts' }),
    'app.json': JSON.stringify({ expo: { name, slug: name, web: { bundler: 'metro', output: 'single' } } }),
    'tsconfig.json': JSON.stringify({ compilerOptions: { paths: { '@/*': ['../../../app/*'] } } }),
    'metro.config.js': `
      const config = require('expo/metro-config').getDefaultConfig(__dirname);
      config.watchFolders = ['app', 'scripts', 'node_modules'].map(folder => '${process.cwd()}/' + folder);
      config.transformer.getTransformOptions = require('${process.cwd()}/metro.config.js').transformer.getTransformOptions;
      module.exports = config;`,
    'index.ts': `
      import { registerRootComponent } from 'expo';
      import { hideSplash } from '@/platform/splash';
      import { ${name} } from '../../../scripts/bench/${name}';
      registerRootComponent(${name});
      hideSplash();`,
  };
  mkdirSync(project, { recursive: true });
  for (const [file, text] of Object.entries(files)) writeFileSync(join(project, file), text);
  cpSync('public', join(project, 'public'), { recursive: true });
  exportWeb(join(project, 'web'), project);
  return join(project, 'web');
}
