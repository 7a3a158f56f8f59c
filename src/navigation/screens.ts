import type { ComponentType } from "react";
import type { ScreenOptions } from "../../platform";
import type { MarketplaceContext, MarketplaceKey } from "../marketplace/MarketplaceContext";
import type { HeaderType } from "./HeaderTypes";
import type { ScreenNavigator } from "./ScreenNavigator";
import type { ScreenName, ScreenParams } from "./ScreenParams";

/** What every screen receives beside the properties it was opened with. */
export interface ScreenProps {
  componentId: string;
  navigator: ScreenNavigator;
  screenTabIndex?: number;
  marketplaceParentContext?: MarketplaceContext;
}

// biome-ignore lint/suspicious/noExplicitAny: each screen has properties of its own
export type ScreenComponent<Params = any> = ComponentType<ScreenProps & Params> & {
  options?: (passProps: Record<string, unknown>, context: MarketplaceContext) => ScreenOptions;
};

// biome-ignore lint/suspicious/noExplicitAny: each screen has properties of its own
export interface ScreenEntry<Params = any> {
  /** A module whose default export is the screen. It loads when the screen is first opened. */
  load: () => Promise<{ default: ScreenComponent<Params> }>;
  /** "none" when absent. */
  header?: HeaderType;
  /** The position in its marketplace's tabs, for a screen that heads a tab. */
  tabIndex?: number;
  marketplace?: MarketplaceKey;
}

/** A feature's screens by component name; each is registered as "zarn." and that name. */
export type Screens = { [Name in ScreenName]?: ScreenEntry<ScreenParams[Name]> };
