/** The list without the entry where it holds it, else with it. */
export const withOrWithout = <Entry>(list: Entry[], entry: Entry) =>
  list.includes(entry) ? list.filter(each => each !== entry) : [...list, entry]
