import type { ValuTenure } from "../src/payment/PaymentService";
import { badRequest, json, type Routes, readFields } from "./http";

/** Months, and what each plan costs in per cent. */
const plans = [
  [6, 0],
  [12, 8],
  [24, 16],
] as const;

const rounded = (amount: number) => Math.round(amount * 100) / 100;

const tenuresOf = (amount: number): ValuTenure[] =>
  plans.map(([tenorMonth, percentage]) => {
    const fee = rounded((amount * percentage) / 100);
    const total = rounded(amount + fee);
    return { tenorMonth, installment: rounded(total / tenorMonth), fee, total };
  });

/** What is paid each month where it is spread over a year. */
export const monthlyFor = (amount: number): number =>
  tenuresOf(amount).find(({ tenorMonth }) => tenorMonth === 12)?.installment ?? amount;

export const routes: Routes = {
  "POST /_svc/mp-payment-api-public/valu/tenures": (call) => {
    const { mobileNumber, amount } = readFields(call);
    if (!mobileNumber || typeof amount !== "number" || amount <= 0) throw badRequest();
    return json({ tenures: tenuresOf(amount) });
  },
};
