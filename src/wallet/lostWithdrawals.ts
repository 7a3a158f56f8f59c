import { sentOff } from "../payment/sentOff";

const prefix = "withdrawal/";

/** Two withdrawals are the same where the same amount goes to the same account. */
export const withdrawalKey = (customerBankAccountCode: string, amount: number): string =>
  `${prefix}${customerBankAccountCode}/${amount}`;

/** Whether there is one whose answer was lost. */
export const isWithdrawalLost = async (): Promise<boolean> =>
  (await sentOff().read()).some(({ key }) => key.startsWith(prefix));

/** The customer knows that it has arrived. */
export const forgetWithdrawal = (key: string): Promise<void> => sentOff().forget((one) => one.key === key);
