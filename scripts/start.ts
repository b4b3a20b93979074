/*
 * Builds the web app first, then serves its folder and prints the address and sample accounts once
 * the server promise resolves.
 */
import { startServer } from '../gateway/server';
import { buildWeb, WEB_FOLDER } from './buildWeb';

/**
 * 8080 applies only when PORT is unset.
 */
const port = Number(process.env.PORT ?? 8080);

buildWeb();
void startServer({ port, folder: WEB_FOLDER }).then(() =>
  console.log(`
  澜栖运营端   http://localhost:${port}

  13800000001  sales BD                  picture code  2468
  13800000002  merchant BD               SMS code      123456
  13800000003  delivery BD
  13800000004  without business tabs

  What people outside the app do:   http://localhost:${port}/outside
`),
);
