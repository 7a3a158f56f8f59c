import { json, type Routes, signInNeeded } from "./http";

/** Nobody has signed in yet, and so nobody has addresses or orders. */
const signedOut = () => {
  throw signInNeeded();
};

export const routes: Routes = {
  "GET /_svc/mp-identity-api/customer/get": signedOut,
  "POST /_svc/mp-identity-api/auth/sign-out": () => json({}),
  "GET /_svc/customer-v1/customer/addresses/v2": signedOut,
  "POST /_svc/customer-v1/auth/token": signedOut,
};
