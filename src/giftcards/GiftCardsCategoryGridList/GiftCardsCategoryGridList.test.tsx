/*
 * Checks that a category with a type of its own opens its own screen and isn't taken for the tile
 * that leads to all categories.
 */
import { expect, test } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { press, show } from "../../../shell/testing/showScreen";
import { GiftCardsCategoryGridList, viewAll } from "./GiftCardsCategoryGridList";

test("a category with a type of its own is still a category", async () => {
  const navigator = fakeNavigator();
  const category = { category_name: "Eid", type: "occasion" };
  await show(
    <GiftCardsCategoryGridList
      navigator={navigator}
      giftCardsCatalog={{}}
      categoryList={[category, viewAll]}
    />,
  );
  await press(/Eid/);
  // The outer list has to match in length as well, so a second push would fail here.
  expect(navigator.push.mock.calls).toMatchObject([[{ passProps: { selectedCategory: category } }]]);
});
