import { PaymentMethods } from "../../../src/payment/PaymentMethods";
import { type Account, currentAccount } from "../../accounts";
import type { Call } from "../../http";
import { perVisitor } from "../../visits";

/** How the customer wants the first generation's groceries to come, and how they are paid. */
export interface Choices {
  isAuto: boolean;
  /** The code of the slot that was chosen for a group, by the group's number. */
  slots: Readonly<Record<number, string>>;
  wishes: ReadonlySet<string>;
  useCredits: boolean;
  /** Without a method nothing is chosen yet. */
  payment: { method?: string; cardId?: string };
}

const first = (): Choices => ({
  isAuto: false,
  slots: {},
  wishes: new Set(),
  useCredits: false,
  payment: { method: PaymentMethods.COD },
});

const guests = perVisitor(first);
const customers = new WeakMap<Account, Choices>();

/** Guests have their own, which nobody inherits. */
export function choicesOf(call: Call): Choices {
  const account = currentAccount(call);
  if (!account) return guests(call);
  const own = customers.get(account) ?? first();
  customers.set(account, own);
  return own;
}
