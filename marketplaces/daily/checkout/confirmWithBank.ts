import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import type { PaymentSteps } from "../../../src/payment/followPayment";
import { type BankPageEnd, openBankPage } from "../../../src/payment/openBankPage";
import { ThreeDSecure } from "../../../src/payment/ThreeDSecure";

/** "again": the customer has closed the page, but still wants the bank to agree. */
export type BankAnswer = BankPageEnd | "again";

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
export function stepsAtBank(show?: (page: string) => Promise<BankAnswer>) {
  let answer: BankAnswer = "left";
  return {
    openPage: async (page) => {
      answer = (await show?.(page)) ?? "left";
      return answer === "returned" ? answer : "left";
    },
    onPageClosed: (leave, retry) => (answer === "again" ? retry() : leave()),
    isAskedAgain: async () => false,
  } satisfies Partial<PaymentSteps>;
}
