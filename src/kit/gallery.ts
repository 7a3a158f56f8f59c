import type { ReactNode } from "react";
import type { MarketplaceKey } from "../marketplace/MarketplaceContext";

/**
 * A component in its states, as the gallery shows it. It stands beside the component as
 * `Name.gallery.tsx` and is the module's default export.
 */
export interface Story {
  title: string;
  /** Reaches from edge to edge of the phone; others keep the margins of a screen. */
  isWide?: boolean;
  states: readonly State[];
}

interface State {
  name: string;
  render: () => ReactNode;
  /** Where it shows, if not everywhere: another shop's colours weren't chosen for it. */
  shops?: readonly MarketplaceKey[];
}
