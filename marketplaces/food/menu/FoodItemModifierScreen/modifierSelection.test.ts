/*
 * Checks how a selection of options grows, shrinks and is priced, using the pizza menu as the
 * dish. The selections are plain maps from path to counts, and each change goes through
 * selectOption, which settles the result again, so the expected maps show what was opened, filled
 * with defaults or dropped.
 */
import { expect, test } from "vitest";
import type { FoodModifierMap } from "../../FoodCheckoutSessionData";
import { getUnitPrice } from "../itemPrice";
import { findMissingModifier, getShownModifiers, selectOption, startSelection } from "./modifierSelection";
import { pizzaMenu } from "./pizza";

const shownPaths = (selection: FoodModifierMap, menu = pizzaMenu) =>
  getShownModifiers(menu, selection).map(({ path }) => path);

/**
 * Finds the choice among those the current selection shows, as selectOption needs it with its
 * path. A path that is not open fails here by name.
 */
function select(selection: FoodModifierMap, path: string, option: string, count = 1) {
  const shown = getShownModifiers(pizzaMenu, selection).find((one) => one.path === path);
  if (!shown) throw new Error(`${path} is not shown`);
  return selectOption(pizzaMenu, selection, shown, option, count);
}

// The crust is new once large is chosen, so it begins with thin. The filling is new too but stays
// empty, because its default, labneh, is sold out. Small, or large with a count of 0, closes both.
test("an option opens its choices right below it, with their defaults, and takes them along when it goes", () => {
  const large = select(startSelection(pizzaMenu), "size", "large");
  expect(shownPaths(large)).toEqual(["size", "size/large/crust", "extras", "drink"]);
  expect(large).toEqual({ size: { large: 1 }, "size/large/crust": { thin: 1 } });

  const filled = select(large, "size/large/crust", "filled");
  const cheddar = select(filled, "size/large/crust/filled/filling", "cheddar");
  expect(cheddar["size/large/crust/filled/filling"]).toEqual({ cheddar: 1 });

  expect(select(cheddar, "size", "small")).toEqual({ size: { small: 1 } });
  expect(select(cheddar, "size", "large", 0)).toEqual({});
});

// The size stands at level 0, and 0 < 0 is false, so its options open nothing.
test("choices open no deeper than the dish says", () => {
  const flat = { ...pizzaMenu, item: { ...pizzaMenu.item, depth: 0 } };
  expect(shownPaths({ size: { large: 1 } }, flat)).toEqual(["size", "extras", "drink"]);
});

// Counts must come out as numbers, because totalOf adds them with a plus, which would join texts.
// An empty price adds nothing to the 24.
test("a default and an ordered option count as one, also where they come as texts", () => {
  const crust = pizzaMenu.menuModifiersMap.crust;
  const options = [{ itemCode: "thin", defaultValue: "1" as never, price: "" as never }];
  const menuModifiersMap = { ...pizzaMenu.menuModifiersMap, crust: crust && { ...crust, options } };
  const menu = { ...pizzaMenu, menuModifiersMap, item: { ...pizzaMenu.item, modifiers: ["crust"] } };
  expect(startSelection(menu)).toEqual({ crust: { thin: 1 } });
  expect(startSelection(menu, { crust: { thin: "1" as never } })).toEqual({ crust: { thin: 1 } });
  expect(getUnitPrice(menu.item, startSelection(menu), menuModifiersMap)).toBe(24);
});

test("several options stand side by side, and the one that was taken off is gone", () => {
  const both = select(select({}, "extras", "olives"), "extras", "cheese", 2);
  expect(both).toEqual({ extras: { cheese: 2, olives: 1 } });
  expect(select(both, "extras", "cheese", 0)).toEqual({ extras: { olives: 1 } });
});

// The crust is shown by the ordered options, so it is already known and does not get thin back.
test("a line of the basket keeps its options: no defaults are added, and what the menu has lost is dropped", () => {
  const ordered = { size: { large: 1 }, "size/large/crust": {}, extras: { truffles: 1, olives: 1 } };
  expect(startSelection(pizzaMenu, ordered)).toEqual({ size: { large: 1 }, extras: { olives: 1 } });
});

// With small chosen nothing is missing: findIndex gives -1, and no choice stands at that index.
test("the first choice that is missing may be one that an option has opened", () => {
  const missing = (selection: FoodModifierMap) => {
    const shown = getShownModifiers(pizzaMenu, selection);
    return shown[findMissingModifier(shown, selection)]?.path;
  };
  expect(missing({})).toBe("size");
  const filled = { size: { large: 1 }, "size/large/crust": { filled: 1 } };
  expect(missing(filled)).toBe("size/large/crust/filled/filling");
  expect(missing({ size: { small: 1 } })).toBeUndefined();
});

// The dish costs 24, and options are 20 percent cheaper like it: two of cheese add 2 × 4, making
// 32; large adds 8 and filled 4, making 36.
test.each([
  ["the reduced price alone", {}, 24],
  ["options, as often as they are chosen and as much cheaper as the dish", { extras: { cheese: 2 } }, 32],
  ["options of options", { size: { large: 1 }, "size/large/crust": { filled: 1 } }, 36],
])("the price counts %s", (_, selection, price) => {
  expect(getUnitPrice(pizzaMenu.item, selection, pizzaMenu.menuModifiersMap)).toBe(price);
  const inTexts = { ...pizzaMenu.item, price: "24.00" as never, discountPrice: undefined };
  expect(getUnitPrice(inTexts, selection, pizzaMenu.menuModifiersMap)).toBe(price);
});
