import { globSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/** Gives the pictures that the page of a web build names the names under which the build keeps them. */
export function namePictures(folder: string) {
  const page = join(folder, 'index.html');
  const html = readFileSync(page, 'utf8').replace(/\/assets\/([\w/-]+)\.png/g, (path, name) => {
    const [picture] = globSync(`assets/${name}.*.png`, { cwd: folder });
    return picture ? `/${picture}` : path;
  });
  writeFileSync(page, html);
}
