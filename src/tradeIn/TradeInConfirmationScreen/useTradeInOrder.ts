/*
 * Turns the customer's agreement into a trade-in order and opens the checkout with its number. A
 * tap first passes customerStatusHandler, then proceed creates the order or reuses the one already
 * made. Two refs guard this: one blocks a second run while the first is under way, the other keeps
 * the order's number for later taps.
 */
import { useRef, useState } from "react";
import { customerStatusHandler } from "../../account/customerStatusHandler";
import type { AddressData } from "../../address/AddressData";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { CheckoutRequestConfig } from "../../checkout/CheckoutRequestConfig";
import { I18n } from "../../i18n/I18n";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppSelector } from "../../store/AppHooks";
import { useIsHere } from "../../utils/useIsHere";
import type { Purchase } from "../TradeInData";
import { TradeInService } from "../TradeInService";
import { wire } from "../wire";

interface Agreement extends Purchase {
  navigator: ScreenNavigator;
  selectedAddressId: AddressData["id"];
  selectedAssetId: string;
}

/** Files the trade-in, once, and goes on to the checkout that it belongs to. */
export function useTradeInOrder(agreement: Agreement) {
  const { navigator, selectedAddressId, selectedAssetId, product, offer } = agreement;
  const email = useAppSelector(({ customer }) => customer.email);
  const [isLoading, setLoading] = useState(false);
  // State would change only with the next render, so a quick second tap could still get through;
  // the ref blocks it at once.
  const isAsking = useRef(false);
  /** Who comes back from the checkout goes on with the same order. */
  const made = useRef<string>(undefined);
  const isHere = useIsHere();

  const createOrder = async () => {
    const body = wire.order({
      assetId: selectedAssetId,
      addressId: selectedAddressId,
      email,
      product,
      offer,
    });
    const { data } = await TradeInService.createTradeInOrder(body);
    // An answer without data gives no number here, and proceed then shows the generic error.
    return wire.numberOf(data ?? {});
  };
  const proceed = async (tradeInDeviceDetails?: string) => {
    if (isAsking.current) return;
    isAsking.current = true;
    setLoading(true);
    let opening: Promise<unknown> | undefined;
    try {
      // Assigned only on success: after a failed request the next tap tries again, while a number
      // once received is never requested twice.
      made.current ??= await createOrder();
      if (!isHere()) return;
      if (made.current) {
        CheckoutRequestConfig.initCheckoutSession();
        // Not awaited here, so that a push that rejects is not reported as a failed order by the
        // catch below.
        opening = navigator.push({
          screen: "zarn.CheckoutScreen",
          passProps: {
            offerCode: offer?.offer_code,
            tradeInOrderNumber: made.current,
            tradeInDeviceDetails,
            selectedAddressId,
          },
          options: { bottomTabs: { visible: false, drawBehind: true } },
        });
      } else {
        showGenericError(I18n.t("common_something_went_wrong"));
      }
    } catch (failure) {
      if (isHere()) showGenericError(getDefaultApiError(failure));
    }
    try {
      // Keeps the button busy until the push settles, so that no second checkout is opened; with
      // nothing opened it goes straight on.
      await opening;
    } finally {
      isAsking.current = false;
      setLoading(false);
    }
  };
  // The first callback repeats the whole check with the same device, the second goes on to the
  // order.
  const goToCheckout = (device?: string) =>
    customerStatusHandler(
      navigator,
      () => goToCheckout(device),
      () => void proceed(device),
    );
  return { isLoading, goToCheckout };
}
