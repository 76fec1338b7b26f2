/** For an action that only copies: which of its value fields goes into which field of the slice. */
export type Setters<State> = Record<string, { [Field in keyof State]?: string }>

/** For an action that needs more: what it changes in the slice, by the values that it carries. */
type Changes<State, Values> = {
  [Type in keyof Values]: (state: State, action: Values[Type]) => Partial<State>
}

// The actions' types follow from the two tables, so an action is described in one place only.
type CopyActions<State, Table> = {
  [Type in keyof Table]: { type: Type } & {
    [Field in keyof Table[Type] & keyof State as Table[Type][Field] & string]: State[Field]
  }
}[keyof Table]
type ChangeActions<Values> = { [Type in keyof Values]: { type: Type } & Values[Type] }[keyof Values]

export interface Slice<State, Action> {
  initial: State
  reduce(state: State, action: { type: string }): State
  /** Only there to carry the type of the slice's actions. */
  action?: Action
}

/** A part of the store: its fields at the first start, and what each action does to them. */
export function slice<State extends object, const Copies extends Setters<State>, Values>(
  initial: State,
  setters: Copies,
  changes: Changes<State, Values>,
): Slice<State, CopyActions<State, Copies> | ChangeActions<Values>> {
  function changed(state: State, action: { type: string }): Partial<State> | undefined {
    if (Object.hasOwn(changes, action.type))
      return changes[action.type as keyof Values](state, action as never)
    if (!Object.hasOwn(setters, action.type)) return undefined
    const values = action as Record<string, unknown>
    return Object.fromEntries(
      Object.entries(setters[action.type]).map(([field, value]) => [field, values[value as string]]),
    ) as Partial<State>
  }

  return {
    initial,
    reduce(state, action) {
      const fields = changed(state, action)
      // A state that stays the same record redraws nothing and is not saved again.
      const isNews =
        fields && (Object.keys(fields) as (keyof State)[]).some(key => fields[key] !== state[key])
      return isNews ? { ...state, ...fields } : state
    },
  }
}
