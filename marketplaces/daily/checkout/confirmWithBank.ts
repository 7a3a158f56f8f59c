import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { type BankAnswer, bankSteps } from "../../../src/payment/bankSteps";
import { openBankPage } from "../../../src/payment/openBankPage";
import { ThreeDSecure } from "../../../src/payment/ThreeDSecure";

/** Shows the bank's page over the sheet. Who closes it is asked whether that was all. */
export const confirmWithBank =
  (navigator: ScreenNavigator) =>
  async (uri: string, orderNumber?: string): Promise<BankAnswer> => {
    const end = await openBankPage({ navigator, uri, orderNumber, isOverModal: true });
    if (end === "returned") return end;
    return new Promise((resolve) =>
      ThreeDSecure.cancellationAlert(
        () => resolve("left"),
        () => resolve("again"),
      ),
    );
  };

/** How a way to pay is followed until the bank agrees: nothing is paid by it yet, so nobody is asked about paying. */
export const stepsAtBank = (show?: (page: string) => Promise<BankAnswer>) => ({
  ...bankSteps(show),
  isAskedAgain: async () => false,
});
