import type { Screens } from "../navigation/screens";

/** These screens show pages, whose modules load along with the first of them and not before the splash. */
export const withModules = (table: Screens): Screens =>
  Object.fromEntries(
    Object.entries(table).map(([name, entry]) => [
      name,
      { ...entry, load: async () => (await Promise.all([entry.load(), import("./modules")]))[0] },
    ]),
  );
