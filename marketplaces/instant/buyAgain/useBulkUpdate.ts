/*
 * Sends the quantities of many products in one action and handles everything around it for both
 * buy-again screens. A screen calls update with what the cart should have and what to report; the
 * events for the attempt go out first, then the action. Its callback unlocks the hook and either
 * reports the error and shows it, or runs onSuccess, closes the modal and shows the success
 * message.
 */
import { useRef, useState } from "react";
import { Analytics } from "../../../src/analytics/Analytics";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { I18n } from "../../../src/i18n/I18n";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { useAppDispatch } from "../../../src/store/AppHooks";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import { useIsHere } from "../../../src/utils/useIsHere";
import { InstantCartActions } from "../cart/InstantCartActions";
import type { PreviousOrderItem } from "./BuyAgainPage";

/** A product, and how many of it the cart is to have. */
export interface Wanted {
  item: PreviousOrderItem;
  /**
   * The total for the cart, not a difference: 3 means three in the end, whatever is there now.
   */
  qty: number;
}

interface Update {
  wanted: readonly Wanted[];
  /** Those that are reported as added, and how many of each. */
  added: readonly Wanted[];
  event: { oid: string; total_qty: number; atc_amt: number };
  onSuccess: () => void;
}

const icon = { height: 50, width: 50, alignSelf: "center" } as const;

/** Sets many products of the cart at once. The screens leave when that has worked; either way the customer is told. */
export function useBulkUpdate(navigator: ScreenNavigator) {
  const dispatch = useAppDispatch();
  const [isSending, setSending] = useState(false);
  // A ref beside the state, because isSending changes only with the next render. Two quick presses
  // would both still see false there, while the ref stops the second at once.
  const isOpen = useRef(false);
  const isHere = useIsHere();

  const showSuccess = () =>
    navigator.showOverlay({
      screen: "zarn.InstantTooltipScreen",
      passProps: {
        isCenterAligned: true,
        iconStyle: icon,
        modal: {
          title: I18n.t("instant_buy_again_success_modal_title"),
          subtitle: I18n.t("instant_buy_again_success_modal_subtitle"),
          ctaText: I18n.t("go_to_cart").toUpperCase(),
          ctaUrl: "/cart",
          skipText: I18n.t("instant_continue_shopping"),
          iconFunction: ThemeManager.images.instantDefaultSuccess,
        },
      },
    });
  const showError = () =>
    navigator.showOverlay({
      screen: "zarn.InstantTooltipScreen",
      passProps: {
        isPopup: true,
        canBeClosed: false,
        isCenterAligned: true,
        iconStyle: icon,
        modal: {
          title: I18n.t("instant_buy_again_error_modal_title"),
          subtitle: I18n.t("instant_buy_again_error_modal_subtitle"),
          ctaText: I18n.t("instant_try_again"),
          iconFunction: ThemeManager.images.instantDefaultError,
        },
      },
    });

  const update = ({ wanted, added, event, onSuccess }: Update) => {
    if (isOpen.current) return;
    isOpen.current = true;
    setSending(true);
    const skus = wanted.map(({ item, qty }) => ({ sku: item.sku, qty, modifiers: item.modifiers ?? [] }));
    // Can be empty, for instance when a product of the cart is only raised from 2 to 3 on the
    // first screen; then no add-to-cart event is sent.
    if (added.length > 0) {
      Analytics.trackInstantAddToCart(
        {},
        added.map(({ item, qty }) => ({ skuConfig: item.sku, quantity: qty, salePrice: item.offerPrice })),
      );
    }
    AnalyticsZAT.track("buy_again_bulk_atc", event);
    // Runs for success and failure alike, and has to: until it does, further calls of update are
    // ignored. The customer may have left by then, so state and modal are touched only while the
    // screen is here, but the events and the message come either way.
    const onDone = async (isDone?: true) => {
      isOpen.current = false;
      if (isHere()) setSending(false);
      if (!isDone) {
        AnalyticsZAT.track("buy_again_error", { oid: event.oid });
        await showError();
        return;
      }
      onSuccess();
      // The modal is gone before the message is shown, so the two aren't handled at the same time.
      if (isHere()) await navigator.dismissModal();
      await showSuccess();
    };
    dispatch(InstantCartActions.setMutipleItemQty({ skus }, (isDone) => void onDone(isDone)));
  };
  return { isSending, update };
}
