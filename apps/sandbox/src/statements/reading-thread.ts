import { parentPort } from 'node:worker_threads';
import { createMarket } from '../market/market.ts';
import { readStatement } from './read-statement.ts';

const market = createMarket();

parentPort?.on('message', async ({ content, ...received }) => {
  const parsed = await readStatement({ ...received, content: Buffer.from(content) }, market);
  parentPort?.postMessage(parsed);
});
