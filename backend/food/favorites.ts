/*
 * Keeps each customer's favourite restaurants in memory, as a set of codes in the order they were
 * added, and serves them as bare codes or as pages of outlets.
 */
import { outletOf } from "../catalog/outlets";
import { findRestaurant } from "../catalog/restaurants";
import { customerOf, signedInCustomer } from "../customer";
import { type BackendAnswer, type Call, json, notFound, type Routes, readFields } from "../http";
import { perVisitor } from "../visits";

/** Of each customer, the newest last. */
const lists = perVisitor(() => new Map<unknown, Set<string>>());

/**
 * A customer's set is stored on first use, so later edits to it last. A guest gets a fresh empty
 * one that is not kept.
 */
function favoritesOf(call: Call): Set<string> {
  const customer = signedInCustomer(call);
  const list = lists(call).get(customer?.id) ?? new Set<string>();
  if (customer) lists(call).set(customer.id, list);
  return list;
}

export const isFavorite = (call: Call, code: string): boolean => favoritesOf(call).has(code);

const answer = (call: Call): BackendAnswer => json({ data: { restaurantCodes: [...favoritesOf(call)] } });

function edit(change: (list: Set<string>, code: string) => void) {
  return (call: Call): BackendAnswer => {
    customerOf(call);
    const restaurant = findRestaurant(String(readFields(call).outletCode));
    if (!restaurant) throw notFound();
    change(favoritesOf(call), restaurant.code);
    return answer(call);
  };
}

const edits = "POST /_svc/mp-food-api-mpzarn/consumer/restaurant/outlet/favorites";

export const routes: Routes = {
  [`${edits}/add`]: edit((list, code) => list.add(code)),
  [`${edits}/remove`]: edit((list, code) => list.delete(code)),
  "GET /_svc/mp-food-api-catalog/api/customer/favorite/restaurants": answer,
  "GET /_svc/mp-food-api-catalog/api/favorites": (call) => {
    // A missing, zero or unreadable limit becomes 20; -3 becomes 1 and 500 becomes 50.
    const limit = Math.min(50, Math.max(1, Number(call.query.get("limit")) || 20));
    // Page 3 with a limit of 20 starts at 40.
    const start = (Math.max(1, Number(call.query.get("page")) || 1) - 1) * limit;
    // Codes without a restaurant drop out before paging, so they neither leave gaps nor count in
    // nbPages.
    const all = [...favoritesOf(call)].reverse().flatMap((code) => findRestaurant(code) ?? []);
    const results = all
      .slice(start, start + limit)
      .map((restaurant) => ({ ...outletOf(restaurant, call), isFavorite: true }));
    return json({ data: { results, nbPages: Math.ceil(all.length / limit) } });
  },
};
