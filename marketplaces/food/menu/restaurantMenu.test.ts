/*
 * Checks the heights worked out for dishes and headers, and the menu helpers that turn modifiers
 * and offers into what is shown. Each expected height is a fixed number, so a change to the
 * layout's sizes has to be made here too.
 */
import { expect, test } from "vitest";
import { FoodHeightsUtil } from "./FoodHeightsUtil";
import { FoodRestaurantMenuUtil } from "./FoodRestaurantMenuUtil";

// Choices add 20 to a dish with a picture, from 200 to 220, unless it is sold out. An offer adds
// 25 to the 100 of a bare name, but only with both x and y.
test.each([
  ["with a picture", { image: "a" }, 200],
  ["with a picture and choices", { image: "a", modifiers: ["size"] }, 220],
  ["with a picture and choices, sold out", { image: "a", modifiers: ["size"], isOos: true }, 200],
  ["a cake with a picture", { image: "a", isCakeNote: true }, 220],
  ["with a name alone", {}, 100],
  ["described and without offers", { itemDesc: "Crisp", isOffersExcluded: true }, 185],
  ["with an offer", { bxgyDiscount: { x: 1, y: 1 } }, 125],
  ["with half an offer", { bxgyDiscount: { x: 1 } }, 100],
])("the height of a dish %s", (_, item, height) => {
  expect(FoodHeightsUtil.getCategoryItemHeight({ itemCode: "a", ...item })).toBe(height);
  // With true as second argument the height is 180 whatever the dish contains.
  expect(FoodHeightsUtil.getCategoryItemHeight({ itemCode: "a", ...item }, true)).toBe(180);
});

test("a restaurant's header is as high as what it has to say", () => {
  const tomorrow = new Date(Date.now() + 86_400_000).toISOString();
  // Taken off its object, so it has to work without this.
  const height = FoodHeightsUtil.getRestaurantHeaderHeight;
  expect(height({})).toBeCloseTo(116.96);
  expect(height({ images: ["a"], cuisines: ["Italian"], deliveryFee: 0 })).toBeCloseTo(365.46);
  const deal = { discountType: "item_level", isFlashDeal: true };
  // A flash deal that is still running adds 48.70 to the 144.29 of one that has ended.
  expect(height({ discounts: [deal], misc: { flashDeals: { endAt: tomorrow } } })).toBeCloseTo(192.99);
  expect(height({ discounts: [deal], misc: { flashDeals: { endAt: "2020-01-01" } } })).toBeCloseTo(144.29);
});

test("the options of a line read as one text", () => {
  // Cheese and Cola both get the code C. The later one wins in the map, so C reads as Cola below.
  const items = FoodRestaurantMenuUtil.getMenuItemsMap(
    ["Cheese", "Olives", "Cola"].map((name) => ({ itemCode: name[0] ?? "", name })),
  );
  const read = (modifiers?: Record<string, Record<string, number>>) =>
    FoodRestaurantMenuUtil.getSelectedModifierOptions(modifiers, items);
  // A quantity of 1 gets no number, and an option that isn't in the map is left out.
  expect(read({ M1: { C: 2, O: 1 }, M2: { gone: 1 } })).toBe("2x Cola, Olives");
  expect(read()).toBe("");
});

test("an offer on several dishes holds only for the menus that it names", () => {
  const offer = (xSet: Record<string, string[]>) => ({ discountType: "bxgy", configs: { x: 2, y: 1, xSet } });
  const cashback = { discountType: "cashback" };
  const discounts = [cashback, offer({ lunch: ["a"], dinner: ["b"] }), offer({ dinner: ["c"] })];
  // The offer for dinner alone goes, the other keeps just its lunch dishes, and the cashback
  // passes through untouched.
  expect(FoodRestaurantMenuUtil.getCurrentMenuDiscounts(discounts, "lunch")).toEqual([
    cashback,
    offer({ lunch: ["a"] }),
  ]);
});
