import { spawn } from 'node:child_process';

/** The checks that have to pass before a change is merged. Checks in the same group run at the same time. */
const CHECKS: Record<string, string>[] = [
  {
    formatting: 'prettier --check .',
    types: 'tsc --noEmit',
    lint: 'eslint . --max-warnings 0',
    'unused code': 'knip && npx knip --production',
    'unit and screen tests': 'jest --silent --maxWorkers=50%',
  },
  {
    journeys: 'playwright test',
    'phone journeys': 'playwright test -c phones',
  },
  { 'native projects': 'tsx scripts/prebuild.ts' },
];

const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', FORCE_COLOR: '0' };

/** Runs a check, and prints its output once it has ended, so that the lines of two checks don't mix. */
function run(name: string, command: string): Promise<boolean> {
  const start = Date.now();
  return new Promise(resolve => {
    // On Windows only a shell finds npx.
    const check = spawn(`npx ${command}`, { env, shell: true, stdio: ['ignore', 'pipe', 'pipe'] });
    let output = '';
    check.stdout.on('data', text => (output += text));
    check.stderr.on('data', text => (output += text));
    check.on('close', code => {
      const seconds = Math.round((Date.now() - start) / 1000);
      console.log(`\n── ${name}: ${code === 0 ? 'passed' : 'FAILED'} in ${seconds} s`);
      if (code !== 0 || name.includes('tests') || name.includes('journeys')) console.log(output.trim());
      resolve(code === 0);
    });
  });
}

async function runAll(): Promise<void> {
  const results: boolean[] = [];
  for (const row of CHECKS) {
    const checks = Object.entries(row).map(([name, command]) => run(name, command));
    results.push(...(await Promise.all(checks)));
  }
  const failed = results.filter(passed => !passed).length;
  console.log(`\nchecks: ${results.length - failed} passed, ${failed} failed`);
  process.exitCode = failed ? 1 : 0;
}

void runAll();
