// The treasure chest that counts the secrets. The stylesheet tips its lid open.
import { INK, SUN } from '../../../core/config'

const WOOD = '#b5703a'

export const chestSvg = () => `<svg viewBox="0 0 64 56" aria-hidden="true" stroke="${INK}" stroke-width="3"
  stroke-linejoin="round" stroke-linecap="round">
  <path d="M10 28Q12 19 20 21Q24 14 32 18Q40 13 44 21Q53 19 54 28Z" fill="${SUN}" stroke-width="2.4"/>
  <circle cx="32" cy="23" r="2.6" fill="#ff5b7a" stroke="none"/>
  <circle cx="43" cy="25" r="2" fill="#3fb8ff" stroke="none"/>

  <path d="M6 28H58V49Q58 53 54 53H10Q6 53 6 49Z" fill="${WOOD}"/>
  <path d="M8 37H56M8 45H56" stroke="#8a5028" stroke-width="1.8"/>
  <path d="M13 28H20V53H13ZM44 28H51V53H44Z" fill="${SUN}" stroke-width="2.2"/>

  <g class="chest-lid">
    <path d="M6 28V21Q6 7 20 7H44Q58 7 58 21V28Z" fill="#cf8746"/>
    <path d="M24 12H40" stroke="#f0b878" stroke-width="2.6"/>
    <path d="M8 20H56" stroke="#a5642f" stroke-width="1.8"/>
    <path d="M13 28V18Q13 9 20 7H24Q20 10 20 18V28ZM51 28V18Q51 9 44 7H40Q44 10 44 18V28Z" fill="${SUN}"
      stroke-width="2.2"/>
  </g>

  <rect x="26" y="25" width="12" height="14" rx="3.5" fill="${SUN}" stroke-width="2.4"/>
  <circle cx="32" cy="30.6" r="1.9" fill="${INK}" stroke="none"/>
  <path d="M32 31V35" stroke-width="1.8"/>
</svg>`
