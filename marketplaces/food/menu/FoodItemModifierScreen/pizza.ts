/*
 * Sample data for a configurable dish, with the maps in which its choices and options are looked
 * up by code. The dish names its first choices, a choice names its options, and an option may name
 * further choices: large opens the crust, and filled opens the filling. With a depth of 2 the
 * filling is the last level that can open. The tests rely on these prices, defaults and sold-out
 * marks, so a change here changes their results.
 */
import type { FoodMenuItemData } from "../../FoodMenuData";
import { FoodRestaurantMenuUtil } from "../FoodRestaurantMenuUtil";

/** A dish with everything that can be chosen about one, for tests and the gallery. */
export const pizza = {
  itemCode: "pizza",
  name: "Margherita",
  itemDesc: "Tomato, mozzarella and fresh basil",
  image: "forno-marmara-1",
  price: 30,
  discountPrice: 24,
  discountPercentage: 20,
  maxQty: 5,
  depth: 2,
  modifiers: ["size", "extras", "drink"],
} satisfies FoodMenuItemData;

/**
 * Options are items as well, so each needs a record in the item map besides its entry in a choice.
 * Labneh and juice are defaults that are sold out, so both their choices start empty: the required
 * filling then counts as missing, the optional drink does not. The filling gives no maximum and so
 * takes one option.
 */
export const pizzaMenu = {
  item: pizza,
  menuItemsMap: FoodRestaurantMenuUtil.getMenuItemsMap([
    pizza,
    { itemCode: "small", name: "Small" },
    { itemCode: "large", name: "Large", modifiers: ["crust"] },
    { itemCode: "thin", name: "Thin" },
    { itemCode: "filled", name: "Filled", modifiers: ["filling"] },
    { itemCode: "cheddar", name: "Cheddar" },
    { itemCode: "labneh", name: "Labneh", isOos: true },
    { itemCode: "cheese", name: "Cheese" },
    { itemCode: "olives", name: "Olives" },
    { itemCode: "mushrooms", name: "Mushrooms" },
    { itemCode: "cola", name: "Cola" },
    { itemCode: "juice", name: "Orange juice", isOos: true },
  ]),
  menuModifiersMap: FoodRestaurantMenuUtil.getMenuModifiersMap([
    {
      modifierCode: "size",
      name: "Size",
      minTotalOptions: 1,
      maxTotalOptions: 1,
      options: [{ itemCode: "small" }, { itemCode: "large", price: 10 }],
    },
    {
      modifierCode: "crust",
      name: "Crust",
      minTotalOptions: 1,
      maxTotalOptions: 1,
      options: [
        { itemCode: "thin", defaultValue: 1 },
        { itemCode: "filled", price: 5 },
      ],
    },
    {
      modifierCode: "filling",
      name: "Filling",
      minTotalOptions: 1,
      options: [
        { itemCode: "cheddar", price: 5 },
        { itemCode: "labneh", price: 5, defaultValue: 1 },
      ],
    },
    {
      modifierCode: "extras",
      name: "Extras",
      modifierDesc: "Up to three",
      minTotalOptions: 0,
      maxTotalOptions: 3,
      maxSingleOption: 2,
      options: [
        { itemCode: "cheese", price: 5 },
        { itemCode: "olives", price: 2.5 },
        { itemCode: "mushrooms", price: 2.5 },
      ],
    },
    {
      modifierCode: "drink",
      name: "Drink",
      minTotalOptions: 0,
      maxTotalOptions: 1,
      options: [
        { itemCode: "juice", price: 10, defaultValue: 1 },
        { itemCode: "cola", price: 6 },
      ],
    },
  ]),
};
