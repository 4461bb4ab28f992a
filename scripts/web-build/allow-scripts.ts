import { createHash } from 'node:crypto';
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { importSource } from './import-source.ts';

const INLINE_SCRIPT = /(?<=<script>)[\s\S]*?(?=<\/script>)/g;

/**
 * Lets the page, and the frames whose HTML it provides, only run the inline scripts of this build, so
 * that a script in the text of another user couldn't run. The policy is a part of the page, because
 * its hashes change with the build. Which scripts may be loaded is up to the web server's header.
 *
 * A script adds the policy: behind an element in the HTML, Chromium would load no script in advance.
 */
export async function allowScripts(project: string, folder: string): Promise<void> {
  const page = join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  const components = join(project, 'src/components');
  const { PAGE_CODE } = await importSource(join(components, 'editor/page-code.js'));
  const frames = await importSource(join(components, 'web-view/frame-messages.ts'));
  const withFrameMessages = frames.withFrameMessages as (html: string) => string;

  const scripts = [html, withFrameMessages(`<script>${PAGE_CODE}</script>`)]
    .flatMap((text) => text.match(INLINE_SCRIPT) ?? [])
    .map((script) => `'sha256-${createHash('sha256').update(script).digest('base64')}'`);
  const policy = `script-src http: https: blob: 'unsafe-eval' ${scripts.join(' ')}`;
  const addition = `<script>
    document.head.append(Object.assign(document.createElement('meta'), {
      httpEquiv: 'Content-Security-Policy',
      content: "${policy}",
    }));
  </script>`;
  writeFileSync(
    page,
    html.replace('<script>', (first) => addition + first),
  );
}
