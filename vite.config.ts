// Builds the page and the shell into dist/, each for where it runs.
import { cpSync, existsSync } from 'node:fs'
import { join, resolve } from 'node:path'
import { defineConfig, type Plugin } from 'vite'

/** Where the build lands: a whole one is put in place only when it is finished (tools/setup.mjs). */
const OUT = resolve(process.env.MARBLOT_BUILD_DIR ?? 'dist')

/** Speech and pictures that the page fetches by name at run time: copied as they stand. */
const PACKAGED = ['voice', 'stories/audio', 'assets/icon.png', 'assets/fonts/noto-color-emoji/OFL.txt']

function packagedFiles(): Plugin {
  return {
    name: 'packaged-files',
    apply: 'build',
    applyToEnvironment: environment => environment.name === 'client',
    closeBundle() {
      for (const name of PACKAGED) {
        const from = join('app', name)
        if (existsSync(from)) cpSync(from, join(OUT, 'app', name), { recursive: true })
      }
    },
  }
}

export default defineConfig({
  root: 'app',
  base: './',
  publicDir: false,
  plugins: [packagedFiles()],
  builder: {},
  environments: {
    client: {
      build: {
        outDir: join(OUT, 'app'),
        emptyOutDir: true,
        target: 'chrome120',
        assetsInlineLimit: 0,
        chunkSizeWarningLimit: 8000,
      },
    },
    shell: {
      consumer: 'server',
      build: {
        outDir: join(OUT, 'main'),
        emptyOutDir: true,
        target: 'node20',
        minify: false,
        // Setting up asks for the browser without starting the shell.
        rolldownOptions: { input: ['main/main.ts', 'main/desktop/browser.ts'] },
      },
    },
  },
})
