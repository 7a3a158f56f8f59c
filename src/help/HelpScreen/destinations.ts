/*
 * Works out which screen an order or a help button leads to, and opens it. destinationOf turns a
 * button into an open request, using orderScreen where the button concerns one order, and
 * openDestination pushes such a request. Working out and opening are apart, so a caller can first
 * see whether a button leads anywhere at all.
 */
import { customerStatusHandler } from "../../account/customerStatusHandler";
import { I18n } from "../../i18n/I18n";
import type { OpenRequest, ScreenNavigator } from "../../navigation/ScreenNavigator";
import { isExternalUrl } from "../../utils/isExternalUrl";
import type { HelpElement, HelpOrder } from "../HelpPageData";
import { SmartAssistButtonCodes as Codes } from "../SmartAssistCodes";

/** The screen that shows an order: its summary, or where it is now. */
export function orderScreen(
  order: HelpOrder,
  { componentId: rootComponentId }: ScreenNavigator,
): OpenRequest {
  // A missing order number becomes an empty string, while the shipment and item numbers may stay
  // undefined.
  const { orderNr: orderNumber = "", shipmentNr: shipmentNumber, itemNr: itemNumber, isSummary } = order;
  // The summary covers the whole order, so shipment and item numbers are passed on for tracking
  // only.
  return isSummary
    ? { screen: "zarn.OrderSummaryScreen", passProps: { orderNumber, rootComponentId } }
    : {
        screen: "zarn.OrderTrackingDetailsScreen",
        passProps: { orderNumber, shipmentNumber, itemNumber, rootComponentId },
      };
}

/** What guests have too. Everything else is the customer's own. */
const forEverybody = ["zarn.WebViewScreen", "zarn.GiftCardsLandingScreen", "zarn.WishlistScreen"];

/** Opens it for customers; guests are asked to sign in first. */
export function openDestination(navigator: ScreenNavigator, destination: OpenRequest): void {
  // The sign-in callback runs openDestination again instead of pushing directly, so the customer's
  // status is checked once more before the screen opens.
  const open = () => void navigator.push(destination);
  if (forEverybody.includes(destination.screen)) open();
  else customerStatusHandler(navigator, () => openDestination(navigator, destination), open);
}

/** What a help page's button opens; nothing for codes that this app doesn't know. */
export function destinationOf(element: HelpElement, parent: ScreenNavigator): OpenRequest | undefined {
  const { link, data } = element.element_misc ?? {};
  if (link) {
    // A link decides before the code does: one that isn't external opens nothing, even if the
    // element's code is known.
    if (!isExternalUrl(link)) return undefined;
    const options = { bottomTabs: { visible: false, drawBehind: true } };
    return { screen: "zarn.WebViewScreen", passProps: { uri: link }, options };
  }
  switch (element.element_code) {
    case Codes.VIEW_ORDER_TRACKING:
      // Tracking buttons carry their numbers as order, shipment and item, whereas summary buttons
      // use order_nr.
      return orderScreen({ orderNr: data?.order, shipmentNr: data?.shipment, itemNr: data?.item }, parent);
    case Codes.VIEW_ORDER_LISTING:
      return { screen: "zarn.OrdersV2Screen" };
    case Codes.VIEW_ORDER_SUMMARY:
      return orderScreen({ orderNr: data?.order_nr, isSummary: true }, parent);
    case Codes.VIEW_RETURNS: {
      const headerSettings = { settings: { name: I18n.t("return_list_screen_header"), fontSize: 16 } };
      return { screen: "zarn.ReturnsListScreen", passProps: { headerSettings } };
    }
    case Codes.VIEW_WISHLIST:
      return { screen: "zarn.WishlistScreen" };
    case Codes.VIEW_ADDRESSES:
      return { screen: "zarn.AddressesScreen" };
    case Codes.VIEW_PAYMENTS:
      return { screen: "zarn.PaymentCardsScreen" };
    case Codes.VIEW_WARRANTY_CLAIMS:
      return { screen: "zarn.ClaimsScreen" };
    case Codes.VIEW_CREDITS:
      return { screen: "zarn.WalletScreen" };
    case Codes.VIEW_GIFT_CARDS:
      return { screen: "zarn.GiftCardsLandingScreen" };
    case Codes.VIEW_PROFILE:
      return { screen: "zarn.ProfileEditScreenV2", passProps: { trackingParams: { plx: "page_help" } } };
    case Codes.VIEW_QR_CODE:
      return { screen: "zarn.QRCodeScreen" };
    // OPEN_FRESHDESK_CHAT has no case above and ends here too, so callers must be ready for
    // undefined.
    default:
      return undefined;
  }
}
