import { type Preference, preferenceType } from "../PreferencesService";

/** What is chosen after a press on an option: that one alone, or the others with or without it. */
export function chooseOption(
  { type }: Pick<Preference, "type">,
  selected: readonly string[],
  code: string,
): readonly string[] {
  if (type !== preferenceType.MULTI) return [code];
  return selected.includes(code) ? selected.filter((one) => one !== code) : [...selected, code];
}
