import { parseIds } from '@/components/base/options'
import { joinFilled } from '@/components/blocks/isFilled'
import { rowsOf } from '@/components/blocks/pages'
import { type Params, type Reply, Services } from '@/services'
import { store } from '@/store'
import { type Choice, sameId } from '@/store/records'

/**
 * The sections of one class or of several. The service names a section by its letter alone, so where two are called
 * alike each class is asked for its own, and they read "III A" and "IV A".
 */
export async function loadSections(params: Params): Promise<Reply<Choice[]>> {
  const reply = await Services.getsectionDropdown<Choice[]>(params)
  const sections = rowsOf(reply)
  const chosen = parseIds(params.class_id)
  if (chosen.length < 2 || new Set(sections.map(({ name }) => name)).size === sections.length)
    return { ...reply, data: sections }

  const classNames = await classNamesBySection(chosen).catch(() => new Map<string, string>())
  const withClass = (section: Choice) => {
    const className = classNames.get(String(section.id))
    return className ? { ...section, name: joinFilled([className, section.name], ' ') } : section
  }
  return { ...reply, data: sections.map(withClass) }
}

async function classNamesBySection(chosen: ReturnType<typeof parseIds>) {
  const known = store.getState().AppDataReducer.classes
  const classes = known?.length ? known : rowsOf(await Services.getClassDropdown<Choice[]>())
  const pairs = classes
    .filter(({ id }) => chosen.some(each => sameId(each, id)))
    .map(async ({ id: class_id, name }) =>
      rowsOf(await Services.getsectionDropdown<Choice[]>({ class_id })).map(
        ({ id }) => [`${id}`, name] as const,
      ),
    )
  return new Map((await Promise.all(pairs)).flat())
}
