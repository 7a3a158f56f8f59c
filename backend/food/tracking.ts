/*
 * Answers the app's questions about a food order under way: its stage, the time left, and where
 * kitchen, rider and home are. Nothing here moves an order on; each request asks for the step that
 * the order has reached and derives the rest from it and the clock. The step picks a stage, which
 * supplies wording, picture and progress, and together with the kind of delivery it decides which
 * optional parts go out. Every route first finds the order among the caller's own.
 */
import type { FoodOrderTrackingData } from "../../marketplaces/food/tracking/FoodOrderTrackingData";
import { fils } from "../cart/money";
import { chance, pick } from "../catalog/chance";
import type { Restaurant } from "../catalog/restaurants";
import { dateText, momentOf } from "../clock";
import { countries } from "../countries";
import { onTheWay, type Position, toDegrees } from "../geography";
import { isAtSea, worldOf } from "../geography/world";
import { type Call, json, type Routes, readFields } from "../http";
import { addressLine } from "../orders/shownAddress";
import { bannerPicture, header, speakTo } from "../pages/pieces";
import { campaigns } from "../pictures/campaigns";
import { membershipPopup } from "./checkoutWords";
import { type FoodOrder, findFoodOrder, foodOrdersOf, readyAt, stepOf } from "./orders";
import { addressOf, guaranteeOf, placeOf } from "./outletAnswer";
import { ratingOf } from "./ratings";
import { riders, type Stage, stages } from "./trackingWords";

const minute = 60_000;
const loyalFrom = 5;
const kilometresPerDegree = 111;

/** As it travels with the orders of a meal: in degrees. */
const locationOf = ({ latitude, longitude }: Position) => ({ lat: latitude, lng: longitude });

/** On land around the customer's home, as far away as the restaurant says it is. */
export function kitchenNear(
  home: Position,
  { code, kilometres }: Pick<Restaurant, "code" | "kilometres">,
): Position {
  // Turns kilometres into degrees: 5.55 km are 0.05 degrees.
  const distance = kilometres / kilometresPerDegree;
  const around = Array.from({ length: 8 }, (_, turn) => {
    // The restaurant's code sets the first direction, and the other seven follow in steps of 45
    // degrees. A chance of 0.1 starts at 36 degrees and goes on with 81. The kitchen thus keeps
    // its place from one request to the next, as long as the home is the same.
    const angle = (chance(`${code}:direction`) + turn / 8) * 2 * Math.PI;
    return {
      latitude: home.latitude + distance * Math.sin(angle),
      longitude: home.longitude + distance * Math.cos(angle),
    };
  });
  // Takes the first direction that ends on land. If all eight are at sea, the kitchen is put at
  // the home itself.
  return around.find((place) => !isAtSea(worldOf(place))) ?? home;
}

function riderOf(order: FoodOrder, from: Position, to: Position, { country, language }: Call) {
  const { since, until = since } = stepOf(order);
  // The share of the way already covered: 30 seconds into a step of 120 give 0.25. A step without
  // an end has no length, so it counts as done, which also avoids a division by zero.
  const done = until > since ? (Date.now() - since) / (until - since) : 1;
  // The name is picked by order number, just as in ratingOf, so the customer rates the same rider
  // that was shown on the way.
  return {
    name: pick(riders, order.nr)[language],
    vehicleType: { en: "Motorbike", ar: "دراجة نارية" }[language],
    plateNo: String(10_000 + Math.floor(chance(`${order.nr}:plate`) * 89_999)),
    phone: countries[country].riderNumber,
    location: locationOf(onTheWay(from, to, done)),
  };
}

function estimateOf(order: FoodOrder, call: Call): FoodOrderTrackingData["estimate"] {
  const say = speakTo(call);
  // Rounded up and kept at 1 or more: 61 seconds show as 2 minutes, and an order that is overdue
  // still shows 1.
  const left = Math.max(1, Math.ceil((readyAt(order) - Date.now()) / minute));
  const { scheduleAt } = order.basket;
  // Only a scheduled order that is more than 90 minutes away is given a day and a time. Closer
  // than that, it counts down in minutes like the others.
  if (scheduleAt && left > 90) {
    const day = dateText(momentOf(scheduleAt, call.country), call, { weekday: "long" });
    const time = `${day} ${scheduleAt.slice(11, 16)}`;
    return { title: say("Arrives on", "يصل يوم"), time, isDelayed: false };
  }
  return {
    title: say("Arrives in", "يصل خلال"),
    time: say(`${left} min`, `${left} د`),
    isDelayed: false,
  };
}

/** What the customer can do with the time. */
function extrasOf({ session }: FoodOrder, call: Call): Partial<FoodOrderTrackingData> {
  const say = speakTo(call);
  // What was really paid for delivery, after the discount. At 0 the membership offer is left out,
  // since it would promise a saving that the customer already had.
  const fee = fils((session.orderDeliveryFee ?? 0) - (session.orderDiscountDelivery ?? 0));
  return {
    bulletPoints: [
      say("The bag is <b>sealed</b> at the restaurant", "يُغلق الكيس <b>بإحكام</b> في المطعم"),
      say("You can <b>call the rider</b> at any time", "يمكنك <b>الاتصال بالسائق</b> في أي وقت"),
    ],
    ...(fee > 0 && {
      vipNudgeInfo: {
        ...membershipPopup(fee, call),
        nudgeMessage: say(
          "With <b>Zarn One</b> this delivery would have been free.",
          "مع <b>زارن ون</b> كان التوصيل سيكون مجانيًا.",
        ),
        nudgeButtonText: say("See what it brings", "اكتشف المزايا"),
      },
    }),
    banner: { imageUrl: bannerPicture("sweet-tooth", "bar", call), linkUrl: campaigns["sweet-tooth"].link },
    quickosItemCarousel: {
      type: "productCarouselInstant",
      moduleHeader: header(call, { en: "For the evening, in 15 minutes", ar: "لسهرتك خلال 15 دقيقة" }),
      productUrl: "/snacks",
    },
  };
}

/** A present from the restaurants that people like best. */
function rewardOf({ basket: { restaurant } }: FoodOrder, call: Call): FoodOrderTrackingData["rewardPopup"] {
  const say = speakTo(call);
  // A rating of exactly 4.7 is enough for the reward.
  if (restaurant.rating < 4.7) return undefined;
  return {
    code: `dessert-${restaurant.code}`,
    first: {
      imageUrl: bannerPicture("reward-dessert", "square", call),
      buttonText: say("Show me", "أرني"),
    },
    second: {
      imageUrl: bannerPicture("reward-dessert", "card", call),
      buttonText: say("Nice, thank you", "رائع، شكرًا"),
    },
  };
}

/**
 * Looks at the status the app is shown and not at the order's own step. Several steps can share
 * one such status.
 */
const isFollowed = ({ status }: Stage) => status === "preparing" || status === "delivering";

function trackingAnswer(order: FoodOrder, call: Call): FoodOrderTrackingData {
  const { restaurant, deliveryType } = order.basket;
  const { language, country } = call;
  const say = speakTo(call);
  // Both are needed below: the step is the exact state of the order, such as "picked_up", and the
  // stage is how the app presents it.
  const step = stepOf(order).status;
  const stage = stages[step];
  const isCollected = deliveryType === "self_pickup";
  // The dearest restaurants have riders of their own, whom nobody can follow.
  const isExternal = !isCollected && restaurant.level === 3;
  // Without an address the home falls back to zero coordinates. These don't go out as the
  // customer's address, because that part of the answer requires a real one.
  const { lat = 0, lng = 0 } = order.address ?? {};
  const home = toDegrees({ lat, lng });
  // Food that is collected needs the restaurant's real place to go to. For a delivery, a place at
  // the right distance from the home is made up instead.
  const kitchen = isCollected ? placeOf(restaurant, country) : kitchenNear(home, restaurant);
  const isOnBike = step === "picked_up" && !isExternal;
  // Covers an order from being placed until it is delivered or has failed. It governs the
  // estimate, the reward and the note about the restaurant's own rider.
  const isOpen = isFollowed(stage) || stage.status === "placed";
  return {
    status: stage.status,
    deliveryType,
    imageCode: isExternal && step === "picked_up" ? "external-bike-rider" : stage.image,
    progressBarNumber: stage.rank,
    title: stage.title[language],
    description: stage.description[language],
    orderRef: order.nr,
    ...(isOpen && step !== "ready_for_pickup" && { estimate: estimateOf(order, call) }),
    ...(isOpen && { rewardPopup: rewardOf(order, call) }),
    ...(isFollowed(stage) && !isCollected && !isExternal && extrasOf(order, call)),
    ...(isOnBike && kitchen && { rider: riderOf(order, kitchen, home, call) }),
    restaurant: {
      name: restaurant.name[language],
      address: addressOf(restaurant, call),
      phone: countries[call.country].storeNumber,
      logoImage: restaurant.code,
      outletCode: restaurant.code,
      ...(kitchen && { location: locationOf(kitchen) }),
    },
    ...(order.address && {
      address: { description: addressLine(order.address, call), location: locationOf(home) },
    }),
    ...(step === "delivered" && { ratingInfo: ratingOf(order, call) }),
    customer: { isVip: false },
    miscInfo: guaranteeOf(restaurant, call),
    isExternal,
    ...(isExternal &&
      isOpen && {
        externalOrderMessageTitle: say("The restaurant's own rider brings it", "سائق المطعم يوصل طلبك"),
        externalOrderMessageSubtitle: say(
          "So we can't show the way on the map.",
          "لذلك لا يمكننا عرض الطريق على الخريطة.",
        ),
      }),
  };
}

const folder = "GET /_svc/mp-food-api-mpzarn/order";

export const routes: Routes = {
  [`${folder}/tracking/*`]: (call) => json({ data: trackingAnswer(findFoodOrder(call, call.rest), call) }),
  [`${folder}/get-customer-priority-info/*`]: (call) => {
    // The result isn't used. The call is there to turn down a number that isn't one of the
    // caller's orders.
    findFoodOrder(call, call.rest);
    // The orders counted include the one asked about, so a fifth order already makes a customer
    // loyal.
    return json({
      data: { customerPriority: 0, isLoyalCustomer: foodOrdersOf(call).length >= loyalFrom },
    });
  },
  // Somebody may get in touch about the membership.
  "POST /_svc/mp-food-api-mpzarn/session/register-vip-interest": (call) => {
    // Only checks that the order exists for this caller. The interest itself isn't stored.
    findFoodOrder(call, readFields(call).orderNr);
    return json({});
  },
};
