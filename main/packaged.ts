// Serves the page's files under the app scheme.
import { readdir, readFile } from 'node:fs/promises'
import { extname, join, resolve, sep } from 'node:path'
import { APP_ROOT } from './config'
import type { Served } from './desktop/window'

const MIME: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.mjs': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.txt': 'text/plain; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.jpeg': 'image/jpeg',
  '.gif': 'image/gif',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.woff2': 'font/woff2',
  '.woff': 'font/woff',
  '.ttf': 'font/ttf',
  '.wav': 'audio/wav',
  '.mp3': 'audio/mpeg',
  '.ogg': 'audio/ogg',
  '.webm': 'video/webm',
  '.wasm': 'application/wasm',
}

const TEXT = 'text/plain; charset=utf-8'

/** Every file by its path, for as long as the program runs. */
const kept = new Map<string, Buffer>()

/**
 * Takes all of the page's files into memory, one after another: much of it is fetched only when it is first needed, and
 * by then an update may have replaced it, or somebody may have moved the studio. False when not all can be read now.
 */
export async function keepPackaged(root = APP_ROOT): Promise<boolean> {
  try {
    for (const entry of await readdir(root, { recursive: true, withFileTypes: true })) {
      const file = join(entry.parentPath, entry.name)
      if (entry.isFile() && !kept.has(file)) kept.set(file, await readFile(file))
    }
    return true
  } catch {
    return false
  }
}

export async function servePackaged(address: string, root = APP_ROOT): Promise<Served> {
  try {
    // The rest of the address as it stands: a parser would fold ".." away before it is looked at.
    const [, path] = /^[a-z]+:\/\/[^/?#]*([^?#]*)/.exec(address)!
    const name = decodeURIComponent(path)
    const file = resolve(root, `./${name === '' || name === '/' ? 'index.html' : name}`)
    if (file !== root && !file.startsWith(root + sep)) return { status: 403, type: TEXT, body: 'Forbidden' }
    const body = kept.get(file) ?? (await readFile(file))
    return { status: 200, type: MIME[extname(file).toLowerCase()] ?? 'application/octet-stream', body }
  } catch (error) {
    const missing = (error as NodeJS.ErrnoException).code === 'ENOENT'
    return { status: missing ? 404 : 500, type: TEXT, body: 'Not found' }
  }
}
