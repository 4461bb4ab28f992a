import { globSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/** Replaces the paths of pictures in the page by those of the build, which contain a hash. */
export function namePictures(folder: string) {
  const page = join(folder, 'index.html');
  const html = readFileSync(page, 'utf8').replace(/\/assets\/([\w/-]+)\.png/g, (path, name) => {
    const [picture] = globSync(`assets/${name}.*.png`, { cwd: folder });
    return picture ? `/${picture}` : path;
  });
  writeFileSync(page, html);
}
