import { connections } from './connection-operations.ts';
import { importOptions } from './import-options.ts';
import { wallets } from './wallets.ts';

/** Everything that fills portfolios from elsewhere. */
export const connecting = [connections, importOptions, wallets];
