import { appStore } from "../store/appStore";
import { inTurn } from "../utils/inTurn";
import { isRecord } from "../utils/isRecord";
import { storedValue } from "../utils/storedValue";

/** An order that was sent off, and of which nobody knows yet what became. */
export interface UnsettledOrder {
  /** The name of its `OrderKind`, and its basket where there are several. */
  kind: string;
  basket?: string;
  /** When it was sent off. */
  since: number;
  /** Where to. */
  baseURL?: string;
  /** Absent as long as the server hasn't said it. */
  orderNumber?: string;
  /** The orders that there were before it; absent where the server couldn't tell, or nobody has to know. */
  earlier?: readonly string[];
  /** The server has ended its work on it, with an error of its own. */
  isAnswered?: boolean;
  /** What pays it, where the server doesn't tell that again. */
  clientSecret?: string;
}

const stored = (owner: string) =>
  storedValue<readonly UnsettledOrder[]>(`unsettledOrders:${owner}`, (orders) =>
    Array.isArray(orders) ? orders.filter((one) => isRecord(one) && typeof one.since === "number") : [],
  );

const list = (owner: string) =>
  stored(owner)
    .read()
    .catch((): readonly UnsettledOrder[] => []);

const write = (owner: string, orders: readonly UnsettledOrder[]) =>
  orders.length > 0 ? stored(owner).write(orders) : stored(owner).clear();

const change = inTurn();
/** Where an order is remembered: there is one at a time. */
export type OrderPlace = Pick<UnsettledOrder, "kind" | "basket">;
const isSame = (one: OrderPlace, other: OrderPlace) => one.kind === other.kind && one.basket === other.basket;

/** Takes an order out of the list, and puts another in its place. Says whether it was still there. */
const replace = (owner: string, order: UnsettledOrder, next: readonly UnsettledOrder[]): Promise<boolean> =>
  change(async () => {
    const orders = await list(owner);
    const others = orders.filter((one) => !isSame(one, order) || one.since !== order.since);
    if (others.length === orders.length) return false;
    await write(owner, [...others, ...next]);
    return true;
  });

/**
 * Outlives the app, so that nobody is offered to order or to pay again before the server has told how it went. The
 * owner is a customer in a country: others have orders of their own.
 */
export const unsettledOrders = {
  owner: (): string => {
    const { customer, settings } = appStore.getState() ?? {};
    return [customer?.id ?? "", settings?.country.code ?? ""].join(":");
  },
  list,
  read: async (owner: string, wanted: OrderPlace): Promise<UnsettledOrder | undefined> =>
    (await list(owner)).find((one) => isSame(one, wanted)),
  keep: (owner: string, order: UnsettledOrder): Promise<void> =>
    change(async () => write(owner, [...(await list(owner)).filter((one) => !isSame(one, order)), order])),
  /** Adds what has been learned since, unless somebody else has seen the order's end meanwhile. */
  amend: (owner: string, order: UnsettledOrder): Promise<boolean> => replace(owner, order, [order]),
  /** Says whether it was still there: of several that learn its end, that one tells the customer. */
  forget: (owner: string, order: UnsettledOrder): Promise<boolean> => replace(owner, order, []),
};
