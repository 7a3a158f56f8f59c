import { Analytics } from "../analytics/Analytics";
import config from "../api/altConfig";
import { platformName } from "../api/defaultHeaders";
import { isOwnAddress } from "../api/ownHosts";
import { CartActions } from "../cart/CartActions";
import { EventEmitter } from "../links/EventEmitter";
import { normalizePath } from "../links/normalizePath";
import { parseLink } from "../links/parseLink";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { appStore } from "../store/appStore";
import { isOnHost } from "./addresses";

interface LisaMessage {
  sender?: unknown;
  target?: unknown;
  action?: unknown;
  additional?: { action?: unknown; id?: string; showId?: string };
  item?: { price?: { original?: { value?: number }; discounted?: { value?: number } } };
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

/** Turns what customers do in the live-shopping player into actions of the app. */
export class LisaControl {
  static isLisa(address = ""): boolean {
    return isOnHost(address, config.liveShoppingHost);
  }

  static prepareSourceForLisa<Source extends { uri: string } | { html: string }>(source: Source): Source {
    if (!("uri" in source) || !LisaControl.isLisa(source.uri)) return source;
    const [address = "", fragment] = source.uri.split("#", 2);
    const query = `${address.includes("?") ? "&" : "?"}context=app&platform=${platformName}`;
    return { ...source, uri: `${address}${query}${fragment === undefined ? "" : `#${fragment}`}` };
  }

  static injectedJavascript(source: { uri?: string }): string | undefined {
    return LisaControl.isLisa(source.uri) ? MESSAGE_SCRIPT : undefined;
  }

  static handleLisaMessage(message: LisaMessage, navigator: ScreenNavigator): void {
    const link = message.additional?.action;
    if (message.sender !== "LiSA") return;
    switch (`${message.target} ${message.action}`) {
      case "cart view":
        EventEmitter.handleDeepLink({ payload: "inAppDeepLink", link: "/cart" });
        break;
      case "carousel.item click":
        if (typeof link === "string") LisaControl.navigateToDynamicLoader(link, message, navigator);
        break;
      case "cta click":
        if (typeof link === "string" && isOwnAddress(link)) {
          LisaControl.navigateToDynamicLoader(link, message, navigator);
        }
        break;
      case "carousel.item cta":
        if (typeof link === "string") LisaControl.addToCart(link, message);
        break;
    }
  }

  private static navigateToDynamicLoader(
    link: string,
    message: LisaMessage,
    navigator: ScreenNavigator,
  ): void {
    void navigator.push({
      screen: "zarn.DynamicLoaderScreen",
      passProps: {
        unstructured: normalizePath(parseLink(link).path),
        parentContext: { previousHitId: `lisa:${message.additional?.showId ?? ""}` },
      },
    });
    Analytics.trackDeeplink(link);
  }

  private static addToCart(link: string, { additional, item }: LisaMessage): void {
    const offerCode = parseLink(link).params.o;
    if (!offerCode) return;
    const skuConfig = additional?.id;
    appStore.dispatch(CartActions.addToCart(offerCode, 1));
    Analytics.trackAddToCart(
      "cart",
      { offerCode, skuConfig, quantity: 1, eventLocation: "page_lisa" },
      [
        {
          skuConfig,
          price: item?.price?.original?.value,
          salePrice: item?.price?.discounted?.value,
          quantity: 1,
        },
      ],
      additional?.showId,
    );
  }
}
