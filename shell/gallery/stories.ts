import type { Story } from "../../src/kit/gallery";

const modules = import.meta.glob<{ default: Story }>([
  "../../src/**/*.gallery.tsx",
  "../../marketplaces/**/*.gallery.tsx",
  "../ports/views/*.gallery.tsx",
]);
const sources = import.meta.glob<string>(
  ["../../src/**/*.gallery.tsx", "../../marketplaces/**/*.gallery.tsx", "../ports/views/*.gallery.tsx"],
  { query: "?raw", import: "default", eager: true },
);

export interface Entry {
  /** That of the component which the story stands beside. */
  name: string;
  /** The folder that holds the component's. */
  folder: string;
  file: string;
  source: string;
  load: () => Promise<{ default: Story }>;
}

export const entries: readonly Entry[] = Object.entries(modules)
  .map(([path, load]) => {
    const file = path.replace("../../", "").replace("../", "shell/");
    const folders = file.split("/");
    const name = (folders.pop() ?? "").replace(".gallery.tsx", "");
    return { name, folder: folders.slice(0, -1).join("/"), file, source: sources[path] ?? "", load };
  })
  .sort((one, other) => one.name.localeCompare(other.name));

/** Stories whose name or code holds the text: a story may show more components than it is named after. */
export function findEntries(text: string): readonly Entry[] {
  const wanted = text.trim().toLowerCase();
  return entries.filter(({ name, source }) => `${name} ${source}`.toLowerCase().includes(wanted));
}

const loaded = new Map<string | undefined, Promise<readonly Story[]>>();

/** The story of this name, or all where there is none. The same promise each time, as React's `use` needs it. */
export function loadStories(wanted?: string): Promise<readonly Story[]> {
  const known = loaded.get(wanted);
  if (known) return known;
  const found = entries.filter(({ name }) => name === wanted);
  const stories = Promise.all(
    (found.length > 0 ? found : entries).map(async ({ load }) => (await load()).default),
  );
  loaded.set(wanted, stories);
  return stories;
}
