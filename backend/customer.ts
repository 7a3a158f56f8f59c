import type { CustomerData } from "../src/marketplace/WhoamiData";
import { type Call, json, type Routes, signInNeeded } from "./http";

/** Who is signed in. Nobody is yet, and so nobody has lists, addresses or orders. */
export function customerOf(_call: Call): CustomerData {
  throw signInNeeded();
}

const signedOut = (call: Call) => json(customerOf(call));

export const routes: Routes = {
  "GET /_svc/mp-identity-api/customer/get": signedOut,
  "POST /_svc/mp-identity-api/auth/sign-out": () => json({}),
  "GET /_svc/customer-v1/customer/addresses/v2": signedOut,
  "POST /_svc/customer-v1/auth/token": signedOut,
};
