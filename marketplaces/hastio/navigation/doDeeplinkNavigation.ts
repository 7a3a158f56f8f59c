/*
 * Turns the screen name in a link into a call of `htNavigation`. One table holds the names with
 * what each opens, and both functions read it, so a new entry is recognised and opened at once.
 */
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { htNavigation } from "./htNavigation";

/**
 * Taken from a link, so any of them may be missing.
 */
type Parameters = Readonly<Partial<Record<string, string>>>;
type Open = (go: ReturnType<typeof htNavigation>, parameters: Parameters) => void;

/**
 * "screen=department" alone gives an empty code and no title.
 */
const department: Open = (go, { department_code = "", department_name }) =>
  go.goToStoresListing({ departmentCode: department_code, title: department_name });

/** What the parameter "screen" of a link may say. */
const screens = new Map<string | undefined, Open>([
  ["stores-by-department", department],
  ["department", department],
  ["orders", (go) => go.goToOrders()],
  ["order_details", (go, { order_nr }) => go.goToOrderDetails(order_nr)],
  ["order_tracking", (go, { order_nr }) => go.goToOrderTracking(order_nr)],
  ["replacement_review", (go, { order_nr }) => go.goToOrderReview(order_nr)],
  ["payment_review", (go, { order_nr }) => go.goToPaymentReview(order_nr)],
  ["zarn_web_view", (go, { promotional_url }) => go.goToWebView(promotional_url)],
  ["store_screen", (go, { store_code }) => go.goToStore(store_code)],
  [
    "store_category",
    (go, { store_code, super_category_code }) =>
      go.goToStoreCategory(store_code, { superCategoryCode: super_category_code }),
  ],
  [
    "collection",
    (go, { collection_key, collection_name }) => go.goToCollectionScreen(collection_key, collection_name),
  ],
  ["zarn_one", (go) => go.goToZarnOne()],
]);

/**
 * Answers without opening, for links that are recognised but mustn't open now.
 */
export const isLinkType = (screen?: string): boolean => screens.has(screen);

/** Opens what a link names; false where it names nothing that there is. */
export function doDeeplinkNavigation(
  screen: string | undefined,
  parameters: Parameters,
  navigator: ScreenNavigator,
): boolean {
  // For an unknown name neither the call nor its arguments are evaluated. True means that the name
  // is known, not that something opened: `goToWebView` may turn its address down.
  screens.get(screen)?.(htNavigation(navigator), parameters);
  return isLinkType(screen);
}
