/*
 * Carries what happens in the player over to the app. A script put into the player's page passes
 * its messages on as text, and `handleLisaMessage` takes the parsed ones, joins target and action
 * into one event and calls the method for it. What a message says is read through `productOf` and
 * `linkOf`, which turn gaps in links and codes into empty strings. No state is kept here: lists
 * come from the store, the cart opens by a link event, and other pages through the navigator that
 * is handed in.
 */
import { customerStatusHandler } from "../account/customerStatusHandler";
import { Analytics } from "../analytics/Analytics";
import config from "../api/altConfig";
import { platformName } from "../api/defaultHeaders";
import { isOwnAddress } from "../api/ownHosts";
import { CartActions } from "../cart/CartActions";
import { I18n } from "../i18n/I18n";
import { openWishlists } from "../kit/Favourite";
import { EventEmitter } from "../links/EventEmitter";
import { normalizePath } from "../links/normalizePath";
import { parseLink } from "../links/parseLink";
import { oneAtATime } from "../navigation/oneAtATime";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { showSnackBar } from "../snackbar/showSnackBar";
import { appStore } from "../store/appStore";
import { ThemeManager } from "../theme/ThemeManager";
import { isExternalUrl } from "../utils/isExternalUrl";
import { WishlistActions } from "../wishlist/WishlistActions";
import type { WishlistItemRef } from "../wishlist/WishlistService";
import { isOnHost } from "./addresses";

interface LisaMessage {
  sender?: unknown;
  target?: unknown;
  action?: unknown;
  additional?: { action?: unknown; id?: string; showId?: string } | null;
  item?: { price?: { original?: { value?: number }; discounted?: { value?: number } } } | null;
}

/** The player hands its messages to its own window: this hands them on to the app, as text. */
const MESSAGE_SCRIPT = `(function () {
  window.postMessage = function (message) {
    try {
      window.ReactNativeWebView.postMessage(JSON.stringify(message));
    } catch (error) {}
  };
})();
true;`;

/**
 * Gives an empty string for what isn't text or an external link, so callers can simply test it.
 */
function linkOf({ additional }: LisaMessage): string {
  const link = additional?.action;
  return typeof link === "string" && isExternalUrl(link) ? link : "";
}

/** The product that a message is about, with what its events say. */
function productOf(message: LisaMessage) {
  const { additional, item } = message;
  // `?? {}` is needed because defaults in destructuring replace undefined but not null.
  const { id: skuConfig = "", showId } = additional ?? {};
  const { original, discounted } = item?.price ?? {};
  // A link that ends in ?o=O1 gives the offer code O1; without one it is empty, and
  // `handleLisaMessage` stops there.
  const ref: WishlistItemRef = { offerCode: parseLink(linkOf(message)).params.o ?? "", skuConfig, sku: "" };
  const tracked = [{ skuConfig, price: original?.value, salePrice: discounted?.value, quantity: 1 }];
  return { ref, tracked, showId };
}

/** Turns what customers do in the live-shopping player into actions of the app. */
export class LisaControl {
  static isLisa(address = ""): boolean {
    return isOnHost(address, config.liveShoppingHost);
  }

  /**
   * Other sources come back as the same object. The query goes in before the fragment, as what
   * follows # isn't sent to the server: show?id=1#top becomes
   * show?id=1&context=app&platform=…#top, with the platform's name in the gap.
   */
  static prepareSourceForLisa<Source extends { uri: string } | { html: string }>(source: Source): Source {
    if (!("uri" in source) || !LisaControl.isLisa(source.uri)) return source;
    const [address = "", fragment] = source.uri.split("#", 2);
    const query = `${address.includes("?") ? "&" : "?"}context=app&platform=${platformName}`;
    return { ...source, uri: `${address}${query}${fragment === undefined ? "" : `#${fragment}`}` };
  }

  static injectedJavascript(source: { uri?: string }): string | undefined {
    return LisaControl.isLisa(source.uri) ? MESSAGE_SCRIPT : undefined;
  }

  /**
   * Links are dealt with first, as they need no offer code of their own. Buying needs one, and the
   * lists need a skuConfig besides, so the order of the two later returns matters.
   */
  static handleLisaMessage(message: LisaMessage, navigator: ScreenNavigator): void {
    if (message.sender !== "LiSA") return;
    // Missing parts become the word undefined and match no event.
    const event = `${message.target} ${message.action}`;
    if (event === "cart view") LisaControl.navigateToCart();
    const link = linkOf(message);
    // The address must be ours, since only the path is passed on and a foreign path would be
    // looked up in the app.
    if (event === "cta click" && isOwnAddress(link)) LisaControl.navigateToDynamicLoader(message, navigator);
    if (event === "carousel.item click" && link) LisaControl.navigateToDynamicLoader(message, navigator);

    const { offerCode, skuConfig } = productOf(message).ref;
    if (!offerCode) return;
    if (event === "carousel.item cta") LisaControl.addToCart(message);
    if (!skuConfig) return;
    if (event === "carousel.item like.grant") LisaControl.addToSavedCart(message, navigator);
    if (event === "carousel.item like.revoke") LisaControl.removeFromSavedCart(message, navigator);
  }

  /**
   * Two quick presses open one page. Tracking gets the whole link, though the page gets just its
   * path.
   */
  static navigateToDynamicLoader(message: LisaMessage, navigator: ScreenNavigator): void {
    const link = linkOf(message);
    void oneAtATime(navigator).push({
      screen: "zarn.DynamicLoaderScreen",
      passProps: {
        unstructured: normalizePath(parseLink(link).path),
        parentContext: { previousHitId: `lisa:${message.additional?.showId ?? ""}` },
      },
    });
    Analytics.trackDeeplink(link);
  }

  static navigateToCart(): void {
    EventEmitter.handleDeepLink({ payload: "inAppDeepLink", link: "/cart" });
  }

  /**
   * `customerStatusHandler` gets the work itself and, as a way to start over, this same call;
   * someone signed out is asked to sign in and nothing is added yet.
   */
  static addToSavedCart(message: LisaMessage, navigator: ScreenNavigator): void {
    const { ref, tracked, showId } = productOf(message);
    const { offerCode, skuConfig } = ref;
    const add = () => {
      // Read when `add` runs, so it is the default list of that moment. Without one, the key is
      // left out altogether.
      const { defaultWishlistCode } = appStore.getState()?.wishlist ?? {};
      const data = {
        itemsList: [ref],
        ...(defaultWishlistCode && { wishlistCodes: [defaultWishlistCode] }),
      };
      appStore.dispatch(
        WishlistActions.addItemToWishlist(data, false, ({ wishlists }) => {
          // The message waits for the answer, since it names a list from it; the tracking below
          // doesn't wait.
          const wishlistName = wishlists?.[0]?.wishlistName ?? "";
          const text = I18n.t("wishlist_overlay_on_saved_title", { wishlistName });
          const edit = () => LisaControl.showWishlistSelect(ref, navigator);
          showSnackBar(text, ThemeManager.icons.whiteHeart, I18n.t("edit"), edit);
        }),
      );
      const event = { offerCode, skuConfig, eventLocation: "page_lisa" };
      Analytics.trackAddToCart("savedcart", event, tracked, showId);
    };
    customerStatusHandler(navigator, () => LisaControl.addToSavedCart(message, navigator), add);
  }

  static removeFromSavedCart(message: LisaMessage, navigator: ScreenNavigator): void {
    const { ref, tracked, showId } = productOf(message);
    const { offerCode, skuConfig } = ref;
    const remove = () => {
      const { wishlistItemsMap = {}, wishlistsData = [] } = appStore.getState()?.wishlist ?? {};
      // The set drops repeated codes: A, A leaves one list and removes at once, A, B opens the
      // chooser, and a product in no list gives no code, so the press is only tracked.
      const [code, ...others] = new Set(wishlistItemsMap[skuConfig]);
      if (others.length > 0) {
        LisaControl.showWishlistSelect(ref, navigator);
      } else if (code) {
        const { wishlistName = "" } = wishlistsData.find(({ wishlistCode }) => wishlistCode === code) ?? {};
        const text = I18n.t("wishlist_overlay_on_removal_title", { wishlistName });
        const data = { itemsList: [ref], wishlistCodes: [code] };
        appStore.dispatch(
          WishlistActions.removeItemFromWishlist(data, false, () =>
            showSnackBar(text, ThemeManager.icons.whiteHeartBroken),
          ),
        );
      }
      Analytics.trackRemoveFromCart("savedcart", { offerCode, skuConfig }, tracked, showId);
    };
    customerStatusHandler(navigator, () => LisaControl.removeFromSavedCart(message, navigator), remove);
  }

  /**
   * Needs no account, unlike the lists.
   */
  static addToCart(message: LisaMessage): void {
    const { ref, tracked, showId } = productOf(message);
    const { offerCode, skuConfig } = ref;
    appStore.dispatch(CartActions.addToCart(offerCode, 1));
    const event = { offerCode, skuConfig, quantity: 1, eventLocation: "page_lisa" };
    Analytics.trackAddToCart("cart", event, tracked, showId);
  }

  /** The lists that hold a product, for the customer to choose; the sheet says itself what came of it. */
  static showWishlistSelect(product: WishlistItemRef, navigator: ScreenNavigator): void {
    openWishlists(navigator, product, "lisa", { pageName: "lisa", plx: "lisa" });
  }
}
