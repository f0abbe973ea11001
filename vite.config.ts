import { cpSync, existsSync } from 'node:fs'
import { join } from 'node:path'
import { defineConfig, type Plugin } from 'vite'

/** Speech and pictures that the page fetches by name at run time: copied as they stand. */
const PACKAGED = ['voice', 'stories/audio', 'assets/icon.png', 'assets/fonts/noto-color-emoji/OFL.txt']

function packagedFiles(): Plugin {
  return {
    name: 'packaged-files',
    apply: 'build',
    closeBundle() {
      for (const name of PACKAGED) {
        const from = join('app', name)
        if (existsSync(from)) cpSync(from, join('dist/app', name), { recursive: true })
      }
    },
  }
}

export default defineConfig({
  root: 'app',
  base: './',
  publicDir: false,
  plugins: [packagedFiles()],
  build: {
    outDir: '../dist/app',
    emptyOutDir: true,
    target: 'chrome120',
    assetsInlineLimit: 0,
    chunkSizeWarningLimit: 8000,
  },
})
