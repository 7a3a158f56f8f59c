import { customerStatusHandler } from "../account/customerStatusHandler";
import { normalizePath } from "../links/normalizePath";
import { parseLink } from "../links/parseLink";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";

function read(link: string): { path: string; code: string; parentContext: object } {
  const { path, params } = parseLink(link);
  const normalized = normalizePath(path);
  return {
    path: normalized,
    code: normalized.slice(normalized.lastIndexOf("/") + 1),
    parentContext: params,
  };
}

/** Opens the screens that links to gift cards stand for. */
export const GiftCardsUtil = {
  openGiftCardsScreen(navigator: ScreenNavigator, link: string): void {
    const { path, code, parentContext } = read(link);
    void navigator.push(
      path === "/gift-cards"
        ? { screen: "zarn.GiftCardsLandingScreen", passProps: { parentContext } }
        : { screen: "zarn.GiftCardsCategoryScreen", passProps: { categoryCode: code, parentContext } },
    );
  },

  openGiftCardsOrderScreen(navigator: ScreenNavigator, link: string): void {
    const { path, code, parentContext } = read(link);
    const open = () =>
      void navigator.push(
        path === "/gift-cards/orders"
          ? { screen: "zarn.GiftCardsOrderHistoryScreen", passProps: { parentContext } }
          : { screen: "zarn.GiftCardsOrderDetailsScreen", passProps: { orderId: code, parentContext } },
      );
    customerStatusHandler(navigator, () => GiftCardsUtil.openGiftCardsOrderScreen(navigator, link), open);
  },
};
