/*
 * Draws one menu row in several states for the gallery. A single builder supplies the props that
 * the states share, and each state hands it a dish along with whatever differs, so a state shows
 * only what makes it special.
 */
import type { Story } from "../../../../src/kit/gallery";
import type { FoodMenuItemData } from "../../FoodMenuData";
import { FoodHeightsUtil } from "../FoodHeightsUtil";
import { FoodMenuItemWithAdd, type FoodMenuItemWithAddProps } from "./FoodMenuItemWithAdd";

/**
 * Has everything a row can draw: a picture, a long description, options, and a discount of a
 * fifth, from 42 to 33.6.
 */
const burger: FoodMenuItemData = {
  itemCode: "burger",
  name: "Smoked brisket burger",
  itemDesc: "Twelve hours in oak smoke, with pickled onions, cheddar and our own sauce in a potato bun",
  image: "smoke-salt-burgers-1",
  price: 42,
  discountPrice: 33.6,
  modifiers: ["extras"],
};
const plain: FoodMenuItemData = { itemCode: "water", name: "Still water", price: 5 };

/**
 * The spread comes last, so a state can replace any default, even the height. The default height
 * is worked out from the same isSearch flag that reaches the row, which keeps height and layout in
 * step.
 */
const row = (item: FoodMenuItemData, props: Partial<FoodMenuItemWithAddProps> = {}) => (
  <FoodMenuItemWithAdd
    item={item}
    itemCode={item.itemCode}
    sessionItems={[]}
    height={FoodHeightsUtil.getCategoryItemHeight(item, props.isSearch)}
    isLast
    onPress={async () => undefined}
    {...props}
  />
);

export default {
  title: "FoodMenuItemWithAdd",
  isWide: true,
  states: [
    { name: "With a picture", render: () => row(burger, { bxgyDiscount: { x: 2, y: 1 } }) },
    {
      name: "In the basket",
      // The line carries the burger's own code, because the row counts its quantity by item code.
      render: () => row(burger, { sessionItems: [{ itemCode: "burger", itemHash: "1", qty: 2 }] }),
    },
    { name: "Sold out", render: () => row({ ...burger, isOos: true }) },
    { name: "Among search results", render: () => row(burger, { isSearch: true }) },
    { name: "With a name alone", render: () => row(plain) },
    {
      name: "Described, without offers",
      // The exclusion flag makes the row show the given label in place of an offer.
      render: () =>
        row(
          { ...plain, itemDesc: "From the mountains of Fujairah, in a glass bottle", isOffersExcluded: true },
          { itemExclusionLabel: "No offers", sessionItems: [{ itemCode: "water", itemHash: "1", qty: 1 }] },
        ),
    },
  ],
} satisfies Story;
