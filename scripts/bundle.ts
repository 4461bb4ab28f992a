import { join } from 'node:path';
import { exportApp } from './export-app.ts';
import { cache, root } from './settings.ts';

console.log('Building the Android and iOS bundles …');
const output = join(cache, 'native');
await exportApp(join(root, 'apps/mobile'), ['android', 'ios'], output);
console.log(`The bundles are in ${output}`);
