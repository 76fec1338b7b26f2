/** The staff side's modules with their sub-modules, and what lies below those. */
const modules: Record<string, string[] | Record<string, string[]>> = {
  1: ['34', '35', '36'],
  2: ['37', '38', '39'],
  4: {
    40: [],
    41: [],
    42: [],
    43: ['186', '187', '188'],
    44: [],
    185: ['41', '42'],
    189: ['190', '191'],
    224: ['225', '226'],
  },
  5: ['45'],
  6: {
    46: [],
    49: [],
    121: ['147', '148', '150', '151'],
    132: ['47', '48'],
    133: ['50', '51', '52'],
    134: ['53'],
  },
  7: { 54: [], 200: ['54'], 201: [] },
  8: ['114', '115', '116', '117'],
  9: { 89: ['197', '198'], 199: [] },
  11: ['55', '56', '57'],
  12: { 58: [], 59: [], 60: [], 61: [], 164: ['58', '59', '60'], 169: [] },
  13: ['74', '75'],
  14: ['80', '81'],
  17: { 56: [], 62: [], 63: [], 64: [], 65: [], 66: [], 67: [], 233: ['234'] },
  18: ['68'],
  19: ['88'],
  20: ['90', '120'],
  21: ['69', '70', '71'],
  22: ['72'],
  23: ['91', '92', '93', '94', '95', '96', '97', '269', '270'],
  24: ['98'],
  26: ['73'],
  29: ['99', '100', '101', '102'],
  30: ['103'],
  31: ['54'],
  32: ['107'],
  112: ['113'],
  118: ['119'],
  263: { 72: [], 264: ['265', '266', '267'] },
}

const EVERYTHING = '0 1 2 3 4 5 6 7 8 9 10 12'.split(' ')
const READING = ['0', '1']

export interface StaffRights {
  /** Which tiles the menu has. */
  rights: string
  /** What may be done behind them. */
  crud_rights: Record<string, Record<string, string[] | Record<string, string[]>>>
}

/** Rights to the named modules; in those of `reading` nothing can be changed. */
export function staffRights(granted = Object.keys(modules), reading: string[] = []): StaffRights {
  const subModules = (id: string): [string, string[]][] => {
    const subs = modules[id]
    return Array.isArray(subs) ? subs.map(sub => [sub, []]) : Object.entries(subs)
  }
  return {
    rights: JSON.stringify(Object.fromEntries(granted.map(id => [id, subModules(id).map(([sub]) => sub)]))),
    crud_rights: Object.fromEntries(
      granted.map(id => {
        const codes = reading.includes(id) ? READING : EVERYTHING
        const below = (thirds: string[]) =>
          thirds.length ? Object.fromEntries(thirds.map(third => [third, codes])) : codes
        return [id, Object.fromEntries(subModules(id).map(([sub, thirds]) => [sub, below(thirds)]))]
      }),
    ),
  }
}

/** Opens students' fees, lists both reports but opens only the pending one, and reads the additional fees. */
export const accountantRights: StaffRights = {
  rights: JSON.stringify({ 6: ['46', '121', '132'] }),
  crud_rights: { 6: { 46: READING, 121: { 148: READING }, 132: { 47: ['0'], 48: READING } } },
}

/** Every module of the parents' side, but for "Billing Module": it is a second tile for the attendance. */
export const familyRights = JSON.stringify(
  '228 17 4 9 21 19 24 6 5 23 22 8 32 30 14 29 31 7 18 20 227'.split(' '),
)
