import type { ComponentType } from "react";
import type { ScreenOptions } from "../../platform";
import type { MarketplaceContext, MarketplaceKey } from "../marketplace/MarketplaceContext";
import type { HeaderType } from "./HeaderTypes";
import type { ScreenNavigator } from "./ScreenNavigator";

/** What every screen receives beside the properties it was opened with. */
export interface ScreenProps {
  componentId: string;
  navigator: ScreenNavigator;
  screenTabIndex?: number;
  marketplaceParentContext?: MarketplaceContext;
}

// biome-ignore lint/suspicious/noExplicitAny: each screen has properties of its own
export type ScreenComponent = ComponentType<any> & {
  options?: (passProps: Record<string, unknown>, context: MarketplaceContext) => ScreenOptions;
};

export interface ScreenEntry {
  /** A module whose default export is the screen. It loads when the screen is first opened. */
  load: () => Promise<{ default: ScreenComponent }>;
  /** "none" when absent. */
  header?: HeaderType;
  /** The position in its marketplace's tabs, for a screen that heads a tab. */
  tabIndex?: number;
  marketplace?: MarketplaceKey;
}

/** A feature's screens by component name; each is registered as "zarn." and that name. */
export type Screens = Record<string, ScreenEntry>;
