import { parentPort } from 'node:worker_threads';
import { createMarket } from '../market/market.ts';
import { readStatement } from './read-statement.ts';

const market = createMarket();

parentPort?.on('message', async ({ content, type }) => {
  parentPort?.postMessage(await readStatement(Buffer.from(content), type, market));
});
