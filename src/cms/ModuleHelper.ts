/*
 * Decides where a tapped link leads, and gathers that with the product and tracking helpers under
 * one class. A press enters through `handlePress`, which trims the link, records the click and
 * tests the link's form in a fixed order: cart, web view prefix, in-app or own address, other http
 * address, phone link, bare path. Bare paths go on to `openPath`, which picks a screen by the
 * path; so do restaurant addresses while the food marketplace is selected. A link that fits no
 * branch is recorded but opens nothing.
 */
import { Analytics } from "../analytics/Analytics";
import { ApiClient } from "../api/ApiClient";
import { isOwnAddress } from "../api/ownHosts";
import { CartActions } from "../cart/CartActions";
import { GiftCardsUtil } from "../giftcards/GiftCardsUtil";
import { openRestaurant } from "../kit/FoodRestaurantBox/openRestaurant";
import type { CatalogHit } from "../kit/ProductBox/CatalogHit";
import { isSafeCatalogPath } from "../links/catalogPath";
import { hasOwnScreen } from "../links/deepLinkHandler";
import { EventEmitter } from "../links/EventEmitter";
import { normalizePath } from "../links/normalizePath";
import { isForPhone, openOutside } from "../links/openOutside";
import { parseLink } from "../links/parseLink";
import { Marketplace } from "../marketplace/Marketplace";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { appStore } from "../store/appStore";
import type { PageAnalytics } from "./CmsPage";
import { mapTrackingContext, staticModuleTypeToSource } from "./foodTracking";
import { getCatalogApiUrl, getModuleProducts } from "./productQuery";
import {
  navigateToWebView,
  navigateToWebViewWithDeepLink,
  navigateToWebViewWithSession,
  navigateToZarnPayWebView,
  navigateToZarnPayWebViewWithSession,
} from "./webLinks";

/** The app's own link scheme. */
export const IN_APP_URL = "zarn:";

export interface LinkPress {
  /** What was tapped, for its promotion records. */
  item?: object | null;
  linkUrl?: string;
  navigator: ScreenNavigator;
  canonicalUrl?: string;
  setAddToCartLoader?: (isLoading: boolean) => void;
  /** The type of the module that holds the link. */
  sourceType?: string;
  isHomeScreen?: boolean;
  analytics?: PageAnalytics;
}

const ADD_TO_CART = "addToCart://";

function handleAddToCart(link: string, setAddToCartLoader?: (isLoading: boolean) => void): void {
  const store = appStore.get();
  // Without a store nothing at all happens: the loader stays off and no event is sent.
  if (!store) return;
  const offerCode = link.replaceAll(ADD_TO_CART, "");
  // Switched on before the dispatch, so that the callback that switches it off comes later,
  // however soon it runs.
  setAddToCartLoader?.(true);
  store.dispatch(CartActions.addToCart(offerCode, 1, {}, () => setAddToCartLoader?.(false)));
  Analytics.trackAddToCart("cart", { offerCode, eventLocation: "page_cart" });
}

/**
 * The keys are matched as case-sensitive prefixes. No key is a prefix of another, since the colon
 * ends the name ("webview:" does not fit "webviewWithSession:x"), so their order does not matter.
 * A new key has to keep it so.
 */
const webViews: Readonly<Record<string, (navigator: ScreenNavigator, link: string) => void>> = {
  "webview:": navigateToWebView,
  "webviewWithSession:": navigateToWebViewWithSession,
  "webviewDeeplink:": navigateToWebViewWithDeepLink,
  "zarnpayPWA://": navigateToZarnPayWebView,
  "zarnpayPWAWithSession://": navigateToZarnPayWebViewWithSession,
};

/** A path of the selected marketplace. */
function openPath({ linkUrl = "", item, navigator, sourceType, isHomeScreen }: LinkPress): void {
  const path = normalizePath(parseLink(linkUrl).path);
  // Compares whole path segments: "/gift-cards" and "/gift-cards/x" are in "/gift-cards", while
  // "/gift-cards-sale" is not.
  const isIn = (root: string) => path === root || path.startsWith(`${root}/`);
  const gapt = item && "gapt" in item ? item.gapt : undefined;
  const context = { gapt, sourceType, isHomeScreen, link: linkUrl };
  // The path "/outlet/AB12/menu/77" splits into "", "outlet", "AB12", "menu" and "77": the outlet
  // is "AB12", the segment after it is skipped and the item is "77". A shorter path leaves the
  // item undefined.
  const [, folder, outletCode, , itemCode] = path.split("/");
  // Has to come before the next test, which an orders path would pass as well.
  if (isIn("/gift-cards/orders")) {
    GiftCardsUtil.openGiftCardsOrderScreen(navigator, linkUrl);
  } else if (isIn("/gift-cards")) {
    GiftCardsUtil.openGiftCardsScreen(navigator, linkUrl);
  } else if (Marketplace.isFood() && folder === "outlet" && outletCode) {
    openRestaurant(navigator, {
      outletCode,
      deeplinkItemCode: itemCode,
      context,
      sourceIsHomeScreen: isHomeScreen,
    });
  } else if (hasOwnScreen(linkUrl, navigator)) {
    EventEmitter.handleDeepLink({ link: linkUrl, payload: "inAppDeepLink" });
  } else if (isSafeCatalogPath(linkUrl)) {
    // The last resort: the loader screen gets the link with a leading slash, so "sale" becomes
    // "/sale". The tap's context goes along in the food marketplace only.
    void navigator.push({
      screen: "zarn.DynamicLoaderScreen",
      passProps: {
        unstructured: linkUrl.startsWith("/") ? linkUrl : `/${linkUrl}`,
        ...(Marketplace.isFood() && { context }),
      },
    });
  }
}

/** An address of the food marketplace's own, from within it: the restaurant is to know where it was tapped. */
const isRestaurantHere = (address: string) =>
  Marketplace.isFood() &&
  Marketplace.isValidMarketplaceUrl(address) &&
  normalizePath(parseLink(address).path).startsWith("/outlet/");

/** Schemes other than these could run code or leave the app. */
const hasScheme = (link: string) => /^(?:[a-z][a-z\d+.-]*:|[/\\]{2})/i.test(link);

function handlePress(press: LinkPress): void {
  // A link of nothing but spaces ends here too, before any click is recorded.
  const linkUrl = press.linkUrl?.trim();
  if (!linkUrl) return;
  const { item, navigator, canonicalUrl = "", analytics } = press;
  Analytics.trackGapt({ type: "click", data: item, fromUrl: canonicalUrl, toUrl: linkUrl, analytics });

  const webView = Object.keys(webViews).find((prefix) => linkUrl.startsWith(prefix));
  if (linkUrl.startsWith(ADD_TO_CART)) {
    handleAddToCart(linkUrl, press.setAddToCartLoader);
  } else if (webView) {
    webViews[webView]?.(navigator, linkUrl);
  } else if (linkUrl.startsWith(IN_APP_URL) || isOwnAddress(linkUrl)) {
    const address = Marketplace.normalizeDeeplinkUrl(linkUrl);
    // The normalized address serves the restaurant case only; the event carries the link as it was
    // tapped.
    if (isRestaurantHere(address)) openPath({ ...press, linkUrl: address });
    else EventEmitter.handleDeepLink({ link: linkUrl, payload: "inAppDeepLink" });
  } else if (/^https?:\/\//i.test(linkUrl)) {
    // The app's own addresses were taken by the branch above, so only other hosts get here.
    navigateToWebView(navigator, linkUrl);
  } else if (isForPhone(linkUrl)) {
    openOutside(linkUrl);
  } else if (!hasScheme(linkUrl)) {
    // `hasScheme` holds back what names a scheme or a host, such as "foo:bar" or "//host/x";
    // "/sale" and "sale" pass as paths.
    openPath({ ...press, linkUrl });
  }
}

/** What page modules do: open links, fetch products, name the place of a tap. */
export class ModuleHelper {
  /**
   * Replacing one of these fields, as a test's spy does, changes only what is called through the
   * class. `handlePress` calls the functions of this module directly and does not notice.
   */
  static readonly handlePress = handlePress;
  static readonly handleAddToCart = handleAddToCart;
  static readonly navigateToWebView = navigateToWebView;
  static readonly navigateToWebViewWithSession = navigateToWebViewWithSession;
  static readonly navigateToWebViewWithDeepLink = navigateToWebViewWithDeepLink;
  static readonly navigateToZarnPayWebView = navigateToZarnPayWebView;
  static readonly navigateToZarnPayWebViewWithSession = navigateToZarnPayWebViewWithSession;
  static readonly getCatalogApiUrl = getCatalogApiUrl;
  static readonly getModuleProducts = getModuleProducts;
  static readonly staticModuleTypeToSource = staticModuleTypeToSource;
  static readonly mapTrackingContext = mapTrackingContext;

  /** What the customer looked at last: a list, or a record whose values are the list. */
  static getRecentlyViewedProducts() {
    // The answer is passed on in whichever of the two shapes it came, so a caller has to handle
    // both the list and the record.
    return ApiClient.get<readonly CatalogHit[] | Readonly<Record<string, CatalogHit>>>(
      "/_svc/catalog/api/last-seen-products",
    );
  }
}
