/*
 * Gives a navigator named ways to the marketplace's screens, so that screen names, props and
 * options stand in one place. Ordinary openings go through `tapped`, which keeps a double press
 * from opening twice. Modals, overlays, going back and what follows an answer use the navigator
 * itself and can't be held up by it. Promises are dropped with `void`, so callers can't wait for
 * an opening.
 */
import { cloneElement, type ReactElement } from "react";
import { platform } from "../../../platform";
import { I18n } from "../../../src/i18n/I18n";
import { TabBarItemIndex } from "../../../src/marketplace/TabBarItemIndex";
import { VIPUtil } from "../../../src/membership/VIPUtil";
import { oneAtATime } from "../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { isExternalUrl } from "../../../src/utils/isExternalUrl";
import type { SearchedStore } from "../catalog/HTStoreData";
import type { HTDepartment, HTSuperCategory } from "../catalog/HTWidgetData";
import type { OverlayOptions } from "../kit/HTOverlayScreen";
import type { StoreOffers } from "../store/HTStoreTopOffers";

/**
 * Both steps of `goToHome` address the screen by this name and must agree on it.
 */
const home = "zarn.HTLandingScreen";
/**
 * `drawBehind` lets the content use the room of the hidden tab bar. Screens opened without these
 * options, such as the store listing, keep the tabs.
 */
const withoutTabs = { bottomTabs: { visible: false, drawBehind: true } };

/** All ways from one screen of this marketplace to another. */
export function htNavigation(navigator: ScreenNavigator) {
  // The guard goes by the navigator object, not by this call: a copy of the navigator, as links.ts
  // passes, isn't held up by an earlier tap.
  const tapped = oneAtATime(navigator);
  return {
    // A link may lack the code, so the screen gets an empty string instead of undefined.
    goToStore: (storeCode = "") =>
      void tapped.push({ screen: "zarn.HTStoreHomePage", passProps: { storeCode }, options: withoutTabs }),

    goToStoreCategory: (storeCode = "", categoryItem: Partial<HTSuperCategory> = {}) =>
      void tapped.push({
        screen: "zarn.HTStoreCategory",
        passProps: { storeCode, categoryItem },
        options: withoutTabs,
      }),

    // The listing expects its values within `data`, with the department's code as `storeType`.
    goToStoresListing: ({ departmentCode, title }: HTDepartment) =>
      void tapped.push({
        screen: "zarn.HTStoreListingScreen",
        passProps: { data: { storeType: departmentCode, title } },
      }),

    goToStoreTopOffers: (data: StoreOffers) =>
      void tapped.push({ screen: "zarn.HTStoreTopOffers", passProps: { data }, options: withoutTabs }),

    goToStoreSearch: (_storeName: string, storeCode: string) =>
      void tapped.push({
        screen: "zarn.HTStoreSearchScreen",
        passProps: { storeCode },
        options: withoutTabs,
      }),

    // With a store the search stays inside it and the tabs go; without one it covers the
    // marketplace and the tabs stay.
    goToSearchResults: (searchQuery: string, store?: SearchedStore) =>
      void tapped.push(
        store
          ? {
              screen: "zarn.HTSearchResultsScreen",
              passProps: { searchQuery, store },
              options: withoutTabs,
            }
          : { screen: "zarn.HTGlobalSearchResultsScreen", passProps: { searchQuery } },
      ),

    // Shares its screen with the global search; the props decide, as a `collectionKey` comes in
    // place of a `searchQuery`.
    goToCollectionScreen: (collectionKey?: string, collectionName?: string) =>
      void tapped.push({
        screen: "zarn.HTGlobalSearchResultsScreen",
        passProps: { collectionKey, collectionName },
      }),

    goToBasket: (storeCode: string, storeName?: string) =>
      void tapped.push({
        screen: "zarn.HTBasketScreen",
        passProps: { storeCode, storeName },
        options: withoutTabs,
      }),

    goToCheckout: (storeCode: string) =>
      void tapped.push({ screen: "zarn.HTCheckoutScreen", passProps: { storeCode }, options: withoutTabs }),

    // The orders are a tab, so nothing is pushed and no guard is needed.
    goToOrders: () => navigator.switchToTab(TabBarItemIndex.HASTIO_ORDERS_HISTORY),

    goToOrderDetails: (orderNr?: string) =>
      void tapped.push({ screen: "zarn.HTOrderDetails", passProps: { orderNr }, options: withoutTabs }),

    /** Stands over everything, also over a home that was gone to just before. */
    goToOrderTracking: (orderNr?: string, origin?: "checkout") =>
      void navigator.showModal({ screen: "zarn.HTTrackOrderScreen", passProps: { orderNr, origin } }),

    goToOrderReview: (orderNr?: string) =>
      void tapped.push({ screen: "zarn.HTReplacementScreen", passProps: { orderNr }, options: withoutTabs }),

    // A modal like the order tracking, so it also opens when a tap has just opened something.
    goToPaymentReview: (orderNr?: string) =>
      void navigator.showModal({ screen: "zarn.HTPaymentReview", passProps: { orderNr } }),

    /** Comes after an answer, not after a press. */
    goToProfile: () => void navigator.push({ screen: "zarn.HTProfileScreen" }),

    goToVerifyNumber: (phoneNumber: string) =>
      void tapped.push({ screen: "zarn.HTVerifyNumberScreen", passProps: { phoneNumber } }),

    goToChangeNumber: (phone: string) =>
      void tapped.push({ screen: "zarn.HTChangeNumberScreen", passProps: { phone } }),

    // The title is translated at the press, so it follows the language in use then.
    goToPDFView: (pdfUrl: string, isInvoice: boolean, token: string) =>
      void tapped.push({
        screen: "zarn.HTPDFViewerScreen",
        passProps: { pdfUrl, isInvoice, token, title: I18n.t("ht_order_details_invoice") },
        options: withoutTabs,
      }),

    /** Links may name any address: only pages of the web open. */
    goToWebView(uri?: string) {
      // Turned down before the guard is asked, so a bad address doesn't block the next press. The
      // caller isn't told.
      if (!uri || !isExternalUrl(uri)) return;
      void tapped.push({ screen: "zarn.WebViewScreen", passProps: { uri }, options: withoutTabs });
    },

    /** Also handed over as it stands where something is pressed, so it takes nothing. */
    goToZarnOne: () => VIPUtil.showLanding(tapped, "/"),

    /** The first screen of the first tab; modals stay open. */
    goToHome() {
      // A modal doesn't stand in the tabs, so the home itself is asked.
      void platform.navigation.popToRoot(home).catch(() => undefined);
      // Emptying the home's stack doesn't bring its tab to the front, so the tab is chosen as
      // well. Neither step is waited for, which lets the caller open something right away.
      platform.navigation.mergeOptions(home, { bottomTabs: { currentTabIndex: 0 } });
    },

    goBack: () => void navigator.pop(),

    /** The content is given `closeOverlay`. */
    showOverlay: (content: ReactElement<{ closeOverlay?: () => void }>, options: OverlayOptions = {}) =>
      void navigator.showOverlay({
        screen: "zarn.HTOverlayScreen",
        passProps: {
          // The element is made before anything can close it, so `closeOverlay` is added by
          // cloning once the overlay screen draws it.
          renderContent: (closeOverlay) => cloneElement(content, { closeOverlay }),
          ...options,
        },
      }),
  };
}
