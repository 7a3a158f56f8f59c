import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { showFeedBack } from "../kit/showFeedBack";
import { htNavigation } from "../navigation/htNavigation";
import type { HTCheckoutWarning } from "./HTBasketData";

interface Way {
  storeCode: string;
  fetchBasket: () => unknown;
}

/** What the server has to say of a basket. For nothing it may send an empty record. */
export function warningOf(
  answer: { checkoutWarningPopup?: HTCheckoutWarning } | null | undefined,
): HTCheckoutWarning | undefined {
  const warning = answer?.checkoutWarningPopup;
  return warning?.title || warning?.message ? warning : undefined;
}

/** Tells why a basket can't become an order as it is, and leads to where that changes. */
export function showCheckoutWarning(
  navigator: ScreenNavigator,
  { title, message, buttonText, redirectToStore, reloadStoreDetails }: HTCheckoutWarning,
  { storeCode, fetchBasket }: Way,
): void {
  const goOn = () => {
    if (redirectToStore) htNavigation(navigator).goToStore(storeCode);
    if (reloadStoreDetails) void fetchBasket();
  };
  showFeedBack(navigator, message, title, goOn, buttonText);
}
