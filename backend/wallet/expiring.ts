/*
 * Builds the sample list of credits that are promised, spendable, expired or cancelled, one for
 * each product in a slice of the catalog. Nothing is stored: dates count from now, and a product's
 * place in the slice decides its age and status. Callers get a new array each time and may reorder
 * it.
 */
import { currentAccount } from "../accounts";
import { inShop } from "../cart/money";
import { products } from "../catalog/products";
import type { Movement } from "../credits";
import type { Call } from "../http";
import type { Words } from "../words";

export interface ExpiringCredit extends Pick<Movement, "sum" | "type" | "item" | "description"> {
  status: "pending" | "credited" | "expired" | "cancelled";
  createdAt: Date;
  /** `null` while the date isn't fixed; absent where the credit stays for good. */
  expireAt?: Date | null;
}

const day = 24 * 60 * 60 * 1000;
const inDays = (days: number) => new Date(Date.now() + days * day);

const cashback: Words = { en: "Cashback", ar: "استرداد نقدي" };
const bonus: Words = { en: "Weekend bonus", ar: "مكافأة نهاية الأسبوع" };
const store: Words = { en: "Zarn", ar: "زارن" };
const bought = products.filter(({ shelf }) => shelf === "goods").slice(60, 84);

const awaited: Words = {
  en: "It is yours once the time for returns is over.",
  ar: "يصبح لك بعد انتهاء مهلة الإرجاع.",
};
const sentBack: Words = { en: "You sent the item back.", ar: "أعدت المنتج." };

/** What was promised to Layla, and what she has to spend soon. The newest comes first. */
export function expiringCredits(call: Call): ExpiringCredit[] {
  if (currentAccount(call)?.customer.email !== "layla@mail.example") return [];
  return bought.map(({ name, price }, index): ExpiringCredit => {
    const age = 2 + index * 9;
    // The sum is five hundredths per unit of price, and at least 50: a price of 100 gives 500, a
    // price of 8 gives 50 instead of 40.
    const credit = {
      sum: Math.max(50, Math.round(price[call.country].price * 5)),
      type: cashback,
      createdAt: inDays(-age),
      item: { title: name, store },
    };
    if (index < 3) return { ...credit, status: "pending", expireAt: null, description: awaited };
    // The bonus belongs to no purchase, so the item is taken out.
    if (index === 3) {
      const { item: _, ...rest } = credit;
      return { ...rest, sum: inShop(10, call.country), type: bonus, status: "credited", expireAt: inDays(3) };
    }
    // Hits places 5, 12 and 19.
    if (index % 7 === 5) return { ...credit, status: "cancelled", description: sentBack };
    // Credit lasts 90 days: place 9 is 83 days old and has 7 left, place 10 is 92 days old and
    // expired 2 days ago.
    const end = 90 - age;
    return { ...credit, status: end > 0 ? "credited" : "expired", expireAt: inDays(end) };
  });
}
