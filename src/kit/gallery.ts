import type { ReactNode } from "react";

/**
 * A component in its states, as the gallery shows it. It stands beside the component as
 * `Name.gallery.tsx` and is the module's default export.
 */
export interface Story {
  title: string;
  states: readonly { name: string; render: () => ReactNode }[];
}
