/*
 * Builds what a customer sees of a quick-shop order after placing it: the stage it is at, the
 * rider on the map, the delivery code, the estimate and the ways to cancel or tip. Nothing about
 * the progress is stored here; the functions ask stepOf for the present step and derive the rest
 * from it. The table of stages and the two lists of steps below it drive most of these decisions,
 * so a new step has to be placed in all of them with care. The page asks again and again while the
 * order is under way, and trackingOf puts the parts together for it.
 */
import { InstantCTATypes } from "../../marketplaces/instant/instantConstants";
import type { InstantActiveOrder } from "../../marketplaces/instant/orders/InstantOrderService";
import type {
  InstantDeliveryCodeData,
  InstantOrderTrackingData,
  InstantRiderData,
} from "../../marketplaces/instant/tracking/InstantOrderTrackingData";
import { chance, pick } from "../catalog/chance";
import { countries } from "../countries";
import { kitchenNear } from "../food/tracking";
import { riders } from "../food/trackingWords";
import { onTheWay, toDegrees, toServer } from "../geography";
import type { Call } from "../http";
import { campaignBanner, speakTo } from "../pages/pieces";
import { pictures } from "../pictures/addresses";
import type { Words } from "../words";
import { instantCart } from "./answer";
import { type InstantOrder, type InstantStep, stepOf } from "./orders";
import { ratingInfoOf } from "./ratings";
import { tipMethods, tippingOf } from "./tips";

/**
 * What the page shows for one step of an order. Several steps can share a position, as the bar has
 * fewer parts than an order has steps.
 */
interface Stage {
  /** The part of the way that is under way; 4 is past its end. */
  position: number;
  /**
   * A code for pictures.emoji, not the character itself.
   */
  emoji: string;
  title: Words;
  description: Words;
}

/**
 * Shared by two steps, so the customer sees no change when an order goes from processing to
 * preparing.
 */
const packing: Stage = {
  position: 1,
  emoji: "1f4e6",
  title: { en: "We're packing your order", ar: "نجهّز طلبك" },
  description: { en: "Somebody is walking the shelves for you.", ar: "أحد زملائنا يجمع طلبك من الرفوف." },
};
/**
 * For orders that ended without a delivery: at position 0 no part of the way is under way. The
 * three stages using it add their own words.
 */
const over = { position: 0, emoji: "1f614" };

/**
 * The type asks for an entry for every step, so a new step doesn't compile without one. The
 * position matters beyond the bar: estimateOf takes its minutes from it.
 */
export const stages: Readonly<Record<InstantStep, Stage>> = {
  pending: {
    position: 1,
    emoji: "1f3e6",
    title: { en: "Waiting for your payment", ar: "في انتظار الدفع" },
    description: { en: "We start as soon as it is confirmed.", ar: "نبدأ فور تأكيده." },
  },
  confirmed: {
    position: 1,
    emoji: "1f44d",
    title: { en: "We have your order", ar: "استلمنا طلبك" },
    description: { en: "It goes to the shelves at once.", ar: "نبدأ في تجهيزه فورًا." },
  },
  processing: packing,
  preparing: packing,
  ready_for_pickup: {
    position: 2,
    emoji: "1f6cd",
    title: { en: "Packed and waiting for the rider", ar: "طلبك جاهز وفي انتظار المندوب" },
    description: { en: "Your rider is on the way to the shop.", ar: "المندوب في طريقه إلى المتجر." },
  },
  arrived_at_pickup: {
    position: 2,
    emoji: "1f6cd",
    title: { en: "Your rider is at the shop", ar: "المندوب في المتجر" },
    description: { en: "Your order is being handed over.", ar: "يستلم المندوب طلبك الآن." },
  },
  picked_up: {
    position: 3,
    emoji: "1f6f5",
    title: { en: "On the way to you", ar: "في الطريق إليك" },
    description: { en: "Follow your rider on the map.", ar: "تابع المندوب على الخريطة." },
  },
  arrived_at_delivery: {
    position: 3,
    emoji: "1f6aa",
    title: { en: "Your rider is at the door", ar: "المندوب عند الباب" },
    description: { en: "Tell them the code, and it's yours.", ar: "أعطه الرمز واستلم طلبك." },
  },
  delivered: {
    position: 4,
    emoji: "1f389",
    title: { en: "Delivered", ar: "تم التوصيل" },
    description: { en: "Enjoy it!", ar: "بالهناء!" },
  },
  failed: {
    ...over,
    title: { en: "Your order wasn't placed", ar: "لم يتم تأكيد طلبك" },
    description: { en: "Nothing was paid. Your cart is as it was.", ar: "لم يُدفع شيء، وعربتك كما كانت." },
  },
  cancelled: {
    ...over,
    title: { en: "Your order is cancelled", ar: "تم إلغاء طلبك" },
    description: { en: "Whatever you paid comes back to you.", ar: "سيعود إليك كل ما دفعته." },
  },
  undelivered: {
    ...over,
    title: { en: "We couldn't deliver", ar: "لم نتمكن من التوصيل" },
    description: { en: "Whatever you paid comes back to you.", ar: "سيعود إليك كل ما دفعته." },
  },
};

/**
 * Steps after which nothing more happens. Pending isn't among them, so an order that waits for its
 * payment is still followed and still shown on the home.
 */
export const ends: readonly InstantStep[] = ["delivered", "failed", "cancelled", "undelivered"];
/**
 * The steps with a rider on the map. They also make the page ask twice as often.
 */
const onBike: readonly InstantStep[] = ["picked_up", "arrived_at_delivery"];

/** Whoever brings the order, or has brought it. */
export function riderOf(order: InstantOrder, call: Call): InstantRiderData | undefined {
  const { status, since, until = since } = stepOf(order);
  const isRiding = onBike.includes(status);
  // Before the pickup and after a failed or cancelled order there is no rider to show. A delivered
  // order goes on, for its tip.
  if (!isRiding && status !== "delivered") return undefined;
  const say = speakTo(call);
  // Picked by the order number, so no name has to be kept with the order.
  const name = `<b>${pick(riders, order.nr)[call.language]}</b>`;
  // Once delivered, the phone, the map and the call dialog are left out, and the thanks and the
  // tip remain.
  if (!isRiding) {
    return { title: say(`${name} brought your order`, `${name} أوصل طلبك`), ...tippingOf(order, call) };
  }
  const { lat = 0, lng = 0 } = order.address;
  // The address is in the server's form of coordinates, while the sums are done in degrees;
  // toServer turns the result back below.
  const home = toDegrees({ lat, lng });
  const shop = kitchenNear(home, { code: "instant", kilometres: 1.8 });
  // The share of the ride that is behind the rider. Picked up 4 minutes ago with 10 minutes for
  // the step, it is 0.4. At the door it is 1, whatever the clock says.
  const done = status === "picked_up" ? (Date.now() - since) / (until - since) : 1;
  return {
    title: say(`${name} brings your order`, `${name} يوصل طلبك`),
    phone: countries[call.country].riderNumber,
    location: toServer(onTheWay(shop, home, done)),
    ...(status === "picked_up" && { callModal: callModal(call) }),
    daCare: careOf(call),
    ...tippingOf(order, call),
  };
}

/**
 * Sent while the rider is driving, so that the customer is asked whether the call can wait. At the
 * door it is left out.
 */
function callModal(call: Call): InstantRiderData["callModal"] {
  const say = speakTo(call);
  return {
    title: say("Your rider is on the road", "المندوب يقود الآن"),
    description: say(
      "They'll be with you in minutes. Can it wait until then?",
      "سيصل إليك خلال دقائق. هل يمكن الانتظار حتى ذلك الحين؟",
    ),
    imageUrl: pictures.emoji("1f6f5"),
    cta: [
      { type: InstantCTATypes.SECONDARY, text: say("It can wait", "يمكنني الانتظار") },
      { type: InstantCTATypes.PRIMARY, text: say("Call now", "اتصل الآن") },
    ],
  };
}

/**
 * The same for every order; nothing in it depends on the step but that the rider is on the bike.
 */
function careOf(call: Call): InstantRiderData["daCare"] {
  const say = speakTo(call);
  const line = (emoji: string, title: string, description: string) => ({
    title,
    description,
    imageUrl: pictures.emoji(emoji),
  });
  return {
    bgColor: "#EAF2FE",
    title: say("No rider has to hurry for us.", "لا نطلب من المندوب الاستعجال."),
    label: say("How we care", "كيف نعتني بهم"),
    modal: {
      title: say("Good rides for good people", "نعتني بمن يوصل طلبك"),
      lines: [
        line(
          "1f3e0",
          say("Short ways", "مسافات قصيرة"),
          say("The shop is around the corner, so nobody has to race.", "المتجر قريب منك، فلا داعي للسرعة."),
        ),
        line(
          "1f9ca",
          say("Cool breaks", "استراحات باردة"),
          say("Water and shade between two rides.", "ماء وظل بين كل رحلتين."),
        ),
        line("1f6e1", say("Insured", "تأمين"), say("On every ride.", "في كل رحلة.")),
      ],
    },
  };
}

/** What the customer can say when they take an order back. */
export const cancelReasons: Readonly<Record<string, Words>> = {
  mistake: { en: "I ordered by mistake", ar: "طلبت بالخطأ" },
  forgotten: { en: "I forgot something", ar: "نسيت منتجًا" },
  address: { en: "It's the wrong address", ar: "العنوان غير صحيح" },
  late: { en: "It takes too long", ar: "يستغرق وقتًا طويلًا" },
  other: { en: "Something else", ar: "سبب آخر" },
};

/** Until a rider has it. */
export const canBeCancelled = (order: InstantOrder): boolean =>
  ["confirmed", "processing", "preparing", "ready_for_pickup"].includes(stepOf(order).status);

/**
 * Under way and paid for. Pending is left out because no delivery has begun, so such an order gets
 * neither a code nor an estimate.
 */
const isComing = (status: InstantStep) => !ends.includes(status) && status !== "pending";

export function deliveryCodeOf(order: InstantOrder, call: Call): InstantDeliveryCodeData | undefined {
  if (!isComing(stepOf(order).status)) return undefined;
  // The code is worked out from the order number and not stored. A chance of 0.5 gives 1000 +
  // 4500, so 5500; adding 1000 keeps it from having fewer than four digits.
  return {
    title: speakTo(call)("Your code", "رمزك"),
    value: `<b>${1000 + Math.floor(chance(`${order.nr}:code`) * 9000)}</b>`,
    titleColor: "#2A2640",
    valueColor: "#5039B8",
    bgColor: "#EEEBFA",
  };
}

export function estimateOf(order: InstantOrder, call: Call): InstantOrderTrackingData["estimate"] {
  const { status } = stepOf(order);
  if (!isComing(status)) return undefined;
  const say = speakTo(call);
  // A fixed number for each part of the way, not a countdown: 15 while packing, 11 while waiting
  // for the rider, 6 on the road. Positions 0 and 4 belong to steps turned away above, so the 1 is
  // a mere fallback.
  const minutes = { 1: 15, 2: 11, 3: 6 }[stages[status].position] ?? 1;
  // At the door the position is still 3, which would say 6 minutes, so that step is asked for by
  // name. In Arabic the word for minutes changes above 10: 15 and 11 take one form, 6 the other.
  return {
    text:
      status === "arrived_at_delivery"
        ? say("<b>Now</b>", "<b>الآن</b>")
        : say(
            `Arrives in <b>${minutes} minutes</b>`,
            `يصل خلال <b>${minutes} ${minutes > 10 ? "دقيقة" : "دقائق"}</b>`,
          ),
    modal: {
      title: say("On time, or delivery is free", "في الموعد، أو التوصيل مجاني"),
      description: say(
        "If your order comes later than we said, you get back <b>what you paid for delivery</b>, as credits.",
        "إذا وصل طلبك بعد الموعد، نعيد إليك <b>رسوم التوصيل</b> رصيدًا.",
      ),
      imageUrl: pictures.emoji("23f1"),
    },
  };
}

/** What the home says of an order that is still on its way. */
export function activeOrderOf(order: InstantOrder, call: Call): InstantActiveOrder[] {
  const { status } = stepOf(order);
  // The answer is a list so that an ended order can simply be empty.
  if (ends.includes(status)) return [];
  // An order waiting for its payment is listed too, but without a time, as estimateOf gives
  // nothing for it.
  return [
    {
      orderNr: order.nr,
      title: stages[status].title[call.language],
      estimatedDeliveryText: estimateOf(order, call)?.text,
    },
  ];
}

/**
 * Gathers the answer for the tracking page. The address is added on request, so a caller that has
 * it already can do without.
 */
export function trackingOf(
  order: InstantOrder,
  isAddressWanted: boolean,
  call: Call,
): InstantOrderTrackingData {
  const { basket, address } = order;
  const { status } = stepOf(order);
  const { position, emoji, title, description } = stages[status];
  const say = speakTo(call);
  const { language } = call;
  const { lat = 0, lng = 0 } = address;
  // Tells the page whether to go on asking. It holds for a pending order as well, so the page
  // notices when the payment is through.
  const isMoving = !ends.includes(status);
  // Counts pieces and not lines: a line of 3 and a line of 1 make 4.
  const count = basket.lines.reduce((sum, { qty }) => sum + qty, 0);
  // Items and sums come from the basket kept with the order, so what the customer puts into the
  // cart afterwards doesn't show here.
  const { items, orderSummary } = instantCart(basket, call);
  // Parts that don't fit the step are undefined or not spread in at all. An order without a list
  // of missing items has no cancelled ones, since the optional call then gives undefined and the
  // filter drops every item.
  return {
    status,
    statusImageUrl: pictures.emoji(emoji),
    shouldStillTrack: isMoving,
    // A rider on the map should move, and not jump.
    pollFreqMs: onBike.includes(status) ? 2000 : 4000,
    ...(isAddressWanted && {
      customerAddress: {
        street: address.streetAddress,
        area: address.area,
        cityName: address.city?.name,
        location: { lat, lng },
      },
    }),
    stepLengths: [30, 20, 50],
    position,
    totalSteps: 3,
    title: title[language],
    description: description[language],
    deliveryCodeComponent: deliveryCodeOf(order, call),
    estimate: estimateOf(order, call),
    rider: riderOf(order, call),
    orderRating: ratingInfoOf(order, call),
    poTipPaymentMethodConfigs: tipMethods(call),
    ...(canBeCancelled(order) && {
      cancelationReasons: Object.entries(cancelReasons).map(([code, desc]) => ({
        code,
        desc: desc[language],
      })),
      cancelationMessage: say("Whatever you paid comes back to you.", "سيعود إليك كل ما دفعته."),
    }),
    itemCountDesc: say(
      `${count} ${count === 1 ? "item" : "items"}`,
      `${count > 1 && count < 11 ? "منتجات" : "منتج"} ${count}`,
    ),
    canceledItems: items.filter(({ itemCode = "" }) => order.missing?.includes(itemCode)),
    itemSections: [{ items }],
    orderSummary,
    // Whoever waits has time to look.
    ...(isMoving && {
      modules: [
        {
          type: "bannerModuleStrip",
          outerSpacing: { top: 12, bottom: 12 },
          banners: [campaignBanner("members-save", "strip", call, "instant-tracking")],
        } as object,
      ],
    }),
  };
}
