import type {
  DailyNotifications,
  DailySubscriptionDays,
  DailySubscriptionPause,
} from "../../../../marketplaces/daily/first/subscriptions/DailySubscriptionData";
import { type Account, accountOf } from "../../../accounts";
import { type Product, products } from "../../../catalog/products";
import { localDay, momentOf } from "../../../clock";
import type { Call } from "../../../http";
import { perVisitor } from "../../../visits";
import type { Country } from "../../../words";
import { daysAfter, weekdayOf, weekOf } from "./days";

export interface Subscription {
  product: Product;
  quantity: number;
  subType: "weekly" | "monthly";
  subData: DailySubscriptionDays;
  /** Its first possible delivery. */
  since: string;
  /** Its last possible one, where the customer has changed or ended it. */
  until?: string;
}

/** Everything that a customer has delivered by itself. */
export interface Plan {
  /** Past ones, too. */
  subscriptions: readonly Subscription[];
  /** What the customer has changed for one day, by `keyOf`. None of it leaves the product out. */
  changes: Map<string, { product: Product; quantity: number }>;
  /** When it comes, as the hour at which the time begins; on some days otherwise. */
  hour: number;
  hours: Map<string, number>;
  /** Where it goes; without one to where groceries go. */
  addressCode?: string;
  notifications: Required<DailyNotifications>;
  pause?: Required<Pick<DailySubscriptionPause, "startDate" | "endDate" | "reasonCode">>;
}

const groceries = products.filter(({ shelf }) => shelf === "groceries");

/** A family of old has had its breakfast brought for two months. */
function oldHabits(since: string): Subscription[] {
  const habits: [name: string, Pick<Subscription, "quantity" | "subType" | "subData">][] = [
    ["Full-Fat Milk", { quantity: 2, subType: "weekly", subData: { dy: [0, 3], nt: 1 } }],
    ["Free-Range Eggs", { quantity: 1, subType: "weekly", subData: { dy: [5], nt: 2 } }],
    ["Nappies, Size 4", { quantity: 1, subType: "monthly", subData: { dt: [1, 15], nt: 1 } }],
  ];
  return habits.flatMap(([name, habit]) => {
    const product = groceries.find(({ name: { en }, stock }) => en === name && stock > 10);
    return product ? [{ ...habit, product, since }] : [];
  });
}

function firstPlan({ customer: { joinDate = "" } }: Account, { country }: Call): Plan {
  const since = daysAfter(localDay(country), -60);
  const isOld = joinDate !== "" && joinDate < since;
  return {
    subscriptions: isOld ? oldHabits(since) : [],
    changes: new Map(),
    hour: 8,
    hours: new Map(),
    notifications: { email: true, sms: false, pn: true },
  };
}

const plans = perVisitor(() => new Map<string, Plan>());

/** That of the signed-in customer, in each country another. */
export function planOf(call: Call): Plan {
  const account = accountOf(call);
  const key: `${Country} ${string}` = `${call.country} ${account.customer.id}`;
  const plan = plans(call).get(key) ?? firstPlan(account, call);
  plans(call).set(key, plan);
  return plan;
}

export const currentOf = ({ subscriptions }: Plan): Subscription[] =>
  subscriptions.filter(({ until }) => until === undefined);

/** Ends what there is of this product, and puts the new one in its place. What has been delivered stays as it was. */
export function replace(call: Call, { sku }: Product, next: readonly Subscription[]): void {
  const plan = planOf(call);
  const until = localDay(call.country);
  const known = currentOf(plan).find(({ product }) => product.sku === sku);
  plan.subscriptions = known
    ? plan.subscriptions.flatMap((one) => (one === known ? [{ ...one, until }, ...next] : [one]))
    : [...plan.subscriptions, ...next];
}

export const keyOf = (day: string, { sku }: Product): string => `${day} ${sku}`;

export const isPaused = ({ pause }: Plan, day: string): boolean =>
  pause !== undefined && day >= pause.startDate && day <= pause.endDate;

export function isDue({ subType, subData, since, until }: Subscription, day: string): boolean {
  if (day < since || (until !== undefined && day > until)) return false;
  if (subType === "monthly") return subData.dt?.includes(Number(day.slice(8))) ?? false;
  const isItsWeek = (weekOf(day) - weekOf(since)) % (subData.nt ?? 1) === 0;
  return isItsWeek && (subData.dy?.includes(weekdayOf(day)) ?? false);
}

/** What comes on a day. */
export function deliveryOn(plan: Plan, day: string): { product: Product; quantity: number }[] {
  if (isPaused(plan, day)) return [];
  const regular = plan.subscriptions.filter((subscription) => isDue(subscription, day));
  const changed = [...plan.changes].flatMap(([key, change]) => (key.startsWith(day) ? [change] : []));
  return [
    ...regular.filter(({ product }) => !plan.changes.has(keyOf(day, product))),
    ...changed.filter(({ quantity }) => quantity > 0),
  ].map(({ product, quantity }) => ({ product, quantity }));
}

/** Until eight in the evening before. */
export const lastChangeOf = (day: string, country: Country): number =>
  momentOf(`${daysAfter(day, -1)}T20:00`, country);

export const canChange = (day: string, country: Country): boolean => lastChangeOf(day, country) > Date.now();
