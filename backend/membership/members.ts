import { randomInt } from "node:crypto";
import type { VIPPaymentMethod } from "../../src/membership/VIPService";
import { type Account, accountOf, currentAccount } from "../accounts";
import type { Call } from "../http";
import type { Payment } from "../payments";
import { perVisitor } from "../visits";
import { plans, trialDays } from "./plans";

const day = 24 * 60 * 60 * 1000;

interface Subscription {
  nr: string;
  since: number;
  planCode: string;
  payment: VIPPaymentMethod;
  isTrial: boolean;
  isInvited: boolean;
  /** Whether the money came; nothing for as long as that isn't clear. */
  isPaid?: boolean;
  /** Whoever was a member before has changed the plan. */
  isChange?: boolean;
}

/** What the membership knows of a customer. */
export interface Member {
  planCode: string;
  /** What the running days were bought with: a changed plan begins once they are over. */
  paidPlanCode: string;
  payment?: VIPPaymentMethod;
  isTrial: boolean;
  /** When the membership began, whichever plan it has now. */
  joinedAt: number;
  /** The next payment. */
  renewsAt: number;
  /** Everybody tries it for nothing once. */
  hasTried: boolean;
  /** The friend's code that the last subscription came with. */
  referralCode: string;
  subscriptions: Subscription[];
  /** Payments by which a bank agrees, and the ways to pay that were saved after one. */
  agreements: Payment[];
  agreed: Set<string>;
  vouchers: Map<string, string>;
  /** How often the landing was looked at. */
  visits: number;
}

type Visitor = Pick<Call, "visit">;

const members = perVisitor(() => new Map<Account, Member>());

function read(call: Visitor, account: Account): Member {
  const all = members(call);
  const known = all.get(account);
  if (known) return known;
  const member: Member = {
    planCode: "",
    paidPlanCode: "",
    isTrial: false,
    joinedAt: 0,
    renewsAt: 0,
    hasTried: false,
    referralCode: "",
    subscriptions: [],
    agreements: [],
    agreed: new Set(),
    vouchers: new Map(),
    visits: 0,
  };
  all.set(account, member);
  return member;
}

/** That of the signed-in customer; anybody else is asked to sign in. */
export const memberOf = (call: Call): Member => read(call, accountOf(call));

/** The same for places that guests see too. */
export function memberHere(call: Visitor): Member | undefined {
  const account = currentAccount(call);
  return account && read(call, account);
}

export const isMember = (call: Visitor): boolean => Boolean(memberHere(call)?.planCode);

/** A basket that may have been ordered. */
export interface Orderable {
  /** Whether a member ordered it; nothing before that. */
  isMembers?: boolean;
}

/** Whether members' prices hold for a basket. Those of an order stay what they were. */
export const isForMember = ({ isMembers }: Orderable, call: Visitor): boolean => isMembers ?? isMember(call);

export const keyOf = ({ paymentMethodCode, idPaymentCard }: Partial<VIPPaymentMethod>) =>
  `${paymentMethodCode}/${idPaymentCard ?? ""}`;

/** How long the server takes until a subscription has begun. */
const WORK = 2500;

/** The same wish again is the same subscription, in case its answer was lost. */
export function subscribe(
  member: Member,
  wish: Pick<Subscription, "planCode" | "payment" | "isTrial" | "isInvited">,
): Subscription {
  const last = member.subscriptions.at(-1);
  const isSame = last?.planCode === wish.planCode && keyOf(last.payment) === keyOf(wish.payment);
  if (last && isSame && (last.isPaid === undefined || member.planCode === wish.planCode)) return last;
  const subscription = { ...wish, nr: `ZO${randomInt(10_000_000, 99_000_000)}`, since: Date.now() };
  member.subscriptions.push(subscription);
  return subscription;
}

/** Begins the membership once the server has had its time. */
export function settle(member: Member, subscription: Subscription, canPay: boolean): void {
  if (subscription.isPaid !== undefined || Date.now() - subscription.since < WORK) return;
  subscription.isPaid = canPay;
  subscription.isChange = member.planCode !== "";
  if (!canPay) return;
  const { planCode, payment, isTrial, isInvited } = subscription;
  Object.assign(member, { planCode, payment });
  if (subscription.isChange) return;
  const days = isTrial ? trialDays(isInvited) : (plans.find(({ code }) => code === planCode)?.days ?? 30);
  const now = Date.now();
  Object.assign(member, { paidPlanCode: planCode, isTrial, joinedAt: now, renewsAt: now + days * day });
  if (isTrial) member.hasTried = true;
}

export function leave(member: Member): void {
  Object.assign(member, { planCode: "", isTrial: false, referralCode: "" });
}
