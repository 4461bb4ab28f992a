import { globSync, readFileSync } from 'node:fs';
import type { Platform } from './device/host.ts';

/** Returns the path of a bundle without the services' native code, or with it. */
export const findBundle = (build: 'plain' | 'services', platform: Platform) => {
  const folder = `${process.env.PHONE_BUNDLES}/${build}/_expo/static/js/${platform}`;
  const [bundle] = globSync(`${folder}/*.js`);
  if (!bundle) throw new Error('There is no bundle. Run `npm test -- phones`, which builds it.');
  return bundle;
};

/** Returns the names of the packages from which the bundle contains code. */
export const listPackages = (bundle: string): Set<string> => {
  const { sections } = JSON.parse(readFileSync(`${bundle}.map`, 'utf8')) as SourceMap;
  const sources = sections.flatMap(({ map }) => map.sources);
  return new Set(
    sources.flatMap((source) => /.*\/node_modules\/((?:@[^/]+\/)?[^/]+)/.exec(source)?.[1] ?? []),
  );
};

interface SourceMap {
  sections: { map: { sources: string[] } }[];
}
