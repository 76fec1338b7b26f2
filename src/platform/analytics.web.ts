/** A browser's visits are not counted. */
export function screenView(_view: { screen_name: string; screen_class: string }) {}
