import { Alert } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { SnackBarActions } from "../../../src/snackbar/snackBar";
import { appStore } from "../../../src/store/appStore";
import { present } from "../../../src/utils/present";
import { toAmount } from "../../../src/utils/toAmount";
import { followLink } from "../followLink";
import { InstantCartMessagesActionTypes, InstantCartMessagesTypes } from "../instantConstants";
import type { InstantCartData, InstantCartLine } from "./InstantCartData";

/** Shows the first popup of a cart's answer. */
export function instantShowCartPopupMessage(cart?: Pick<InstantCartData, "messages">): void {
  const popup = present(cart?.messages).find(({ type }) => type === InstantCartMessagesTypes.POPUP);
  if (!popup) return;
  Alert.alert(popup.title ?? "", popup.text ?? "", [
    ...present(popup.actions).map(({ text, action }) => ({
      text,
      onPress: () => {
        if (action === InstantCartMessagesActionTypes.CART) void followLink("/cart");
      },
    })),
    { text: I18n.t("alert_ok") },
  ]);
}

/** Shows the toast of a cart's answer for its time. The bar leaves with the last one's. */
export function instantShowCartSnackbar(cart?: Pick<InstantCartData, "toastMsg">): void {
  const toast = cart?.toastMsg;
  if (!toast) return;
  appStore.dispatch(SnackBarActions.showInstantSnackBar(toast));
  const seconds = toAmount(toast.durationSeconds);
  const time = seconds === undefined ? 0 : seconds * 1000 + 500;
  setTimeout(() => appStore.dispatch(SnackBarActions.hide()), time);
}

/** How many of a product a cart's answer has, on the first of its lines. */
export const instantGetCartQty = (
  items: readonly InstantCartLine[] | null | undefined,
  sku: string,
): number => present(items).find((line) => line.sku === sku)?.qty || 0;
