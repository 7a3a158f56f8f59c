import { present } from "../utils/present";
import type { OrderEntry } from "./OrderKind";

interface Listed {
  orderNr?: string | number | null;
  createdAt?: string | null;
}

/** A shop's list of orders as `listOrders` answers with it. */
export const entriesOf = (orders: readonly (Listed | null)[]): OrderEntry[] =>
  present(orders).flatMap(({ orderNr, createdAt }) =>
    orderNr ? [{ orderNumber: String(orderNr), madeAt: createdAt ?? undefined }] : [],
  );
