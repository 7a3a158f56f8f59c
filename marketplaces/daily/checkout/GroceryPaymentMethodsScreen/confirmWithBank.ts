import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { openBankPage } from "../../../../src/payment/openBankPage";
import { ThreeDSecure } from "../../../../src/payment/ThreeDSecure";
import type { HandleThreeDSecure } from "../useCartPayment";

/** Shows the bank's page over the sheet. Who closes it may have the bank asked all the same. */
export const confirmWithBank =
  (navigator: ScreenNavigator): HandleThreeDSecure =>
  async (uri) => {
    const end = await openBankPage({ navigator, uri, isOverModal: true });
    if (end === "returned") return end;
    return new Promise((resolve) =>
      ThreeDSecure.cancellationAlert(
        () => resolve("left"),
        () => resolve("returned"),
      ),
    );
  };
