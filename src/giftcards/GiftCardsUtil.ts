/*
 * Turns links to gift cards into screens. A link is split into its path and parameters; the bare
 * root opens an overview screen, and a longer path opens the screen for the code at its end. Links
 * to orders pass through customerStatusHandler first, links to the store don't.
 */
import { customerStatusHandler } from "../account/customerStatusHandler";
import { normalizePath } from "../links/normalizePath";
import { decodePart, parseLink } from "../links/parseLink";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";

/**
 * The code is whatever follows the last slash, decoded: "/gift-cards/birthday" gives "birthday".
 * For the root itself it is just the root's own last part, so callers must look at isRoot first.
 */
function read(link: string, root: string): { isRoot: boolean; code: string; parentContext: object } {
  const { path, params } = parseLink(link);
  return {
    // A slash at the end stands for something below, whose name is empty.
    isRoot: normalizePath(path) === root && !path.endsWith("/"),
    code: decodePart(path.slice(path.lastIndexOf("/") + 1)),
    parentContext: params,
  };
}

/** Opens the screens that links to gift cards stand for. */
export const GiftCardsUtil = {
  // "/gift-cards/" isn't the root, so it opens the category screen with an empty code.
  openGiftCardsScreen(navigator: ScreenNavigator, link: string): void {
    const { isRoot, code, parentContext } = read(link, "/gift-cards");
    void navigator.push(
      isRoot
        ? { screen: "zarn.GiftCardsLandingScreen", passProps: { parentContext } }
        : { screen: "zarn.GiftCardsCategoryScreen", passProps: { categoryCode: code, parentContext } },
    );
  },

  // Here an empty code leads to the history, so "/gift-cards/orders" and "/gift-cards/orders/"
  // open the same screen.
  openGiftCardsOrderScreen(navigator: ScreenNavigator, link: string): void {
    const { isRoot, code, parentContext } = read(link, "/gift-cards/orders");
    const open = () =>
      void navigator.push(
        // No order is without a number.
        isRoot || !code
          ? { screen: "zarn.GiftCardsOrderHistoryScreen", passProps: { parentContext } }
          : { screen: "zarn.GiftCardsOrderDetailsScreen", passProps: { orderId: code, parentContext } },
      );
    // Hands over two steps: one that starts again with the same link, and one that opens the
    // screen.
    customerStatusHandler(navigator, () => GiftCardsUtil.openGiftCardsOrderScreen(navigator, link), open);
  },
};
