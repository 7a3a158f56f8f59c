import type { ReactNode } from "react";

/**
 * A component in its states, as the gallery shows it. It stands beside the component as
 * `Name.gallery.tsx` and is the module's default export.
 */
export interface Story {
  title: string;
  /** Reaches from edge to edge of the phone; others keep the margins of a screen. */
  isWide?: boolean;
  states: readonly { name: string; render: () => ReactNode }[];
}
