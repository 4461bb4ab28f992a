import { join } from 'node:path';
import { provideEditorPage } from './editor-page.ts';
import { exportApp } from './export-app.ts';
import { findOpenedHost, sandboxOrigin } from './sandbox-origin.ts';
import { cache, root } from './settings.ts';
import { storeSettings } from './store-settings.ts';

const isForStore = process.argv.includes('--store');
const origin = isForStore ? undefined : sandboxOrigin(await findOpenedHost());
const settings = isForStore ? storeSettings() : { EXPO_PUBLIC_SANDBOX_ORIGIN: origin };

console.log('Building the Android and iOS bundles …');
const output = join(cache, 'native');
await provideEditorPage();
await exportApp(join(root, 'apps/mobile'), ['android', 'ios'], output, { settings });
console.log(`The bundles are in ${output}`);
if (origin) console.log(`They connect to ${origin}, unless the settings name another server.`);
