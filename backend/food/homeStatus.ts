/*
 * Gathers what the home page tells a customer about food: orders under way, eaten ones that still
 * want a rating, and the last baskets. Where an order stands is worked out anew on each request,
 * through stepOf and stages, and nothing of it is stored here. The one thing kept is which orders
 * were dismissed, in memory for each visitor. Dismissing one answers with the two lists as they
 * are afterwards.
 */
import type {
  FoodActiveOrderData,
  FoodAnnouncementData,
  FoodCartSummaryData,
  FoodHomeOrderStatusData,
  FoodTodoRatingData,
} from "../../marketplaces/food/tracking/FoodHomeOrderStatusData";
import { amountOf } from "../cart/money";
import { customerOf, signedInCustomer } from "../customer";
import { type Call, json, type Routes, readFields } from "../http";
import { bannerPicture, speakTo } from "../pages/pieces";
import { campaigns } from "../pictures/campaigns";
import { perVisitor } from "../visits";
import { type Basket, lastBasket } from "./baskets";
import { type FoodOrder, findFoodOrder, foodOrdersOf, stepOf } from "./orders";
import { isOrdered } from "./placements";
import { subtotalsOf } from "./prices";
import { ratingOf } from "./ratings";
import { stages } from "./trackingWords";

const hour = 60 * 60 * 1000;

/** Orders that the customer doesn't want to be asked about again. */
const dismissed = perVisitor(() => new Set<string>());

/**
 * The filters below compare with the status words of stages, which need not be the step names that
 * stepOf gives.
 */
const statusOf = (order: FoodOrder) => stages[stepOf(order).status].status;

function activeOrder(order: FoodOrder, { language }: Call): FoodActiveOrderData {
  const { title } = stages[stepOf(order).status];
  const { name } = order.basket.restaurant;
  return {
    orderNr: order.nr,
    status: statusOf(order),
    title: title[language],
    description: name[language],
  };
}

function todoRating(order: FoodOrder, call: Call): FoodTodoRatingData {
  const { nr, placedAt, basket } = order;
  return {
    orderNr: nr,
    name: basket.restaurant.name[call.language],
    logoImage: basket.restaurant.code,
    placedAt: new Date(placedAt).toISOString(),
    rating: ratingOf(order, call),
  };
}

/**
 * Guests get two empty lists without a look at any orders. A delivered order leaves the second
 * list once its food is rated, it is dismissed or it gets too old.
 */
function ordersOf(call: Call): Pick<FoodHomeOrderStatusData, "active" | "todoRating"> {
  const orders = signedInCustomer(call) ? foodOrdersOf(call) : [];
  // An order with a status outside these three that isn't delivered either appears in neither
  // list.
  const open = orders.filter((order) => ["placed", "preparing", "delivering"].includes(statusOf(order)));
  // The twelve hours run from placing the order, not from its delivery: one placed at 8:00 and
  // brought at 8:40 is asked about until 20:00.
  const eaten = orders.filter(
    (order) =>
      statusOf(order) === "delivered" &&
      Date.now() - order.placedAt < 12 * hour &&
      !dismissed(call).has(order.nr) &&
      !ratingOf(order, call).foodRating,
  );
  return {
    active: open.map((order) => activeOrder(order, call)),
    todoRating: eaten.map((order) => todoRating(order, call)),
  };
}

function summary(basket: Basket | undefined, { country, language }: Call): FoodCartSummaryData {
  // An empty object stands for no basket, so the fields of the answer are there in either case.
  if (!basket) return {};
  const { restaurant, lines } = basket;
  // The discount is sale less full, so a saving is negative: 50 and 40 give -10. Pieces are
  // counted, not lines, so lines of 2 and 3 make 5.
  const { full, sale } = subtotalsOf(lines, restaurant, country);
  return {
    outletCode: restaurant.code,
    outletName: restaurant.name[language],
    orderSubtotal: amountOf(full),
    orderDiscountItem: amountOf(sale - full),
    itemCount: lines.reduce((sum, { qty }) => sum + qty, 0),
  };
}

/** News for who waits for a meal. */
const newsOf = (call: Call): FoodAnnouncementData => ({
  code: "dessert-week",
  imageUrl: bannerPicture("sweet-tooth", "card", call),
  buttonText: speakTo(call)("See what's sweet", "اكتشف الحلويات"),
  buttonUrl: `https://food.zarn.example${campaigns["sweet-tooth"].link}`,
});

export const routes: Routes = {
  "GET /_svc/mp-food-api-mpzarn/order/homepage": (call) => {
    // May be undefined, and then cart is empty. The guest basket is looked up either way, so one
    // filled before signing in still shows.
    const customer = signedInCustomer(call);
    const orders = ordersOf(call);
    return json({
      data: {
        ...orders,
        cart: summary(customer && lastBasket(call, customer.id, isOrdered), call),
        guestCart: summary(lastBasket(call, undefined, isOrdered), call),
        announcements: orders.active?.length ? [newsOf(call)] : [],
      } satisfies FoodHomeOrderStatusData,
    });
  },
  "POST /_svc/mp-food-api-mpzarn/order/dismiss-rating": (call) => {
    customerOf(call);
    // Stores the number of the order that was found, not the value sent, because ordersOf compares
    // with exactly that number.
    dismissed(call).add(findFoodOrder(call, readFields(call).orderNr).nr);
    return json({ data: ordersOf(call) });
  },
};
