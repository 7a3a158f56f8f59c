import { type Call, type Fields, json, type Routes, readFields } from "../http";
import { type Basket, openBasket } from "./baskets";

export type BasketChange = (basket: Basket, fields: Fields, call: Call) => void;

export const sessions = "POST /_svc/mp-food-api-mpzarn/session";

/** Changes of an open basket by their names, each answered with what the basket is then. */
export const basketRoutes = (
  changes: Record<string, BasketChange>,
  answer: (basket: Basket, call: Call) => unknown,
): Routes =>
  Object.fromEntries(
    Object.entries(changes).map(([name, change]) => [
      `${sessions}/${name}`,
      (call: Call) => {
        const fields = readFields(call);
        const basket = openBasket(call, fields.sessionCode);
        change(basket, fields, call);
        return json({ data: answer(basket, call) });
      },
    ]),
  );
