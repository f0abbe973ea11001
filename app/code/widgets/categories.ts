// Which tabs a picker shows. Packs fill the categories as they load: a category has a tab as soon as it holds
// something, and no child ever opens an empty page.

export interface Category {
  id: string
}

/** The categories that hold something, in their order. */
export function filledCategories<C extends Category>(
  categories: readonly C[],
  itemsIn: (category: C) => readonly unknown[],
): C[] {
  return categories.filter(category => itemsIn(category).length > 0)
}

/** Where a picker opens: on the category that was looked at last, or else on the first. */
export const startCategory = <C extends Category>(shown: readonly C[], last: string): C =>
  shown.find(({ id }) => id === last) ?? shown[0]
