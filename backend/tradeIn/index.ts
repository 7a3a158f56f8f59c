/*
 * Answers the trade-in pages. The app goes from brand to model to asset, sees what the asset is
 * worth in each condition, and then creates a trade-in order for it. Only the asset's id is
 * remembered, by order number and for each visitor; device name and prices are worked out anew
 * whenever they are asked for. Whether a pickup is planned isn't stored either, but read from the
 * visitor's orders.
 */
import { randomInt } from "node:crypto";
import type {
  TradeInAttributes,
  TradeInBrands,
  TradeInGrade,
  TradeInModels,
  TradeInOrder,
  TradeInOrderStatus,
  TradeInSteps,
  TradeInValuation,
} from "../../src/tradeIn/TradeInData";
import type { NewTradeInOrder } from "../../src/tradeIn/wire";
import { listOf } from "../addresses/book";
import { priceAt } from "../catalog/prices";
import { customerOf } from "../customer";
import { badRequest, type Call, json, notFound, type Routes, readFields } from "../http";
import { ordersOf } from "../orders/record";
import { speakTo } from "../pages/pieces";
import { perVisitor } from "../visits";
import { assetsOf, brandsIn, findDevice, modelsOf } from "./devices";

/**
 * The routes below are built from this prefix.
 */
const service = "/_svc/mp-aftersales-api/tradein";

/** The first two cities of each country. */
const cities = [1, 2];

/** The traded devices, by the numbers of their orders. */
const requests = perVisitor(() => new Map<string, string>());

const steps = (call: Call): TradeInSteps => {
  const say = speakTo(call);
  return {
    steps: [
      {
        title: say("Tell us what you have", "أخبرنا بما لديك"),
        description: say(
          "Brand, model, a few taps. You see at once what your old device is worth.",
          "العلامة والطراز وبضع لمسات، وترى فورًا قيمة جهازك القديم.",
        ),
      },
      {
        title: say("We bring the new one", "نوصل الجديد"),
        description: say(
          "Order as always. Our driver fetches the old device at the same door.",
          "اطلب كالمعتاد، ويستلم سائقنا الجهاز القديم من الباب نفسه.",
        ),
      },
      {
        title: say("You get its value", "تحصل على قيمته"),
        description: say(
          "We check it and tell you what we pay. If you don't agree, we bring it back for free.",
          "نفحصه ونخبرك بما ندفعه. إن لم توافق نعيده إليك مجانًا.",
        ),
      },
    ],
  };
};

/**
 * Turns the worth of a device that is like new, in dirhams, into a price for each condition in the
 * caller's country. A Velqor One with 128 GB is worth (900 * 0.18 + 128 * 0.05) / 10 = 16.84,
 * rounded to 17 and times 10, so 170. The three grades then start from about 170, 119 and 51
 * dirhams before priceAt converts them.
 */
function gradesOf(worth: number, call: Call): TradeInGrade[] {
  const say = speakTo(call);
  const grade = (
    share: number,
    label: string,
    color: string,
    background_color: string,
    ...conditions: string[]
  ): TradeInGrade => ({
    price: priceAt(worth * share, 0)[call.country].price,
    label,
    coloring: { color, background_color },
    conditions: conditions.map((condition) => ({ label: condition })),
  });
  // Shared by the two better grades. The damaged one only promises that the device switches on.
  const works = say("Switches on, and everything works", "يعمل بكل وظائفه");
  return [
    grade(
      1,
      say("Like new", "كالجديد"),
      "#17753A",
      "#F0FAF3",
      works,
      say("No scratches on the display", "لا خدوش على الشاشة"),
      say("The battery lasts a day", "البطارية تدوم يومًا"),
    ),
    grade(
      0.7,
      say("Used", "مستعمل"),
      "#9A5B00",
      "#FFF8EE",
      works,
      say("Light scratches, no cracks", "خدوش خفيفة بلا كسور"),
    ),
    grade(
      0.3,
      say("Damaged", "متضرر"),
      "#B3261E",
      "#FDF3F2",
      say("Switches on", "يعمل عند التشغيل"),
      say("Cracks, or a part that doesn't work", "كسور أو جزء لا يعمل"),
    ),
  ];
}

/**
 * Both the valuation and the trade-in order get their device and grades here, so they show the
 * same prices for the same asset, and an unknown id is a 404 in both.
 */
function worthOf(call: Call, assetId: string) {
  const found = findDevice(assetId, call.language);
  if (!found) throw notFound();
  return { device: found.device, grades: gradesOf(found.worth, call) };
}

function createOrder(call: Call) {
  // The result isn't used. Standing first, it can end the request by throwing before anything is
  // read or stored.
  customerOf(call);
  const { asset_code: asset, offer_code: offer, address_id: addressId } = readFields(call);
  // Compared as text, so an id matches whether it was sent as 12 or "12".
  const address = listOf(call).data?.find(({ id }) => String(id) === String(addressId));
  // Checked ahead of the address, so a malformed request gets the plain refusal and not the one
  // about the pickup.
  if (typeof asset !== "string" || !findDevice(asset, call.language) || !offer) throw badRequest();
  // An unknown address and one without a city are refused like a city out of reach: a missing city
  // id becomes NaN, which isn't in the list.
  if (!address || !cities.includes(Number(address.city?.id))) {
    throw badRequest("We can't fetch a device there yet.", "لا يمكننا استلام جهاز من هناك بعد.");
  }
  const number = `TI${randomInt(10_000_000, 99_999_999)}`;
  // Stores the id alone. Words and prices follow the language and country of the later request
  // that reads it.
  requests(call).set(number, asset);
  return json({ tradein_order_nr: number } satisfies NewTradeInOrder);
}

/**
 * The common start of both requests that read a trade-in order. A missing number becomes "", which
 * was never stored, and a number of another visitor isn't in this visitor's map, so both end in a
 * 404.
 */
function askedRequest(call: Call) {
  customerOf(call);
  const number = call.query.get("tradein_order_nr") ?? "";
  const asset = requests(call).get(number);
  if (!asset) throw notFound();
  return { number, asset };
}

function statusIn(call: Call): TradeInOrderStatus {
  const { number } = askedRequest(call);
  const say = speakTo(call);
  // The trade-in counts as ordered once one of the visitor's orders carries its number as
  // tradeInRef. Nothing has to be updated here when that order is placed.
  const isOrdered = ordersOf(call).some(({ tradeInRef }) => tradeInRef === number);
  return isOrdered
    ? {
        status: {
          label: say("Pickup planned", "الاستلام مجدول"),
          color: "#2F56C9",
          background_color: "#F0F5FF",
        },
        message: say(
          "Our driver fetches it when your order comes. Please charge it, and sign out of your accounts.",
          "يستلمه سائقنا عند وصول طلبك. يُرجى شحنه وتسجيل الخروج من حساباتك.",
        ),
      }
    : {
        status: {
          label: say("Not ordered yet", "لم يُطلب بعد"),
          color: "#656B7A",
          background_color: "#F3F4F8",
        },
        message: say("We come once your order is placed.", "نأتي عند إتمام طلبك."),
      };
}

const orderIn = (call: Call): TradeInOrder => {
  const { number, asset } = askedRequest(call);
  return {
    tradein_order_nr: number,
    ...worthOf(call, asset),
    description: speakTo(call)(
      "Its value comes to your credits after we have checked it.",
      "تُضاف قيمته إلى رصيدك بعد فحصه.",
    ),
  };
};

export const routes: Routes = {
  [`GET ${service}/how_it_works`]: (call) => json(steps(call)),
  [`GET ${service}/brand`]: ({ language }) =>
    json({ brands: brandsIn(language), city_ids: cities } satisfies TradeInBrands),
  // An unknown or missing brand gives an empty list, not an error. Only id and label are passed
  // on, so the worth and storages that modelsOf also returns stay in the backend.
  [`GET ${service}/model`]: ({ query, language }) =>
    json({
      models: modelsOf(query.get("brand_code") ?? "", language).map(({ id, label }) => ({ id, label })),
    } satisfies TradeInModels),
  // The attribute ids are the names of the properties that each asset has, storage and colour, so
  // the two have to change together.
  [`GET ${service}/asset_attributes`]: (call) => {
    const say = speakTo(call);
    return json({
      attributes: [
        { id: "storage", label: say("How much storage?", "كم سعة التخزين؟") },
        { id: "colour", label: say("Which colour?", "ما لونه؟") },
      ],
      assets: assetsOf(call.query.get("model_code") ?? "", call.language),
    } satisfies TradeInAttributes);
  },
  // A missing asset_code becomes "", which findDevice doesn't know, so worthOf answers with a 404.
  [`GET ${service}/asset`]: (call) =>
    json({
      ...worthOf(call, call.query.get("asset_code") ?? ""),
      coupon: speakTo(call)(
        "<b>Free pickup</b> together with your delivery",
        "<b>استلام مجاني</b> مع توصيل طلبك",
      ),
    } satisfies TradeInValuation),
  [`POST ${service}/order`]: createOrder,
  [`GET ${service}/order/reference`]: (call) => json(statusIn(call)),
  [`GET ${service}/order`]: (call) => json(orderIn(call)),
};
