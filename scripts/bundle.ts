import { join } from 'node:path';
import { provideEditorPage } from './editor-page.ts';
import { exportApp } from './export-app.ts';
import { findOpenedHost, sandboxOrigin } from './sandbox-origin.ts';
import { cache, root } from './settings.ts';

const origin = sandboxOrigin(await findOpenedHost());
console.log('Building the Android and iOS bundles …');
const output = join(cache, 'native');
await provideEditorPage();
await exportApp(join(root, 'apps/mobile'), ['android', 'ios'], output, {
  settings: { EXPO_PUBLIC_SANDBOX_ORIGIN: origin },
});
console.log(
  `The bundles are in ${output}\nThey connect to ${origin}, unless the settings name another server.`,
);
