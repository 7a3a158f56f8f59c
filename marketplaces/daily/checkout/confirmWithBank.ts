import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { type BankPageEnd, openBankPage } from "../../../src/payment/openBankPage";
import { ThreeDSecure } from "../../../src/payment/ThreeDSecure";

/** Shows the bank's page over the sheet. Who closes it may have the bank asked all the same. */
export const confirmWithBank =
  (navigator: ScreenNavigator) =>
  async (uri: string, orderNumber?: string): Promise<BankPageEnd> => {
    const end = await openBankPage({ navigator, uri, orderNumber, isOverModal: true });
    if (end === "returned") return end;
    return new Promise((resolve) =>
      ThreeDSecure.cancellationAlert(
        () => resolve("left"),
        () => resolve("returned"),
      ),
    );
  };
