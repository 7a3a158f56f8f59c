/*
 * Opens links of several kinds in the web view screen, once their prefixes are taken off. The
 * openers share one signature, so `withSession` can wrap any of them: it starts over after the
 * first callback of `customerStatusHandler` and opens the link at the second.
 */
import { customerStatusHandler } from "../account/customerStatusHandler";
import { isOwnAddress } from "../api/ownHosts";
import { EventEmitter } from "../links/EventEmitter";
import { isForPhone } from "../links/openOutside";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";

type OpenLink = (navigator: ScreenNavigator, link: string) => void;

/**
 * Takes out each prefix wherever it occurs, one after another; "webview:page" becomes "page".
 */
const without = (link: string, ...prefixes: readonly string[]) =>
  prefixes.reduce((rest, prefix) => rest.replaceAll(prefix, ""), link);

const open = (navigator: ScreenNavigator, passProps: object) =>
  void navigator.push({ screen: "zarn.WebViewScreen", passProps });

/** Asks signed-out customers to sign in first. */
const withSession =
  (openLink: OpenLink): OpenLink =>
  (navigator, link) =>
    customerStatusHandler(
      navigator,
      () => withSession(openLink)(navigator, link),
      () => openLink(navigator, link),
    );

export const navigateToWebView: OpenLink = (navigator, link) =>
  open(navigator, { uri: without(link, "webviewWithSession:", "webview:") });

export const navigateToWebViewWithSession = withSession(navigateToWebView);

/** From the page on, links to the shop open in the app. */
export const navigateToWebViewWithDeepLink: OpenLink = (navigator, link) => {
  // Kept apart because the handler below compares each requested address with it.
  const uri = without(link, "webviewDeeplink:");
  open(navigator, {
    uri,
    // True lets the web view load the address; false keeps it out, after the link has gone to the
    // app.
    onShouldStartLoadWithRequest: ({ url }: { url: string }) => {
      if (isForPhone(url)) return true;
      const isOwn = isOwnAddress(/^https?:/i.test(url) ? url : `https://${url}`);
      // The page's own address must pass, or an own page would be handed to the app instead of
      // being shown.
      if (!isOwn || url === uri) return true;
      EventEmitter.handleDeepLink({ payload: "inAppDeepLink", link: url });
      return false;
    },
  });
};

/**
 * Passes the address as `zarnPay.pwaUrl`, not as `uri`.
 */
export const navigateToZarnPayWebView: OpenLink = (navigator, link) =>
  open(navigator, { zarnPay: { pwaUrl: without(link, "zarnpayPWAWithSession://", "zarnpayPWA://") } });

export const navigateToZarnPayWebViewWithSession = withSession(navigateToZarnPayWebView);
