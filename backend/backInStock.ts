import { findProduct } from "./catalog/products";
import { signedInCustomer } from "./customer";
import { type Call, json, notFound, type Routes, readFields, signInNeeded } from "./http";
import { perVisitor } from "./visits";

/** What each customer waits for, by the customer's id. */
const waiting = perVisitor(() => new Map<unknown, Set<string>>());

function waitedFor(call: Call): Set<string> {
  const id = signedInCustomer(call)?.id;
  if (id === undefined) throw signInNeeded();
  const lists = waiting(call);
  const skus = lists.get(id) ?? new Set();
  lists.set(id, skus);
  return skus;
}

export const routes: Routes = {
  "POST /_svc/mp-back-in-stock/subscribe": (call) => {
    const skus = waitedFor(call);
    const { sku } = readFields(call);
    if (typeof sku !== "string" || !findProduct(sku)) throw notFound();
    skus.add(sku);
    return json({});
  },
  "GET /_svc/mp-back-in-stock/subscriptions": (call) => json({ skus: [...waitedFor(call)] }),
};
