import type { BankPageEnd } from "./openBankPage";

/** "again": the customer has closed the page, but still wants the bank to agree. */
export type BankAnswer = BankPageEnd | "again";

/** For who shows the bank's page by other means, and has asked whoever closed it whether that was all. */
export function bankSteps(show?: (page: string) => Promise<BankAnswer>) {
  let answer: BankAnswer = "left";
  return {
    openPage: async (page: string): Promise<BankPageEnd> => {
      answer = (await show?.(page)) ?? "left";
      return answer === "returned" ? answer : "left";
    },
    onPageClosed: (leave: () => void, retry: () => void) => (answer === "again" ? retry() : leave()),
  };
}
