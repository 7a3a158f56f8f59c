/*
 * Builds the kitchens, restaurants and menus once, when the module loads, from the texts of
 * kitchens and drinks. Each line's opening mark tells what it is, and the kitchen and course last
 * read apply to the lines after it. Restaurants must therefore stand before the dishes in their
 * block, as a dish goes only to those already read. What the text doesn't give, such as rating,
 * fee and distance, is drawn from chance under the restaurant's code.
 */
import type { Country, Words } from "../words";
import { chance, pick } from "./chance";
import { drinks, kitchens } from "./kitchens";
import { type Prices, priceAt } from "./prices";
import { iconOf, slugOf } from "./symbols";

export interface Dish {
  code: string;
  name: Words;
  about: Words;
  icon: string;
  course: Words;
  /** Codes of what can be chosen with it. */
  choices: string[];
  /** The restaurant's offers leave it out. */
  isExcluded: boolean;
  /**
   * Its salePrice already holds the restaurant's discount, so that must not be taken off again.
   */
  price: Record<Country, Prices>;
}

export interface Restaurant {
  code: string;
  name: Words;
  kitchen: Kitchen;
  icon: string;
  ground: string;
  minutes: number;
  /** 1 to 3. */
  level: number;
  rating: number;
  ratings: number;
  /** In dirhams; 0 for free. */
  fee: Record<Country, Prices>;
  /**
   * In per cent; 0 for none.
   */
  discount: number;
  isOpen: boolean;
  /** From the customer. */
  kilometres: number;
  /**
   * Empty at first, then filled as the dish lines are read.
   */
  menu: Dish[];
}

export interface Kitchen {
  code: string;
  icon: string;
  name: Words;
}

const grounds: readonly [string, ...string[]] = [
  "#F9DDD3",
  "#FBE8C8",
  "#DDEBDA",
  "#DCE6F6",
  "#EFE0F3",
  "#F6DDE4",
];

export const kitchenList: Kitchen[] = [];
export const restaurants: Restaurant[] = [];

// Splits before each "# " without removing it, so a block keeps its heading. A course's "## "
// doesn't match, because no space follows its first sign.
for (const text of kitchens.trim().split(/\n(?=# )/)) {
  let kitchen: Kitchen | undefined;
  let course: Words = { en: "", ar: "" };
  const houses: Restaurant[] = [];
  const dishes = text.trim().split("\n");
  // The drinks come last, so every restaurant gets them, and an index from dishes.length on marks
  // a line as a drink.
  const lines = [...dishes, ...drinks.trim().split("\n")];
  for (const [index, line] of lines.entries()) {
    const parts = line
      .replace(/^(#+|@) /, "")
      .split("|")
      .map((part) => part.trim());
    // What each part holds depends on the kind of line: the third is a kitchen's English name, but
    // a restaurant's minutes.
    const [first = "", second = "", third = "", fourth = "", fifth = "", choices = ""] = parts;
    if (line.startsWith("# ")) {
      kitchen = { code: first, icon: iconOf(second), name: { en: third, ar: fourth } };
      kitchenList.push(kitchen);
    } else if (line.startsWith("@ ") && kitchen) {
      // Also the key for every draw below and for findRestaurant, which returns the first match,
      // so names must give different codes.
      const code = slugOf(first);
      // A draw of 0.5 gives 47.5, rounded to 48, so 4.8 kilometres.
      const kilometres = Math.round(chance(`${code}:way`) * 85 + 5) / 10;
      // Nobody brings food from far away for nothing.
      const fee = Math.max(kilometres > 7 ? 3 : 0, Math.floor(chance(`${code}:fee`) * 4) * 3);
      houses.push({
        code,
        name: { en: first, ar: second },
        kitchen,
        icon: kitchen.icon,
        ground: pick(grounds, code),
        minutes: Number(third),
        level: Number(fourth),
        rating: Math.round((3.8 + chance(`${code}:rating`) * 1.1) * 10) / 10,
        ratings: Math.floor(chance(`${code}:ratings`) * 2900) + 60,
        fee: priceAt(fee, 0, "foodRate"),
        discount: pick([0, 0, 20, 25, 30, 40], `${code}:offer`),
        kilometres,
        isOpen: fifth !== "closed",
        menu: [],
      });
    } else if (line.startsWith("## ")) {
      course = { en: first, ar: second };
    } else if (line) {
      // For a dish, the first part holds both symbol and price, parted by a space.
      const [symbol = "", amount = ""] = first.split(" ");
      const isExcluded = index >= dishes.length;
      for (const house of houses) {
        // The number is the place in the menu, so a dish inserted in the text shifts the codes of
        // those after it. The level scales the price: 20 dirhams become 17, 20 or 23 at levels 1,
        // 2 and 3, before conversion and rounding.
        house.menu.push({
          code: `${house.code}-${house.menu.length + 1}`,
          name: { en: second, ar: third },
          about: { en: fourth, ar: fifth },
          icon: iconOf(symbol),
          course,
          choices: choices.split(" ").filter(Boolean),
          isExcluded,
          price: priceAt(
            Number(amount) * (0.7 + house.level * 0.15),
            isExcluded ? 0 : house.discount / 100,
            "foodRate",
          ),
        });
      }
    }
  }
  restaurants.push(...houses);
}

export const findRestaurant = (code: string): Restaurant | undefined =>
  restaurants.find((restaurant) => restaurant.code === code);
