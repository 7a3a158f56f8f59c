import type { DeliveryPromise, SessionShipment } from "../../src/checkout/CheckoutSessionData";
import type { cartAnswer } from "../cart/answer";
import { daysUntil } from "../catalog/hits";
import { findProduct } from "../catalog/products";
import type { Call } from "../http";
import { speakTo } from "../pages/pieces";
import { pictures } from "../pictures/addresses";
import { choiceOf } from "./choices";

const day = 24 * 60 * 60_000;
/** So far the Gulf's day is ahead. */
const gulfTime = 4 * 60 * 60_000;

function promisesOf(id: string, firstDay: number, call: Call): DeliveryPromise[] {
  const say = speakTo(call);
  const chosen = choiceOf(call).days[id];
  const today = Date.now() + gulfTime;
  const dates = [0, 1, 2].map((later) => new Date(today + (firstDay + later) * day));
  const keys = dates.map((date) => date.toISOString().slice(0, 10));
  const selected = chosen && keys.includes(chosen) ? chosen : keys[0];
  const words = new Intl.DateTimeFormat(`${call.language}-AE-u-nu-latn`, {
    weekday: "long",
    day: "numeric",
    month: "long",
    timeZone: "UTC",
  });
  return dates.map((date, index) => ({
    deliveryDate: keys[index] ?? "",
    isSelected: keys[index] === selected,
    message: `<b>${words.format(date)}</b>`,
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

/** Express goods travel ahead of the rest. */
export function shipmentsOf(items: ReturnType<typeof cartAnswer>["items"], call: Call): SessionShipment[] {
  const say = speakTo(call);
  const isExpress = ({ flags }: { flags?: readonly string[] }) => flags?.includes("dartex") ?? false;
  const parcels = [
    { id: "express", items: (items ?? []).filter(isExpress) },
    { id: "standard", items: (items ?? []).filter((item) => !isExpress(item)) },
  ];
  return parcels
    .filter((parcel) => parcel.items.length > 0)
    .map(({ id, items: goods }) => {
      const products = goods.flatMap(({ skuConfig = "" }) => findProduct(skuConfig) ?? []);
      // The slowest of them holds the parcel up.
      const firstDay = Math.max(0, ...products.map((product) => daysUntil(product, call)));
      const promises = promisesOf(id, firstDay, call);
      const selected = promises.findIndex(({ isSelected }) => isSelected);
      const date = promises[selected]?.message;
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
        ...(id === "standard" && {
          altPromiseCallout: {
            message: say("Members get this <b>a day earlier</b>", "يصل للأعضاء <b>قبل ذلك بيوم</b>"),
            icon: pictures.emoji("1f451"),
            action: "/zarnone",
          },
        }),
        ...(id === "express" &&
          selected === 0 &&
          firstDay === 1 && {
            dartexPromise: {
              message: say("<b>Express:</b> at your door tomorrow", "<b>سريع:</b> على بابك غدًا"),
            },
          }),
      };
    });
}
