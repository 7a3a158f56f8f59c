import { PaymentMethods } from "../../src/payment/PaymentMethods";
import { type Account, accountOf } from "../accounts";
import type { Call } from "../http";

/** What the customer has chosen; the rest of a session follows from the cart. */
export interface Choice {
  method: string;
  card?: string;
  emiPlan?: string;
  useCredits: boolean;
  /** By shipment. */
  days: Record<string, string>;
  /** The codes of what was asked of the courier. */
  delivery: readonly string[];
  /** In the shop's money. */
  donation: number;
  /** What the order takes from credits as the customer has last seen it, in hundredths. */
  seenCredits?: number;
}

const choices = new WeakMap<Account, Choice>();

export function choiceOf(call: Call): Choice {
  const account = accountOf(call);
  const choice = choices.get(account) ?? {
    method: PaymentMethods.CC,
    useCredits: false,
    days: {},
    delivery: [],
    donation: 0,
  };
  choices.set(account, choice);
  return choice;
}
