import { closeModals } from "../navigation/closeModals";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { closeMessage } from "../webview/closeMessage";
import { ThreeDSecure } from "./ThreeDSecure";

export interface BankPage {
  navigator: ScreenNavigator;
  uri: string;
  /** Ends the page as soon as it comes back to the shop with this order. */
  orderNumber?: string;
  /** This provider's pages need more of the web view. */
  isTabby?: boolean;
}

export type BankPageEnd = "returned" | "left";

/** Shows the page of a bank or provider until it is done ("returned") or the customer closes it ("left"). */
export function openBankPage({ navigator, uri, orderNumber, isTabby }: BankPage): Promise<BankPageEnd> {
  return new Promise((resolve, reject) => {
    let isOver = false;
    const finish = () => {
      if (isOver) return;
      isOver = true;
      void closeModals().then(() => resolve("returned"));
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
          onMessage: ({ nativeEvent }) => {
            if (nativeEvent.data === closeMessage) finish();
          },
          onNavigationStateChange: (state) => {
            if (orderNumber && ThreeDSecure.validate(state, orderNumber)) finish();
          },
          onCancel: leave,
          onClosed: leave,
        },
      })
      .catch(reject);
  });
}
