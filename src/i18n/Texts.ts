/** One text, or its plural forms: English has `one` and `other`, Arabic all six. */
export type Text =
  string | { zero?: string; one?: string; two?: string; few?: string; many?: string; other: string };

/**
 * A feature's texts by key, English and Arabic side by side, with the wording that Egypt has of its own.
 * Values are filled in where a text says %{name}.
 */
export type Texts = Readonly<
  Record<string, readonly [english: Text, arabic: Text, egypt?: { english?: Text; arabic?: Text }]>
>;
