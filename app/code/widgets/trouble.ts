// What a grown-up has to see to when something could not be written.

const FULL = ['ENOSPC', 'EDQUOT']
const LOCKED = ['EACCES', 'EPERM', 'EROFS']

/** Whether the disk is full or the folder can only be read; null when it is something else, or nobody knows. */
export function diskTrouble(error: unknown): 'full' | 'locked' | null {
  const { code, cause } = (error ?? {}) as { code?: string; cause?: unknown }
  if (code && FULL.includes(code)) return 'full'
  if (code && LOCKED.includes(code)) return 'locked'
  return cause ? diskTrouble(cause) : null
}

export const askGrownUp = (error: unknown) =>
  diskTrouble(error) === 'locked'
    ? 'Ask a grown-up to check that the studio may write to its folder.'
    : 'Ask a grown-up to check that the disk is not full.'
