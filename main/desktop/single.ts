// Keeps a second start of the program from opening a second studio: it hands over what it was asked for.
import { rmSync } from 'node:fs'
import { connect, createServer, type Server } from 'node:net'

/**
 * Takes the lock and hears of every later start, until the function that it answers is called. The answer is
 * null when another instance holds the lock; that one has then been told of this start.
 */
export async function takeLock(
  path: string,
  start: unknown,
  onStart: (start: never) => void,
): Promise<(() => void) | null> {
  for (;;) {
    const server = await listen(path)
    if (server) {
      server.on('connection', socket => {
        const parts: Buffer[] = []
        socket.on('data', part => parts.push(part))
        socket.on('end', async () => onStart(JSON.parse(Buffer.concat(parts).toString()) as never))
        socket.on('error', () => {})
      })
      server.unref()
      return () => server.close()
    }
    if (await tell(path, JSON.stringify(start))) return null
    // Left behind by a program that was killed.
    rmSync(path, { force: true })
  }
}

function listen(path: string): Promise<Server | null> {
  return new Promise((resolve, reject) => {
    const server = createServer({ allowHalfOpen: false })
    server.once('error', (error: NodeJS.ErrnoException) =>
      error.code === 'EADDRINUSE' ? resolve(null) : reject(error),
    )
    server.listen(path, () => resolve(server))
  })
}

function tell(path: string, text: string): Promise<boolean> {
  return new Promise(resolve => {
    const socket = connect(path)
    socket.once('error', () => resolve(false))
    socket.once('connect', () => socket.end(text, () => resolve(true)))
  })
}
