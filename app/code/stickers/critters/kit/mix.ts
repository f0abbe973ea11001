// Lays settings over settings: a species over its family, and then over the defaults of its body plan.
import { isRecord } from '../../../core/json'

/** Some of the settings of T, at any depth. A list is given whole or not at all. */
export type Change<T> = T extends readonly unknown[]
  ? T
  : T extends object
    ? { readonly [K in keyof T]?: Change<T[K]> }
    : T

/**
 * The base with each change laid over it in turn. Records merge field by field; anything else replaces what
 * was there, so a list is never added to and null takes a part away. What no change touches is shared with
 * the base: nobody may write into the result.
 */
export function mix<T>(base: T, ...changes: NoInfer<Change<T>>[]): T {
  return changes.reduce<unknown>(layOver, base) as T
}

function layOver(value: unknown, change: unknown): unknown {
  if (!isRecord(value) || !isRecord(change)) return change
  const merged = { ...value }
  for (const name in change) merged[name] = layOver(value[name], change[name])
  return merged
}
