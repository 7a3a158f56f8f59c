/*
 * Splits the items of a cart into parcels by the days they need, and offers three delivery days
 * for each parcel. parcelsOf makes the groups; promisesOf turns a group's id and first day into
 * dates and marks the one stored under that id in the caller's choices. The session's shipments
 * and the order's lines both go through this pair, so they work out the days by the same rules.
 */
import type { CartItemData } from "../../src/cart/CartData";
import type { DeliveryPromise, SessionShipment } from "../../src/checkout/CheckoutSessionData";
import type { Basket, Line } from "../cart/basket";
import { daysUntil } from "../catalog/hits";
import { findProduct } from "../catalog/products";
import { dateText, localDay } from "../clock";
import type { Call } from "../http";
import { isMember } from "../membership/members";
import type { OrderRequest } from "../orders";
import { speakTo } from "../pages/pieces";
import { pictures } from "../pictures/addresses";
import { choiceOf } from "./choices";

const day = 24 * 60 * 60_000;

/**
 * The stored day counts only while it is among the three on offer; otherwise the first is
 * selected. With firstDay 1 on 10 March the offer is 11, 12 and 13 March, and a stored 10 March
 * gives way to the 11th.
 */
function promisesOf(id: string, firstDay: number, call: Call): DeliveryPromise[] {
  const say = speakTo(call);
  const chosen = choiceOf(call).days[id];
  const times = [0, 1, 2].map((later) => Date.now() + (firstDay + later) * day);
  const keys = times.map((time) => localDay(call.country, time));
  const selected = chosen && keys.includes(chosen) ? chosen : keys[0];
  return times.map((time, index) => ({
    deliveryDate: keys[index] ?? "",
    isSelected: keys[index] === selected,
    message: `<b>${dateText(time, call, { weekday: "long", day: "numeric", month: "long" })}</b>`,
    price: `<highlight>${say("Free", "مجانًا")}</highlight>`,
    ...(index === 2 && {
      info: {
        title: say("A later day", "يوم لاحق"),
        description: say(
          "Your parcel waits at our warehouse until then. It costs you nothing.",
          "ينتظر طردك في مستودعنا حتى ذلك اليوم، دون أي تكلفة.",
        ),
        icon: pictures.emoji("1f4c5"),
      },
    }),
  }));
}

interface Parcel {
  /**
   * Made from firstDay, and also the key of the stored choice: once the number of days changes,
   * the old choice is no longer found.
   */
  id: string;
  /** Days until it could be there. */
  firstDay: number;
  goods: CartItemData[];
}

/** What is promised for the same day travels together, and presents with what stands before them. */
function parcelsOf(items: readonly CartItemData[], call: Call): Parcel[] {
  const parcels = new Map<number, CartItemData[]>();
  // Carried over from item to item, so the order of the cart matters. Goods for day 1, a present,
  // goods for day 3 and a present make two parcels of two; a present ahead of all goods falls to
  // day 0.
  let firstDay = 0;
  for (const item of items) {
    const product = findProduct(item.skuConfig ?? "");
    if (product && !item.isFreebie) firstDay = daysUntil(product, call);
    parcels.set(firstDay, [...(parcels.get(firstDay) ?? []), item]);
  }
  return [...parcels]
    .sort(([one], [other]) => one - other)
    .map(([days, goods]) => ({ id: `in-${days}-days`, firstDay: days, goods }));
}

export function shipmentsOf(items: readonly CartItemData[], call: Call): SessionShipment[] {
  const say = speakTo(call);
  return parcelsOf(items, call).map(({ id, firstDay, goods }) => {
    // Presents don't count against it, so a parcel of presents alone passes.
    const isExpress = goods.every(({ flags, isFreebie }) => isFreebie || flags?.includes("dartex"));
    const promises = promisesOf(id, firstDay, call);
    const selected = promises.findIndex(({ isSelected }) => isSelected);
    const date = promises[selected]?.message;
    // The express message says "tomorrow", hence it needs a first day of 1 and that same day
    // selected.
    return {
      id,
      items: goods.map(({ imageKey, quantity, brand, title, unitPrice, isReturnable }) => ({
        imageKey,
        quantity,
        brand,
        title,
        unitPrice,
        isReturnable,
      })),
      promises,
      mainCallout: { message: say(`Arrives ${date}`, `يصل ${date}`) },
      ...(firstDay > 1 &&
        !isMember(call) && {
          altPromiseCallout: {
            message: say("Members get this <b>a day earlier</b>", "يصل للأعضاء <b>قبل ذلك بيوم</b>"),
            icon: pictures.emoji("1f451"),
            action: "/zarnone",
          },
        }),
      ...(isExpress &&
        selected === 0 &&
        firstDay === 1 && {
          dartexPromise: {
            message: say("<b>Express:</b> at your door tomorrow", "<b>سريع:</b> على بابك غدًا"),
          },
        }),
    };
  });
}

/** What is ordered, presents included, each with the day that its parcel comes. */
export function orderedLines(
  { lines }: Basket,
  items: readonly CartItemData[],
  call: Call,
): OrderRequest["lines"] {
  // Presents are taken from the cart items and made into lines at a price of 0. One whose product
  // isn't found is dropped.
  const presents = items.flatMap((item): Line[] => {
    const product = item.isFreebie && findProduct(item.skuConfig ?? "");
    if (!product) return [];
    const { offer } = product;
    const seen = { country: call.country, price: 0 };
    return [{ offer, product, quantity: item.quantity ?? 1, seen, since: Date.now() }];
  });
  // Offer codes tie the parcels to the lines. Date.parse reads a plain date as midnight UTC.
  const days = new Map(
    parcelsOf(items, call).flatMap(({ id, firstDay, goods }) => {
      const promised = promisesOf(id, firstDay, call).find(({ isSelected }) => isSelected);
      return goods.map(({ offerCode }) => [offerCode, Date.parse(promised?.deliveryDate ?? "")] as const);
    }),
  );
  // A line whose offer is in no parcel gets an undefined due.
  return [...lines, ...presents].map((line) => ({ ...line, due: days.get(line.offer) }));
}
