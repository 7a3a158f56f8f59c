/*
 * Shows the menu in the gallery with 400 invented dishes in eight courses, so that its scrolling
 * and tabs can be tried at length. The data is built once when the module loads. A small component
 * plays the part of the basket: a press on a row changes its lines, which go back into the menu as
 * session items.
 */
import { useState } from "react";
import { View } from "react-native";
import type { Story } from "../../../../src/kit/gallery";
import { galleryNavigator } from "../../../../src/kit/galleryNavigator";
import { Text } from "../../../../src/kit/Text";
import type { FoodSessionItem } from "../../FoodCheckoutSessionData";
import type { FoodMenuData } from "../../FoodMenuData";
import type { OnPressMenuItem } from "../FoodMenuItemWithAdd";
import { FoodRestaurantMenuUtil } from "../FoodRestaurantMenuUtil";
import { FoodRestaurantMenu } from "./FoodRestaurantMenu";

const courses = ["Deal of the day", "Starters", "Salads", "Grill", "Sandwiches", "Rice", "Sweets", "Drinks"];
/**
 * Codes count from 1, so the second course begins with "Starters-1" and ends with "Starters-50".
 */
const dishesIn = (course: string) => Array.from({ length: 50 }, (_, index) => `${course}-${index + 1}`);

/**
 * The first course is the deal and lists two of its 50 dishes; the other 48 are in the items but
 * in no course.
 */
const menu: FoodMenuData = {
  categories: courses.map((name, index) => ({
    categoryCode: name,
    name,
    categoryType: index === 0 ? "dotd" : undefined,
    items: dishesIn(name).slice(0, index === 0 ? 2 : undefined),
  })),
  items: courses.flatMap(dishesIn).map((itemCode, index) => ({
    itemCode,
    name: itemCode.replace("-", " "),
    itemDesc: index % 2 ? "Fresh from the kitchen, every day" : undefined,
    image: index % 3 ? undefined : "smoke-salt-burgers-1",
    price: 12 + (index % 40),
  })),
};
const menuItemsMap = FoodRestaurantMenuUtil.getMenuItemsMap(menu.items);

function Menu() {
  const [lines, setLines] = useState<readonly FoodSessionItem[]>([]);
  // Kept in state so that the rows get the same function on each render. It can stay the same
  // because it reads the lines from the updater and not from a closure.
  const [change] = useState(
    (): OnPressMenuItem => async (itemCode, _onUpdate, _onExpire, step) => {
      setLines((known) => {
        // A dish that is not in the basket counts as 0, and so does a missing step. With one in
        // the basket, a step of -1 gives 0 and the line is dropped below.
        const qty = (known.find((line) => line.itemCode === itemCode)?.qty ?? 0) + (step ?? 0);
        const others = known.filter((line) => line.itemCode !== itemCode);
        return qty > 0 ? [...others, { itemCode, itemHash: itemCode, qty }] : others;
      });
    },
  );
  return (
    <View style={{ height: 620 }}>
      <FoodRestaurantMenu
        navigator={galleryNavigator()}
        restaurant={{ menu }}
        menuItemsMap={menuItemsMap}
        buyXGetYDiscountsMap={{}}
        sessionItems={lines}
        onPressItem={change}
        header={<Text style={{ padding: 16, fontSize: 22, fontWeight: "bold" }}>Smoke & Salt</Text>}
        topOffset={0}
      />
    </View>
  );
}

export default {
  title: "FoodRestaurantMenu",
  isWide: true,
  states: [{ name: "Hundreds of dishes", render: () => <Menu /> }],
} satisfies Story;
