// What things in fairy tales are made of, where the everyday materials won't do.

export const OAK = '#a8743a'

/** Unlike a window's it hides what is behind it, or a slipper would be lost on a dress. */
export const SLIPPER_GLASS = '#d6f2ff'

export const FROG_GREEN = '#5cc94a'
