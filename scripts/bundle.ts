import { join } from 'node:path';
import { provideEditorPage } from './editor-page.ts';
import { exportApp } from './export-app.ts';
import { publishedSettings } from './published-settings.ts';
import { findOpenedHost, sandboxOrigin } from './sandbox-origin.ts';
import { cache, root } from './settings.ts';

const isForWeb = process.argv.includes('--web');
const isPublished = isForWeb || process.argv.includes('--store');
const origin = isPublished ? undefined : sandboxOrigin(await findOpenedHost());
const settings = isPublished ? publishedSettings() : { EXPO_PUBLIC_SANDBOX_ORIGIN: origin };

console.log(`Building ${isForWeb ? 'the web application' : 'the Android and iOS bundles'} …`);
const output = join(cache, isForWeb ? 'website' : 'native');
await provideEditorPage();
await exportApp(join(root, 'apps/mobile'), isForWeb ? ['web'] : ['android', 'ios'], output, {
  settings,
});
console.log(`The files are in ${output}`);
if (origin) console.log(`They connect to ${origin}, unless the settings name another server.`);
