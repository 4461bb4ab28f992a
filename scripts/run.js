// Starts every command. It runs on any Node from 18 on and before any package is installed, so it is
// plain JavaScript without dependencies. The commands themselves run on the Node version that
// package.json names.
import { spawn } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { delimiter, dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const root = dirname(dirname(fileURLToPath(import.meta.url)));
const modules = join(root, 'node_modules');
const isWindows = process.platform === 'win32';
const ownNode = join(modules, 'node', 'bin', isWindows ? 'node.exe' : 'node');

const [command, ...options] = process.argv.slice(2);
if (!isInstalled()) await install();
process.exitCode = await run(ownNode, [join(root, 'scripts', `${command}.ts`), ...options], {
  stdio: 'inherit',
});

/** Compares the lock file with npm's list of the installed packages. */
function isInstalled() {
  const record = join(modules, '.package-lock.json');
  if (!existsSync(ownNode) || !existsSync(record)) return false;
  const installed = readPackages(record);
  return Object.entries(readPackages(join(root, 'package-lock.json'))).every(([path, wanted]) => {
    const present = installed[path];
    if (!present) return path === '' || wanted.optional;
    return present.version === wanted.version && present.integrity === wanted.integrity;
  });
}

function readPackages(lockFile) {
  return JSON.parse(readFileSync(lockFile, 'utf8')).packages;
}

async function install() {
  console.log('Installing packages, which takes a minute or two …');
  let output = '';
  const collect = (chunk) => {
    output += chunk;
  };
  const exitCode = await run(
    'npm',
    ['ci', '--no-progress', '--no-audit', '--no-fund', '--prefer-offline'],
    {
      env: { ...process.env, PATH: pathWithoutModules() },
      shell: isWindows,
      stdio: ['ignore', 'pipe', 'pipe'],
      collect,
    },
  );
  if (exitCode === 0) return;
  console.error(`${output}\nThe packages could not be installed.`);
  process.exit(exitCode);
}

/** npm deletes node_modules first, so it must not run on the Node in that folder. */
function pathWithoutModules() {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return folders.filter((folder) => !folder.startsWith(modules)).join(delimiter);
}

function run(program, args, { collect, ...settings }) {
  return new Promise((resolve, reject) => {
    const child = spawn(program, args, { cwd: root, ...settings });
    child.stdout?.on('data', collect);
    child.stderr?.on('data', collect);
    const forwards = ['SIGINT', 'SIGTERM', 'SIGHUP'].map((signal) => {
      const forward = () => child.kill(signal);
      process.on(signal, forward);
      return () => process.off(signal, forward);
    });
    // A SIGTERM for npm only ends the shell between npm and this process, which then has a new parent.
    const parent = process.ppid;
    const watch = setInterval(() => process.ppid !== parent && child.kill(), 250);
    child.on('error', reject);
    child.on('close', (code, signal) => {
      clearInterval(watch);
      for (const stopForwarding of forwards) stopForwarding();
      // An interrupted command ends this process, too, without a message.
      if (signal) process.exit(130);
      resolve(code);
    });
  });
}
