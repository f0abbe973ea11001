// Makes a fresh clone ready to run, with nothing but Node and npm: packages, a browser, a finished build.
// What is there already costs no more than a look.
import { spawnSync } from 'node:child_process'
import { createHash } from 'node:crypto'
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs'
import { delimiter, dirname, join } from 'node:path'
import { fileURLToPath, pathToFileURL } from 'node:url'

export const ROOT = fileURLToPath(new URL('..', import.meta.url))
/** The finished build. */
export const BUILT = join(ROOT, 'dist')
const STAMP = join(BUILT, 'sources')
/** What the build is made of. */
const SOURCES = ['app', 'main', 'package.json', 'package-lock.json', 'vite.config.ts']

/** Something that only a person can mend; its message is one sentence that says how. */
export class SetupError extends Error {}

/** Runs a command of `npm`'s; what only a person can mend ends it with its one sentence. */
export async function command(work) {
  try {
    await work()
  } catch (error) {
    if (!(error instanceof SetupError)) throw error
    console.error(error.message)
    process.exit(1)
  }
}

/** Gets everything ready. The tests of the whole program start with it, too. */
export async function setup() {
  const [major, minor] = process.versions.node.split('.').map(Number)
  if (major < 20 || (major === 20 && minor < 19))
    throw new SetupError(`Marblot Studio needs Node 20.19 or newer; this is ${process.versions.node}.`)
  installPackages()
  buildStudio()
  await installBrowser()
}

function run(command, args, options = {}) {
  const { status } = spawnSync(command, args, {
    cwd: ROOT,
    stdio: 'inherit',
    // npm is a script on Windows.
    shell: process.platform === 'win32',
    ...options,
    // npm is beside Node, where a start from the desktop's menu may not look.
    env: {
      ...process.env,
      PATH: `${process.env.PATH}${delimiter}${dirname(process.execPath)}`,
      ...options.env,
    },
  })
  return status === 0
}

// ---------------------------------------------------------------- packages

const readJson = file => JSON.parse(readFileSync(join(ROOT, file), 'utf8'))

/** Whether every package is there in the version that the lock file names. */
function hasPackages() {
  try {
    const installed = readJson('node_modules/.package-lock.json').packages
    return Object.entries(readJson('package-lock.json').packages).every(
      ([path, { version, optional }]) =>
        // The first entry is the project; what is for other systems only is optional.
        !path || (installed[path] ? installed[path].version === version : optional),
    )
  } catch {
    return false
  }
}

function installPackages() {
  if (hasPackages()) return
  console.log('Installing what Marblot Studio is made of…')
  if (!run('npm', ['install', '--no-audit', '--no-fund', '--no-update-notifier', '--loglevel=error']))
    throw new SetupError('The packages could not be installed: check the internet connection and try again.')
}

// ---------------------------------------------------------------- build

/** Changes whenever a source file is added, changed or removed. */
function fingerprint() {
  const hash = createHash('sha1')
  const add = path => {
    const info = statSync(join(ROOT, path), { throwIfNoEntry: false })
    if (info?.isDirectory()) for (const name of readdirSync(join(ROOT, path)).sort()) add(`${path}/${name}`)
    else if (info) hash.update(`${path} ${info.size} ${info.mtimeMs}\n`)
  }
  SOURCES.forEach(add)
  return hash.digest('hex')
}

function buildStudio() {
  const sources = fingerprint()
  if (existsSync(STAMP) && readFileSync(STAMP, 'utf8') === sources) return
  console.log('Building Marblot Studio…')
  // Beside the old build, which may be running, and put in its place whole.
  const fresh = `${BUILT}/.new-${process.pid}`
  const env = { MARBLOT_BUILD_DIR: fresh }
  try {
    if (!run('npx', ['vite', 'build', '--app', '--logLevel', 'warn'], { env }))
      throw new SetupError('The studio could not be built; what went wrong stands above.')
    for (const part of ['app', 'main']) {
      rmSync(join(BUILT, part), { recursive: true, force: true })
      renameSync(join(fresh, part), join(BUILT, part))
    }
    writeFileSync(STAMP, sources)
  } finally {
    rmSync(fresh, { recursive: true, force: true })
  }
}

// ---------------------------------------------------------------- programs

async function installBrowser() {
  const { findBrowser } = await import(pathToFileURL(join(BUILT, 'main/browser.js')).href)
  if (findBrowser()) return
  // Debian has the first, Ubuntu the second.
  installOneOf(['chromium', 'chromium-browser'], 'Chromium, which draws the studio')
  if (findBrowser()) return
  throw new SetupError('Marblot Studio needs Chromium, Chrome or Edge: install one of them and start again.')
}

/** The tests read exported films with another program's decoder; where there is none, those are skipped. */
export function installDecoder() {
  const hasDecoder = () => run('ffmpeg', ['-version'], { stdio: 'ignore' })
  if (hasDecoder()) return
  installOneOf(['ffmpeg'], 'ffmpeg, which reads the films that the tests make')
  if (!hasDecoder()) console.log('Without ffmpeg the tests of exported films are skipped.')
}

/** Installs the first of these packages that can be had, on Debian and Ubuntu. */
function installOneOf(packages, what) {
  if (!existsSync('/etc/debian_version')) return
  console.log(`Installing ${what}…`)
  if (apt('update', '-qq')) packages.some(name => apt('install', '-y', '-qq', name))
}

function apt(...args) {
  const command = ['env', 'DEBIAN_FRONTEND=noninteractive', 'apt-get', ...args]
  // Asks for the password only where somebody can type it.
  if (process.getuid() !== 0) command.unshift('sudo', ...(process.stdin.isTTY ? [] : ['-n']))
  return run(command[0], command.slice(1))
}

if (process.argv[1] === fileURLToPath(import.meta.url)) await command(setup)
