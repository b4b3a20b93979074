import { spawn } from 'node:child_process';
import { startServer } from '../gateway/server';
import { EXPO, localEnv } from './buildWeb';

const port = Number(process.env.PORT ?? 8080);
const gatewayPort = port + 1;
const gateway = `http://localhost:${gatewayPort}`;

/** Like the gateway, Metro can be reached only from this machine unless HOST is set. */
const reach = process.env.HOST ? [] : ['--localhost'];

/** Starts the app with hot reload. Metro serves the app, so the gateway needs a port of its own. */
async function dev(): Promise<void> {
  await startServer({ port: gatewayPort, appOrigin: `http://localhost:${port}` });
  const metro = spawn(process.execPath, [EXPO, 'start', '--port', String(port), ...reach], {
    stdio: 'inherit',
    env: { ...localEnv, EXPO_PUBLIC_GATEWAY_ORIGIN: gateway },
  });
  metro.on('exit', code => process.exit(code ?? 0));
  console.log(`
  澜栖运营端                        http://localhost:${port}
  What people outside the app do:   ${gateway}/outside
`);
}

void dev();
