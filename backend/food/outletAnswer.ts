/*
 * Builds the full answer for one restaurant's page: its facts, fees, offers and menu, together
 * with what this customer has there, such as open baskets, past meals and the favourite mark.
 * outletAnswer puts it together and leaves the part about place, time and cost to facts. Whether
 * the food is delivered or collected runs through all of it and changes the fees, the minimum and
 * the waiting time. Optional parts are spread in under a condition, so a field that does not apply
 * is absent.
 */
import type { FoodDeliveryType } from "../../marketplaces/food/FoodCheckoutSessionData";
import type { FoodPastOrderData } from "../../marketplaces/food/FoodPastOrderData";
import type { FoodRestaurantData } from "../../marketplaces/food/FoodRestaurantData";
import { selectedAddress } from "../addresses/book";
import { amountOf } from "../cart/money";
import { chance } from "../catalog/chance";
import { deliveryFeeOf } from "../catalog/outlets";
import type { Restaurant } from "../catalog/restaurants";
import { isoTime, roundEnd } from "../catalog/times";
import { countries } from "../countries";
import { signedInCustomer } from "../customer";
import { describePlace, placesIn } from "../geography";
import type { Place } from "../geography/places";
import type { Call } from "../http";
import { speakTo } from "../pages/pieces";
import { pictures } from "../pictures/addresses";
import type { Country } from "../words";
import { basketAt } from "./baskets";
import { isFavorite } from "./favorites";
import { menuCodeOf, menuOf } from "./menu";
import { discountsOf } from "./offers";
import { foodOrdersOf } from "./orders";
import { pastOrderOf, pastOrdersAt } from "./pastOrders";
import { feesOf, isFar, minimumOf } from "./prices";
import { isOnOffer, schedulingOf } from "./slots";

/** The best restaurants stand by their time: who waits longer eats for less. */
export const guaranteeOf = ({ rating, level }: Restaurant, call: Call) =>
  rating >= 4.5 && level < 3
    ? {
        serviceGuarantee: {
          iconUrl: pictures.emoji("23f1"),
          displayText: speakTo(call)("On time, or your fee back", "في الموعد، أو نعيد لك رسوم التوصيل"),
        },
      }
    : undefined;

/** How, and when, somebody wants to eat. */
export interface Wish {
  deliveryType: FoodDeliveryType;
  /**
   * Null means as soon as possible. A slot is only a wish until outletAnswer has found it on
   * offer.
   */
  scheduleAt: string | null;
}

/**
 * The place follows from the restaurant's code and the country, so facts and addressOf, which ask
 * separately, use the same key and agree. With 8 places a chance of 0.3 gives index 2. A country
 * without places gives undefined, which callers have to handle.
 */
export function placeOf({ code }: Restaurant, country: Country): Place | undefined {
  const places = placesIn(country);
  return places[Math.floor(chance(`${code}:place`) * places.length)];
}

export function addressOf(restaurant: Restaurant, { country, language }: Call): string | undefined {
  const place = placeOf(restaurant, country);
  if (!place) return undefined;
  const { area, city } = describePlace(place, language);
  // The separator goes by language, as Arabic has a comma of its own.
  return [area, city.name].join({ en: ", ", ar: "، " }[language]);
}

function facts(restaurant: Restaurant, call: Call, isCollected: boolean) {
  const { minutes, level, rating, kitchen, kilometres, isOpen, name, code } = restaurant;
  const { country, language } = call;
  const say = speakTo(call);
  const fees = feesOf(restaurant, country, isCollected);
  // Collecting saves the ten minutes of the ride. From 35 minutes the answer reads "35-45" for
  // delivery and "25-35" for collection.
  const wait = isCollected ? minutes - 10 : minutes;
  const place = placeOf(restaurant, country);
  // For collection the minimum is 0, and the delivery fee, the long-distance fee and the note on
  // riders are all absent. The note appears at level 3 only, which is also where the price range
  // reads "$$$". The location is left out when no place was found, and a closed restaurant gets
  // its message in addition to the flag.
  return {
    outletCode: code,
    name: name[language],
    images: [code, ...restaurant.menu.slice(0, 2).map((dish) => dish.code)],
    address: addressOf(restaurant, call),
    ...(place && { location: { lat: place.latitude, lng: place.longitude } }),
    phone: countries[country].storeNumber,
    ratingScore: rating,
    minutesToDeliver: `${wait}-${wait + 10}`,
    priceRange: "$".repeat(level),
    cuisines: [kitchen.name[language]],
    customerDistance: kilometres,
    isAcceptingOrders: isOpen,
    ...(!isOpen && { closeMsg: say("Closed. Opens tomorrow at 12:00", "مغلق. يفتح غدًا الساعة 12:00") }),
    minOrder: isCollected ? 0 : amountOf(minimumOf(restaurant, country)),
    ...(!isCollected && {
      deliveryFee: deliveryFeeOf(restaurant, call),
      longDistanceFee: amountOf(fees.longDistance),
      ...(level === 3 && {
        deliveryInfo: { source: say("By the restaurant's own riders", "يوصله المطعم بنفسه") },
      }),
    }),
  } satisfies FoodRestaurantData;
}

/** What the customer has had there, the newest first. */
function mealsAt(restaurant: Restaurant, call: Call): FoodPastOrderData[] {
  // Has to come first: the orders read below start from pastBaskets, which is built from a
  // customer's data.
  if (!signedInCustomer(call)) return [];
  // Orders made here stand before the meals of old. Both go through pastOrderOf, so they show
  // today's prices and not those once paid. The restaurant is compared by identity, which needs
  // the basket to hold the catalog's own object.
  return [
    ...foodOrdersOf(call)
      // Those of old, whose baskets have no code, follow by themselves.
      .filter(({ basket }) => basket.restaurant === restaurant && basket.code)
      .map(({ basket, placedAt }) => pastOrderOf(basket.lines, placedAt, restaurant, call)),
    ...pastOrdersAt(restaurant, call),
  ];
}

/** A restaurant with its menu and offers, and what the customer has there already. */
export function outletAnswer(restaurant: Restaurant, wish: Wish, call: Call): FoodRestaurantData {
  const say = speakTo(call);
  const { discount, rating, code } = restaurant;
  // Zero for collection, which also keeps the hint about free delivery out of the answer below.
  const fee = wish.deliveryType === "self_pickup" ? 0 : deliveryFeeOf(restaurant, call);
  const customer = signedInCustomer(call);
  // The customer's own basket is looked up only once an address for food is selected. The guest's
  // basket is looked up separately below, without a customer, so the app can get both codes, one
  // or none.
  const own = customer && selectedAddress(call, "food") && basketAt(call, restaurant, customer.id);
  // A slot no longer on offer falls back to null, that is, to as soon as possible. The flash deal
  // needs 30 per cent and an open restaurant, like the deals category in menuOf and the flag in
  // discountsOf; change the three together, or the page contradicts itself. A closed restaurant
  // offers no meal to repeat. The free delivery hint needs three things at once: no discount, a
  // fee above zero and a restaurant that is not far.
  return {
    ...facts(restaurant, call, wish.deliveryType === "self_pickup"),
    isFavorite: isFavorite(call, code),
    deliveryType: wish.deliveryType,
    scheduleAt:
      wish.scheduleAt && isOnOffer(restaurant, wish.scheduleAt, call.country) ? wish.scheduleAt : null,
    schedulingInfo: schedulingOf(restaurant, call),
    checkoutSessionCode: own?.code,
    guestCheckoutSessionCode: basketAt(call, restaurant, undefined)?.code,
    misc: {
      ...guaranteeOf(restaurant, call),
      ...(discount >= 30 &&
        restaurant.isOpen && {
          flashDeals: {
            endAt: isoTime(roundEnd(4, call.country)),
            titleColor: "#FFFFFF",
            highlightColor: "#FFE04A",
            bgColor: "#CF3340",
            timerColor: "#CF3340",
            timerBgColor: "#FFFFFF",
          },
        }),
    },
    discounts: discountsOf(restaurant, call),
    menuCode: menuCodeOf(restaurant),
    menu: menuOf(restaurant, call),
    orderAgain: restaurant.isOpen ? mealsAt(restaurant, call) : [],
    ...(discount === 0 &&
      fee > 0 &&
      !isFar(restaurant) && {
        vipNudgeMessage: say("Free delivery with <b>Zarn One</b>", "توصيل مجاني مع <b>زارن ون</b>"),
        vipNudgeUrl: "/zarnone",
      }),
    ...(rating >= 4.8 && {
      topBoxInfo: {
        message: say(
          "<p>Loved by its guests: <b>one of the best rated</b> near you.</p>",
          "<p>يحبه ضيوفه: <b>من الأعلى تقييمًا</b> بالقرب منك.</p>",
        ),
      },
    }),
    ...(chance(`${code}:nuts`) < 0.3 && {
      disclaimerMessage: say(
        "This kitchen works with nuts and sesame. Tell it of allergies in your note.",
        "يستخدم هذا المطبخ المكسرات والسمسم. أخبره بأي حساسية في ملاحظتك.",
      ),
    }),
    itemExclusionTitle: say("Not part of offers", "لا تشمله العروض"),
    itemExclusionDescription: say(
      "Cold drinks are sold at their full price.",
      "تباع المشروبات الباردة بسعرها الكامل.",
    ),
  };
}
