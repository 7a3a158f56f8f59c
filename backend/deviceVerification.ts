/*
 * Sends a code to the signed-in customer's mailbox and, once it comes back, remembers for this
 * visitor that the customer has proved the device. The config route reports that together with the
 * credits left.
 */
import { accountOf, mailboxOf } from "./accounts";
import { amountOf } from "./cart/money";
import { checkCode, sendCode } from "./codes";
import { creditsLeft } from "./credits";
import { type Call, json, type Routes, readFields } from "./http";
import { perVisitor } from "./visits";

const codeLength = 6;

/** Customers who have proved that this device is theirs, and may pay with their credits. */
const verified = perVisitor(() => new Set<unknown>());

export const isDeviceVerified = (call: Call): boolean => verified(call).has(accountOf(call).customer.id);

export const routes: Routes = {
  "POST /_svc/mp-payment-api-public/device_verification": (call) => {
    sendCode(call, mailboxOf(call), codeLength);
    return json({});
  },
  "POST /_svc/mp-payment-api-public/device_verification/otp": (call) => {
    // A wrong code has to throw here, because the next line marks the customer as verified without
    // looking at a result.
    checkCode(call, mailboxOf(call), readFields(call).otp);
    verified(call).add(accountOf(call).customer.id);
    return json({});
  },
  "GET /_svc/mp-payment-api-public/config": (call) =>
    json({
      isDeviceVerified: isDeviceVerified(call),
      zarn_credits_balance: amountOf(creditsLeft(call)),
    }),
};
