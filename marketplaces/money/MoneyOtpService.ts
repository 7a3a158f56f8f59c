/*
 * Two posts about a transfer: one names it by its code, the other passes the verification on as
 * given.
 */
import { creditsApi } from "./moneyHttpClient";
import type { MoneyVerification } from "./wire";

/** The code that confirms a transfer. */
export const MoneyOtpService = {
  sendOtpEmail: (transferCode: string) => creditsApi.post("/transfer/verify", { transferCode }),
  verifyOtp: (verification: MoneyVerification) => creditsApi.post("/transfer/verify/otp", verification),
};
