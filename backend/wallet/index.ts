/*
 * Serves the wallet: the balance with its history, the expiring credits, and the redeeming of gift
 * cards. It also gathers the routes of bank and topUp, so this one table covers the whole wallet.
 * Sums are counted in hundredths inside and pass through amountOf on their way out, while texts
 * are picked by the call's language. Both lists are cut into pages here, the history by an offset
 * and the expiring credits by a page number.
 */
import type { CreditFilter, ExpiringCreditData, WalletData } from "../../src/wallet/WalletData";
import { amountOf } from "../cart/money";
import { addCredits, creditsLeft, type Movement, movementsOf } from "../credits";
import { redeemCard } from "../giftcards/orders";
import { type Call, json, type Routes, readFields } from "../http";
import type { Words } from "../words";
import * as bank from "./bank";
import { type ExpiringCredit, expiringCredits } from "./expiring";
import { limits } from "./limits";
import * as topUp from "./topUp";

/**
 * The fixed page size of the history, and the default for expiring credits when the request names
 * none.
 */
const perPage = 20;

const shownItem = (item: Movement["item"], { language }: Call) =>
  item && { title: item.title[language], storeName: item.store[language] };

function wallet(call: Call): { data: WalletData } {
  const all = movementsOf(call);
  // The token is simply the offset of the next page as text. A missing, empty or unreadable one
  // starts from the top.
  const from = Number(call.query.get("nextToken")) || 0;
  const { min, max } = limits(call);
  const warning: Words = {
    en: "Your bank takes two to five working days. We never ask for your code by phone.",
    ar: "يستغرق البنك من يومين إلى خمسة أيام عمل. لا نطلب رمزك عبر الهاتف أبدًا.",
  };
  // With 45 movements the tokens run "20", "40" and then "", which ends the paging. With exactly
  // 40, the second page is already the last, since 40 < 40 is false.
  return {
    data: {
      balance: amountOf(creditsLeft(call)),
      transactions: all.slice(from, from + perPage).map((movement) => ({
        amounts: amountOf(movement.sum),
        type: movement.type[call.language],
        occurredAt: movement.occurredAt.toISOString(),
        item: shownItem(movement.item, call),
        description: movement.description?.[call.language],
      })),
      nextToken: from + perPage < all.length ? String(from + perPage) : "",
      enabled_bank_transfer: true,
      min_withdraw_limit: amountOf(min),
      max_withdraw_limit: amountOf(max),
      withdrawable_balance: amountOf(creditsLeft(call)),
      BT_warning_msg: warning[call.language],
    },
  };
}

/**
 * Typed by the status itself, so a status added to ExpiringCredit won't compile until it has its
 * words here.
 */
const statuses: Record<ExpiringCredit["status"], Words> = {
  pending: { en: "Pending", ar: "قيد الانتظار" },
  credited: { en: "In your wallet", ar: "في محفظتك" },
  expired: { en: "Expired", ar: "منتهٍ" },
  cancelled: { en: "Cancelled", ar: "ملغى" },
};
const orders: Record<string, Words> = {
  newest: { en: "Newest first", ar: "الأحدث أولًا" },
  oldest: { en: "Oldest first", ar: "الأقدم أولًا" },
};

function expiring(call: Call): ExpiringCreditData {
  const asked = readFields(call) as Partial<CreditFilter>;
  // An empty list means no filter, not an empty result.
  const wanted = asked.filters?.statusList ?? [];
  // Zero and unreadable numbers fall back too, so the page count below never divides by zero.
  const size = Number(asked.perPage) || perPage;
  const pageNo = Number(asked.pageNo) || 1;
  const found = expiringCredits(call).filter(({ status }) => wanted.length === 0 || wanted.includes(status));
  // The list arrives newest first, so only "oldest" needs work; any other value leaves it as it
  // is. The filter made a new array, which may be reversed in place.
  if (asked.sortBy === "oldest") found.reverse();
  const choices = (list: Record<string, Words>) =>
    Object.entries(list).map(([code, words]) => ({ code, name: words[call.language] }));
  // Page 2 of size 2 takes places 2 and 3. An empty result still counts as one page. An expireAt
  // of null is sent as null, while an undefined one drops out of the JSON, which keeps "not fixed
  // yet" apart from "stays for good".
  return {
    transactions: found.slice((pageNo - 1) * size, pageNo * size).map((credit) => ({
      amount: amountOf(credit.sum),
      type: credit.type[call.language],
      createdAt: credit.createdAt.toISOString(),
      expireAt: credit.expireAt === null ? null : credit.expireAt?.toISOString(),
      status: credit.status,
      item: shownItem(credit.item, call),
      description: credit.description?.[call.language],
    })),
    page: { pageNo, pageCount: Math.max(1, Math.ceil(found.length / size)) },
    filters: { status: choices(statuses) },
    sortBy: choices(orders),
  };
}

/** Turns a gift card into credits. */
function redeem(call: Call, code: unknown, pin?: unknown) {
  // The card is redeemed first: if that throws, no credits are added.
  const sum = redeemCard(call, code, pin);
  addCredits(call, { sum, type: { en: "Gift card", ar: "بطاقة هدية" } });
  return json({ data: { value: amountOf(sum) } });
}

const service = "/_svc/customer-v1";

export const routes: Routes = {
  ...bank.routes,
  ...topUp.routes,
  [`GET ${service}/credit`]: (call) => json(wallet(call)),
  [`POST ${service}/expiring-credit`]: (call) => json(expiring(call)),
  [`POST ${service}/gift-card`]: (call) => redeem(call, readFields(call).code),
  "POST /_svc/mp-payment-api-public/giftcard/redeem": (call) => {
    // The three gift card routes differ only in what they call the code and the pin; all of them
    // end in redeem.
    const { giftcardCode, giftcardPin = "" } = readFields(call);
    return redeem(call, giftcardCode, giftcardPin);
  },
  "POST /_svc/giftcards/v1/redeem": (call) => {
    const { giftcard_code: code, pin = "" } = readFields(call);
    return redeem(call, code, pin);
  },
};
