// What the instruments and the keepsakes share: the colours of fine woodwork, and lines that are painted on.
export { gleam, row, seam } from '../europe/props'

export const DARK_WOOD = '#5a3520'
export const EBONY = '#2a1d3a'
export const IVORY = '#fff3dc'
