import type { UnknownAction } from "redux";
import type { MoneyIcons } from "../../marketplaces/money/theme/MoneyTheme";
import type { ScreenName } from "../navigation/ScreenParams";
import type { AppState } from "../store/AppState";
import type { Icons } from "../theme/Icons";
import type { DynamicTabData } from "./WhoamiData";

/** What only some marketplaces offer. */
export type Offer =
  /** Claims under a warranty have a list of their own. */
  | "claims"
  /** Goods wait for the customer at lockers and counters, too. */
  | "collectionPoints"
  /** Complaints and returns have a list together. */
  | "complaints"
  /** The third tab may lead to the prediction game. */
  | "game"
  /** Whoever misses something hears when it is back. */
  | "backInStock"
  /** Products know whether they were bought before. */
  | "purchases"
  /** What could come sooner another way says so, and can be taken that way. */
  | "quickerWays"
  /** Its people know the customer by a code on the screen. */
  | "qrCode"
  /** Goods come again and again by themselves. */
  | "subscriptions"
  | "wishlist";

type WithSelected<IconSet> = {
  [Name in keyof IconSet & string]: `${Name}Selected` extends keyof IconSet ? Name : never;
}[keyof IconSet & string];

/** The names of icons that have a second one for the selected tab. */
type TabIcon = WithSelected<Icons> | WithSelected<MoneyIcons> | "home" | "order" | "navSearch" | "account";

type SearchScreen = "SearchScreen" | "FoodSearchScreen" | "InstantSearchScreen" | "HTSearchScreen";

export interface ShopTab {
  /** Its first screen. */
  screen: ScreenName;
  /** The key of its title. */
  title?: string;
  /** In place of a title: the server chooses title, icon and page. */
  dynamic?: "main" | "secondary";
  icon: TabIcon;
  /** What a press on it is reported as. */
  report?: string;
  /** The screen draws its own top bar. */
  hasOwnBar?: boolean;
}

/**
 * What a marketplace is made of. Shared code asks this, and not which one is selected: who adds a marketplace, or
 * gives one something more, fills it in.
 */
export interface Shop {
  /** The key of its name's text. */
  name: string;
  /** How the server knows it: the headers "x-experience" and "X-Mp". */
  experience: string;
  mp: string;
  /** How its events name it. */
  report: string;
  /** Whose address its requests go to, by the name that the configuration has for it. */
  api: "" | "Daily" | "Grocery" | "Instant";
  /** Its catalog answers at "/_svc/catalog" itself, without a version below. */
  hasPlainCatalog?: boolean;
  /** In the host names of its links. */
  hostWord?: string;
  tabs: readonly ShopTab[];
  accountTab: number;
  /** Its own, with a tab that shows how much is in it. */
  basket?: { tab: ScreenName; count: (state: AppState) => number };
  /** Asks again for what depends on where goods go, beside the pages. */
  reload?: () => UnknownAction;
  /** Where its customers choose an address, unless it is the screen that all share. */
  addressScreen?: "DailyAddressSelectScreen";
  search: { screen: SearchScreen; placeholder: string };
  /** After "@ZarnAppStore:recentSearches". */
  recentSearches: string;
  /** What the tabs that the server chooses are as long as it hasn't. */
  dynamicTabs: { main: DynamicTabData; secondary?: DynamicTabData };
  /** The service of its orders keeps a part of its settings, which depend on the address. */
  hasOrderSettings?: boolean;
  /** Where the app runs, but this marketplace doesn't sell. */
  closedIn?: readonly string[];
  offers?: readonly Offer[];
}
