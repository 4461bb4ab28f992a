import { sleep } from '@korvane/utils';

/** What the rest stands on, so each finds the former ones there. */
const PARTS = [() => require('../store'), () => require('./clients'), () => require('./App')];

/** Runs the application's code in parts, between which a browser answers whoever is reading already. */
export const loadInParts = async (): Promise<typeof import('./HeadlessApp')> => {
  for (const load of PARTS) {
    load();
    await sleep(0);
  }
  return require('./HeadlessApp');
};
