// What a key stands for, on the keyboards of all languages.

/**
 * The letter on a key, in lower case, or the key's name. A key that writes another script's letters stands for the
 * Latin one in its place, as it does for the system.
 */
export function letterOf({ key, keyCode }: KeyboardEvent): string {
  const isLetterKey = keyCode >= 65 && keyCode <= 90
  const letter = isLetterKey && !/\p{Script=Latin}/u.test(key) ? String.fromCharCode(keyCode) : key
  return letter.length === 1 ? letter.toLowerCase() : letter
}
