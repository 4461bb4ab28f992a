import { webOptimisations } from './export-app.ts';
import { provideBuild } from './kept-build.ts';
import { publicSettings } from './settings.ts';

/** The folder of the web application, which is built if it is out of date. */
export function provideWebBundle(before?: () => void): Promise<string> {
  const settings = { ...publicSettings(), ...webOptimisations() };
  return provideBuild('web', { platforms: ['web'], settings }, { before });
}
