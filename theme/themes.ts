import type { darkPartners } from '@/core/config/partner'
import { azmeri } from './partners/azmeri'
import { crestwan } from './partners/crestwan'
import { duskvaneDark, harvikDark } from './partners/dark'
import { defaultTheme } from './partners/defaultTheme'
import { fennick } from './partners/fennick'
import { glenmoor } from './partners/glenmoor'
import { harvik } from './partners/harvik'
import { lumo } from './partners/lumo'
import { ombrel } from './partners/ombrel'
import type { PartnerTheme } from './partners/partnerTheme'
import { pomira } from './partners/pomira'
import { rivomark } from './partners/rivomark'
import { sarnel } from './partners/sarnel'
import { brimlark, green, orange, purple, redblack, redwhite } from './partners/skins'
import { sorvenet } from './partners/sorvenet'
import { nivo, tessaro } from './partners/tessaro'
import { torvik } from './partners/torvik'
import { ulvara } from './partners/ulvara'

/** Light looks by partner or skin. Duskvane has none: it wears the main theme. */
export const themes: ReadonlyMap<string, PartnerTheme> = new Map<string, PartnerTheme>(
  Object.entries({
    pomira,
    harvik,
    fennick,
    ulvara,
    sorvenet,
    torvik,
    crestwan,
    glenmoor,
    ombrel,
    tessaro,
    nivo,
    sarnel,
    lumo,
    rivomark,
    azmeri,
    brimlark,
    green,
    purple,
    redblack,
    orange,
    redwhite,
    default: defaultTheme,
  }),
)

export const darkThemes: ReadonlyMap<string, PartnerTheme> = new Map<string, PartnerTheme>(
  Object.entries({ duskvane: duskvaneDark, harvik: harvikDark } satisfies Record<
    (typeof darkPartners)[number],
    object
  >),
)

export const darkThemeAvialiable = (partner: string) => darkThemes.has(partner)
