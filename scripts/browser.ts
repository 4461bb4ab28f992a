import { accessSync, constants, statSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { run } from './processes.ts';
import { UserError } from './user-error.ts';

const COMMANDS = [
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'microsoft-edge',
];

const MAC_APPLICATIONS = [
  'Google Chrome.app/Contents/MacOS/Google Chrome',
  'Chromium.app/Contents/MacOS/Chromium',
  'Microsoft Edge.app/Contents/MacOS/Microsoft Edge',
];

const WINDOWS_PROGRAMS = [
  'Google/Chrome/Application/chrome.exe',
  'Chromium/Application/chrome.exe',
  'Microsoft/Edge/Application/msedge.exe',
];

/** The path of a browser for tests and measurements; installs one where the system allows it. */
export async function provideBrowser(): Promise<string> {
  const chosen = process.env.KORVANE_BROWSER;
  if (chosen) {
    if (isExecutable(chosen)) return chosen;
    throw new UserError(`KORVANE_BROWSER names ${chosen}, which is not a program.`);
  }
  const found = findBrowser() ?? (await installBrowser());
  if (found) {
    await provideEmojis();
    return found;
  }
  throw new UserError(
    'No Chromium, Chrome or Edge found. Install one, or name its program in the setting KORVANE_BROWSER.',
  );
}

function findBrowser(): string | undefined {
  return candidates().find(isExecutable);
}

function candidates(): string[] {
  const { env, platform } = process;
  if (platform === 'darwin') {
    const folders = ['/Applications', join(env.HOME ?? '', 'Applications')];
    return folders.flatMap((folder) => MAC_APPLICATIONS.map((name) => join(folder, name)));
  }
  if (platform === 'win32') {
    const folders = [env.ProgramFiles, env['ProgramFiles(x86)'], env.LOCALAPPDATA];
    return folders.flatMap((folder) =>
      folder ? WINDOWS_PROGRAMS.map((name) => join(folder, name)) : [],
    );
  }
  return COMMANDS.flatMap(candidatesFor);
}

function candidatesFor(command: string): string[] {
  const searchPath: string = process.env.PATH ?? '';
  const folders = searchPath.split(delimiter).filter(Boolean);
  return folders.map((folder) => join(folder, command));
}

function isExecutable(path: string): boolean {
  try {
    accessSync(path, constants.X_OK);
    return statSync(path).isFile();
  } catch {
    return false;
  }
}

async function installBrowser(): Promise<string | undefined> {
  if (!mayInstall()) return undefined;
  console.log('Installing Chromium, since there is no browser for the tests …');
  await install('chromium');
  return findBrowser();
}

/** Installs a font with emojis, which reactions need. The tests also run without one. */
async function provideEmojis(): Promise<void> {
  if (!mayInstall() || (await hasEmojis())) return;
  console.log('Installing a font with emojis …');
  // `fontconfig` provides fc-list, which finds the font the next time.
  await install('fonts-noto-color-emoji', 'fontconfig').catch((error: Error) =>
    console.warn(`${error.message}\nReactions will be drawn as boxes.`),
  );
}

/** The programs that `e2e/engines.ts` starts, and the Debian packages that contain them. */
const ENGINE_PACKAGES = {
  'firefox-esr': 'firefox-esr',
  openbox: 'openbox',
  WebKitWebDriver: 'webkit2gtk-driver',
  Xvfb: 'xvfb',
};

/** Installs Firefox and Safari's engine. Where that isn't possible, their tests are skipped. */
export async function provideOtherEngines(): Promise<void> {
  const missing = Object.entries(ENGINE_PACKAGES).filter(
    ([program]) => !candidatesFor(program).some(isExecutable),
  );
  if (missing.length === 0 || !mayInstall()) return;
  console.log('Installing browsers with other engines …');
  await install(...missing.map(([, name]) => name)).catch((error: Error) =>
    console.warn(error.message),
  );
}

async function hasEmojis(): Promise<boolean> {
  const { output } = await run('fc-list', [':charset=1f680']).catch(() => ({ output: '' }));
  return output.trim() !== '';
}

const mayInstall = () =>
  process.platform === 'linux' &&
  process.getuid?.() === 0 &&
  candidatesFor('apt-get').some(isExecutable);

async function install(...names: string[]): Promise<void> {
  await apt('update');
  await apt('install', '--yes', '--no-install-recommends', ...names);
}

async function apt(...args: string[]): Promise<void> {
  const { exitCode, output } = await run(
    'apt-get',
    ['--quiet', '-o', 'DPkg::Lock::Timeout=300', ...args],
    { env: { DEBIAN_FRONTEND: 'noninteractive' } },
  );
  if (exitCode !== 0) throw new UserError(`${output}\napt-get ${args[0]} failed.`);
}
