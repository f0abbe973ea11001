// How large exported films are. Any other even size works as well; the stage is stretched to it.
import { H, W } from '../core/config'

export const FILM = { width: W, height: H }
