import { closeModals } from "../navigation/closeModals";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { closeMessage } from "../webview/closeMessage";
import { ThreeDSecure } from "./ThreeDSecure";

export interface BankPage {
  navigator: Pick<ScreenNavigator, "showModal">;
  uri: string;
  /** Ends the page as soon as it comes back to the shop with this order. */
  orderNumber?: string;
  /** This provider's pages need more of the web view. */
  isTabby?: boolean;
  /** It is done, and still covers the screen. */
  onReturn?: () => void;
  /** Who pays in a modal wants to keep it: only the page itself closes. */
  isOverModal?: boolean;
}

export type BankPageEnd = "returned" | "left";

/** Shows the page of a bank or provider until it is done ("returned") or the customer closes it ("left"). */
export function openBankPage(request: BankPage): Promise<BankPageEnd> {
  const { navigator, uri, orderNumber, isTabby, onReturn, isOverModal } = request;
  return new Promise((resolve, reject) => {
    let isOver = false;
    const finish = (page: ScreenNavigator) => {
      if (isOver) return;
      isOver = true;
      onReturn?.();
      const closed = isOverModal ? page.dismissModal().catch(() => undefined) : closeModals();
      void closed.then(() => resolve("returned"));
    };
    const leave = () => {
      if (isOver) return;
      isOver = true;
      resolve("left");
    };
    navigator
      .showModal({
        screen: "zarn.WebViewScreenWithCancel",
        passProps: {
          uri,
          isPaymentMethodTabby: isTabby,
          onMessage: ({ nativeEvent }, page) => {
            if (nativeEvent.data === closeMessage) finish(page);
          },
          onNavigationStateChange: (state, page) => {
            if (orderNumber && ThreeDSecure.validate(state, orderNumber)) finish(page);
          },
          onCancel: leave,
          onClosed: leave,
        },
      })
      .catch(reject);
  });
}
