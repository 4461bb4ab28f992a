import { connections } from './connection-operations.ts';
import { importOptions } from './import-options.ts';
import { wallets } from './wallets.ts';

/** The subjects that import portfolios. */
export const connecting = [connections, importOptions, wallets];
