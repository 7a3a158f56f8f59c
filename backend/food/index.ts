/*
 * Joins the routes of the food shop and handles restaurant details and open baskets itself. A
 * request's fields are checked by the small readers, then a basket is started, taken over or
 * refreshed, and sessionAnswer describes it. The tables changes and moves hold functions that
 * alter a basket in place; basketRoutes makes routes of them. The first answer with the session,
 * the second with the restaurant's details as well.
 */
import type { FoodDeliveryType } from "../../marketplaces/food/FoodCheckoutSessionData";
import { listOf } from "../addresses/book";
import { findRestaurant, type Restaurant } from "../catalog/restaurants";
import { customerOf } from "../customer";
import {
  type BackendAnswer,
  badRequest,
  type Call,
  type Fields,
  json,
  notFound,
  Refusal,
  type Routes,
  readFields,
} from "../http";
import { type BasketChange, basketRoutes, sessions } from "./basketRoutes";
import { inherit, refreshBasket, startBasket } from "./baskets";
import * as checkout from "./checkout";
import * as favorites from "./favorites";
import * as help from "./help";
import * as homeStatus from "./homeStatus";
import { type Line, readLine, withLine, withQuantity } from "./lines";
import * as orderHistory from "./orderHistory";
import { outletAnswer, type Wish } from "./outletAnswer";
import * as ratings from "./ratings";
import { sessionAnswer } from "./sessionAnswer";
import { isOnOffer } from "./slots";
import * as tracking from "./tracking";

const payload = (data: unknown): BackendAnswer => json({ data });

/**
 * A missing code turns into the text "undefined", matches no restaurant and so ends in not found.
 */
function readRestaurant({ outletCode }: Fields): Restaurant {
  const restaurant = findRestaurant(String(outletCode));
  if (!restaurant) throw notFound();
  return restaurant;
}

/**
 * Left out means default, but null is refused like any unknown word.
 */
function readDeliveryType(value: unknown): FoodDeliveryType {
  if (value === "self_pickup") return value;
  if (value !== undefined && value !== "default") throw badRequest();
  return "default";
}

/**
 * A time that is not a string becomes null instead of a refusal.
 */
const readWish = ({ deliveryType, scheduleAt }: Fields): Wish => ({
  deliveryType: readDeliveryType(deliveryType),
  scheduleAt: typeof scheduleAt === "string" ? scheduleAt : null,
});

const outletDetails = (call: Call): BackendAnswer => {
  const fields = readFields(call);
  return payload(outletAnswer(readRestaurant(fields), readWish(fields), call));
};

/** All of the dishes or none: one may be sold out. */
function withItems(lines: readonly Line[], items: unknown, restaurant: Restaurant): readonly Line[] {
  // Comes first, so a closed restaurant refuses even an empty list, and no basket can be started
  // there.
  if (!restaurant.isOpen) throw new Refusal(409, { en: "The restaurant is closed.", ar: "المطعم مغلق." });
  if (!Array.isArray(items)) throw badRequest();
  // Each step works on the list from the one before, so a failure halfway leaves the caller's
  // lines as they were. readLine runs before itemHash is read, which turns away an item that is no
  // record.
  return items.reduce<readonly Line[]>(
    (all, item) => withLine(all, readLine(item, restaurant), item.itemHash),
    lines,
  );
}

/**
 * Opens a basket in one of two ways: a new one with the items sent, or a guest's basket handed to
 * the customer. An address code makes it a customer's basket; without one it belongs to a guest,
 * even if somebody is signed in.
 */
function create(call: Call): BackendAnswer {
  const fields = readFields(call);
  const { addressCode, guestCheckoutSessionCode, items = [] } = fields;
  const customer = addressCode === undefined ? undefined : customerOf(call).id;
  // The address must be in the customer's own book, and this is checked before any basket is made
  // or taken over.
  if (addressCode !== undefined && !listOf(call).data?.some((one) => one.addressCode === addressCode)) {
    throw notFound();
  }
  // Returns early: the restaurant and items of the request play no part, as they come with the
  // guest's basket.
  if (guestCheckoutSessionCode !== undefined) {
    if (customer === undefined) throw badRequest();
    return payload(sessionAnswer(inherit(call, guestCheckoutSessionCode, customer), call));
  }
  const restaurant = readRestaurant(fields);
  // Items may be left out, which starts an empty basket; null is refused.
  const lines = withItems([], items, restaurant);
  return payload(
    sessionAnswer(startBasket(call, { ...readWish(fields), customer, restaurant, lines }), call),
  );
}

/** What changes an open basket and answers the whole of it. */
const changes: Record<string, BasketChange> = {
  "add-item": (basket, item) => {
    // Assigned once withItems has returned, so a refused dish leaves the basket unchanged.
    basket.lines = withItems(basket.lines, [item], basket.restaurant);
  },
  "add-items": (basket, { items }) => {
    basket.lines = withItems(basket.lines, items, basket.restaurant);
  },
  "set-item-quantity": (basket, fields) => {
    basket.lines = withQuantity(basket.lines, fields);
  },
};

/** Changes that prices and times of the restaurant depend on. */
const moves: Record<string, BasketChange> = {
  "set-delivery-type": (basket, { deliveryType }) => {
    basket.deliveryType = readDeliveryType(deliveryType);
  },
  "set-schedule": (basket, { scheduleAt }, { country }) => {
    // Null passes and clears the time, while a field left out is refused. A string must be a time
    // the restaurant offers in this country.
    if (
      scheduleAt !== null &&
      !(typeof scheduleAt === "string" && isOnOffer(basket.restaurant, scheduleAt, country))
    ) {
      throw badRequest("That time is no longer free.", "لم يعد هذا الوقت متاحًا.");
    }
    // Reached only with an accepted time, so a refusal keeps the old one. The new choice also
    // settles a time that was missed before.
    basket.scheduleAt = scheduleAt;
    basket.missedTime = undefined;
  },
};

const read = (call: Call): BackendAnswer =>
  payload(sessionAnswer(refreshBasket(call, readFields(call).sessionCode), call));

export const routes: Routes = {
  "POST /_svc/mp-food-api-mpzarn/consumer/restaurant/outlet/details": outletDetails,
  "POST /_svc/mp-food-api-mpzarn/consumer/restaurant/outlet/details/guest": outletDetails,
  [`${sessions}/details`]: read,
  [`${sessions}/guest/details`]: read,
  [`${sessions}/create`]: create,
  ...basketRoutes(changes, sessionAnswer),
  ...basketRoutes(moves, (basket, call) => ({
    sessionDetails: sessionAnswer(basket, call),
    outletDetails: outletAnswer(basket.restaurant, basket, call),
  })),
  ...checkout.routes,
  ...favorites.routes,
  ...help.routes,
  ...homeStatus.routes,
  ...orderHistory.routes,
  ...ratings.routes,
  ...tracking.routes,
};
