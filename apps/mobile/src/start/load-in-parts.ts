import { sleep } from '@korvane/utils';

/** Modules to run one by one, dependencies first. */
const MODULES = [() => require('../store'), () => require('./clients'), () => require('./App')];

/** Runs the application's code in parts, so that the browser can handle input between them. */
export const loadInParts = async (): Promise<typeof import('./HeadlessApp')> => {
  for (const load of MODULES) {
    load();
    await sleep(0);
  }
  return require('./HeadlessApp');
};
