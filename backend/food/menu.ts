/*
 * Turns a restaurant's dishes, and the choices they open, into the menu data that the app
 * receives, in the asker's language and with prices for the asker's country. menuOf gathers the
 * choices at all levels, describes them once as modifier groups, and lists dishes and options side
 * by side as items that refer to those groups by code. The small tests on a dish are exported, so
 * that other modules judge it by the same rule as the menu.
 */
import type { FoodMenuData, FoodMenuItemData } from "../../marketplaces/food/FoodMenuData";
import type { FoodMenuModifierData } from "../../marketplaces/food/FoodMenuModifierData";
import { chance } from "../catalog/chance";
import type { Dish, Restaurant } from "../catalog/restaurants";
import { slugOf } from "../catalog/symbols";
import type { Call } from "../http";
import { speakTo } from "../pages/pieces";
import { type Choice, choices } from "./choices";

type Asker = Pick<Call, "country" | "language">;

/**
 * A code without an entry in the table is skipped, so a dish that names an unknown choice still
 * gets the rest of its choices.
 */
export const choicesOf = (codes: readonly string[]): Choice[] =>
  codes.flatMap((code) => choices.get(code) ?? []);

/** The choices of a dish with all that open below them. */
function everyChoice(codes: readonly string[]): Choice[] {
  // Goes depth first, so a choice comes before those below its options. A choice that opens under
  // two options is returned twice; menuOf removes the repeats. The table must hold no choice that
  // leads back to itself, or this recursion, like the one in depthBelow, does not end.
  return choicesOf(codes).flatMap((choice) => [
    choice,
    ...choice.options.flatMap((option) => everyChoice(option.choices)),
  ]);
}

/** How many levels of choices open below the first. */
const depthBelow = (codes: readonly string[]): number =>
  Math.max(
    0,
    ...choicesOf(codes)
      .flatMap(({ options }) => options)
      .map((option) => (option.choices.length > 0 ? 1 + depthBelow(option.choices) : 0)),
  );

/**
 * A cake is known by the choice it offers, not by its course. The lower maximum in mostOf and the
 * note type in itemOf both hang on this code.
 */
export const isCake = ({ choices }: Dish): boolean => choices.includes("cake-size");
export const isSoldOut = ({ code }: Dish): boolean => chance(`${code}:out`) < 0.05;
export const mostOf = (dish: Dish): number => (isCake(dish) ? 2 : 10);
/** In per cent, also off what is chosen with the dish. */
export const discountOf = ({ isExcluded }: Dish, { discount }: Restaurant): number =>
  isExcluded ? 0 : discount;

/**
 * The sale price and the percentage go out together or not at all, depending on whether the dish
 * has a sale price in this country. The exclusion from offers is marked only where the restaurant
 * has a discount to be excluded from.
 */
function itemOf(dish: Dish, restaurant: Restaurant, { country, language }: Asker): FoodMenuItemData {
  const { price, salePrice } = dish.price[country];
  const discount = discountOf(dish, restaurant);
  return {
    itemCode: dish.code,
    name: dish.name[language],
    itemDesc: dish.about[language],
    image: dish.code,
    price,
    ...(salePrice !== undefined && { discountPrice: salePrice, discountPercentage: discount }),
    modifiers: dish.choices,
    depth: depthBelow(dish.choices),
    maxQty: mostOf(dish),
    ...(isCake(dish) && { noteType: "cake" }),
    isOos: isSoldOut(dish),
    isOffersExcluded: dish.isExcluded && restaurant.discount > 0,
  };
}

const groupOf = (choice: Choice, { country, language }: Asker): FoodMenuModifierData => ({
  modifierCode: choice.code,
  name: choice.name[language],
  modifierDesc: choice.about?.[language],
  minTotalOptions: choice.fewest,
  maxTotalOptions: choice.most,
  maxSingleOption: choice.mostOfOne,
  options: choice.options.map(({ code, price, chosen }) => ({
    itemCode: code,
    price: price[country].price,
    defaultValue: chosen,
  })),
});

export const menuCodeOf = ({ code }: Restaurant): string => `menu-${code}`;

/** The menu as the app reads it. Options are items, too. */
export function menuOf(restaurant: Restaurant, asker: Asker): FoodMenuData {
  const { menu, discount, isOpen } = restaurant;
  // The Set compares objects, not codes. It merges repeats because they come from the same table
  // entry; copying choices in everyChoice would bring the duplicates back.
  const groups = [...new Set(menu.flatMap((dish) => everyChoice(dish.choices)))];
  const options = groups.flatMap((group) => group.options);
  // Courses keep the order in which the menu first names them. They are compared by identity here
  // and in the filter below, so dishes of one course must share one course object.
  const courses = [...new Set(menu.map(({ course }) => course))];
  // The two dishes also stay in their own course. The category is used only from 30 per cent and
  // while the restaurant is open, the same condition that marks a flash deal in discountsOf.
  const deals = {
    categoryCode: "deals",
    name: speakTo(asker)("Deals of the day", "عروض اليوم"),
    categoryType: "dotd",
    items: menu.slice(0, 2).map(({ code }) => code),
  };
  return {
    menuCode: menuCodeOf(restaurant),
    version: 1,
    categories: [
      ...(discount >= 30 && isOpen ? [deals] : []),
      ...courses.map((course) => ({
        categoryCode: slugOf(course.en),
        name: course[asker.language],
        items: menu.filter((dish) => dish.course === course).map(({ code }) => code),
      })),
    ],
    items: [
      ...menu.map((dish) => itemOf(dish, restaurant, asker)),
      ...options.map((option) => ({
        itemCode: option.code,
        name: option.name[asker.language],
        modifiers: option.choices,
        isOos: option.isOut,
      })),
    ],
    modifiers: groups.map((group) => groupOf(group, asker)),
  };
}
