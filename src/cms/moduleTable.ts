import { type ReactNode, useSyncExternalStore } from "react";
import type { CartItemData } from "../cart/CartData";
import type { CatalogHit } from "../kit/ProductBox/CatalogHit";
import type { ParentContext } from "../kit/ProductBox/ParentContext";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { ScreenModel } from "../store/ScreenModel";
import type { CmsModuleItem, PageAnalytics } from "./CmsPage";
import type { ModuleType } from "./StaticModuleTypes";

/** What a list tells the rows of its page. */
export interface PageContext {
  navigator: ScreenNavigator;
  canonicalUrl?: string;
  parentContext?: ParentContext;
  analytics?: PageAnalytics;
  storeCode?: string;
  isHomeScreen?: boolean;
  isActiveScreen?: boolean;
  isActiveTab?: boolean;
  /** Whoever shows the row reports its promotions, as tabs do. */
  isReportedByHolder?: boolean;
  /** The food marketplace's tracking context of the list. */
  context?: Record<string, unknown>;
  /** The width that a row may use, where it is narrower than the screen. */
  screenWidth?: number;
  isCardStyle?: boolean;
  displayType?: string;
  isCart?: boolean;
  /** Shows what goes with a product that was just added from the row above. */
  isInsert?: boolean;
  /** What is in the cart, for a page that shows it. */
  cartData?: { items: readonly CartItemData[]; currencyCode: string };
}

/** What links and promotions are told of their page. */
export type LinkContext = Pick<PageContext, "navigator" | "canonicalUrl" | "analytics" | "isHomeScreen">;

export const linkContextOf = ({
  navigator,
  canonicalUrl,
  analytics,
  isHomeScreen,
}: LinkContext): LinkContext => ({
  navigator,
  canonicalUrl,
  analytics,
  isHomeScreen,
});

/** What a module's component is drawn from. */
export interface ModuleInputs extends PageContext {
  item: CmsModuleItem;
  index: number;
  /** Fetched by the dispatcher for the types that want it. */
  products: readonly CatalogHit[];
  /** The listing analytics that came with the products. */
  carouselAnalyticsData?: Record<string, unknown>;
  /** Some of the row is on screen and the screen is the visible one: play, advance. */
  isViewable: boolean;
  /** Enough of the row is on screen to count as seen. Told to the types that report their own impressions. */
  isTrackable: boolean;
  /** The row is on screen, whether or not its screen is covered. */
  isInScreenBounds: boolean;
}

/** A feature's module types, each with the way to draw it. Heavy components load when first drawn. */
export type Modules = Partial<Record<ModuleType, (inputs: ModuleInputs) => ReactNode>>;

const table = new ScreenModel<Modules>({});

/** Called with the tables of all features, some of which come after the first home. */
export const registerModules = (...tables: readonly Modules[]): void =>
  table.set(Object.assign({}, ...tables));

/** A type that no feature brings draws nothing. */
export function useModuleRenderer(type: ModuleType | undefined) {
  const renderers = useSyncExternalStore(table.subscribe, table.getState);
  return type && renderers[type];
}
