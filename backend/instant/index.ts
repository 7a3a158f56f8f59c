import type { InstantPaymentConfig } from "../../marketplaces/instant/cart/InstantCartService";
import { PaymentMethods } from "../../src/payment/PaymentMethods";
import { currentAccount } from "../accounts";
import { amountOf } from "../cart/money";
import { creditsLeft } from "../credits";
import { isDeviceVerified } from "../deviceVerification";
import { json, type Routes } from "../http";
import { routes as session } from "./session";

/** The quick shop's cart, its products and what it adds to the account. */
export const routes: Routes = {
  ...session,

  "GET /_svc/mp-payment-public/config": (call) => {
    const isCustomer = currentAccount(call) !== undefined;
    return json({
      zarn_credits_balance: isCustomer ? amountOf(creditsLeft(call)) : 0,
      is_device_verified: isCustomer && isDeviceVerified(call),
      available_payment_methods: [PaymentMethods.CC, PaymentMethods.APPLE_PAY, PaymentMethods.COD],
    } satisfies InstantPaymentConfig);
  },
};
