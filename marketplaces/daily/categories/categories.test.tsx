/*
 * Checks when the categories tab loads its page, and what a tile in the overlay opens. Both tests
 * render the real screens against a fake server and a fake navigator, then look at the requests
 * made or the screens pushed.
 */
import { act, fireEvent, screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { settle, showScreen } from "../../../shell/testing/showScreen";
import { DailyCategoriesScreen } from "./DailyCategoriesScreen/DailyCategoriesScreen";
import { GroceryCategoriesOverlayScreen } from "./GroceryCategoriesOverlayScreen/GroceryCategoriesOverlayScreen";

test("the tab asks for its page when it is first opened, and only then", async () => {
  const navigator = fakeNavigator();
  // Hidden before it is rendered, as a tab is that nobody has opened yet.
  navigator.disappear();
  const { server } = await showScreen(DailyCategoriesScreen, {}, { marketplace: "daily", navigator });
  expect(server.asked).toEqual([]);
  // Appears twice, so that a second request would show in the count.
  for (const _ of [1, 2]) {
    await act(async () => navigator.appear());
    await settle();
  }
  expect(server.asked.filter((path) => path.endsWith("/page/categories_app_mobile_ae"))).toHaveLength(1);
});

test("a shelf opens on the listing beneath the sheet, beside aisles that have none", async () => {
  const parentNavigator = fakeNavigator();
  const fruit = { code: "fruit", name: "Fruit", url: "/fruit" };
  // The empty entry and the nameless aisle must not keep the others from being drawn.
  const aisles = [
    null,
    { code: "fresh", name: "Fresh", children: [fruit] },
    { code: "pets", name: "Pets" },
    { code: "x", name: null },
  ];
  const answers = { categories: { categories: aisles } };
  await showScreen(GroceryCategoriesOverlayScreen, { parentNavigator }, { marketplace: "daily", answers });
  expect(screen.getByRole("button", { name: "Pets" })).toBeTruthy();
  const tile = screen.getByRole("button", { name: "Fruit" });
  // The second press comes at once, and must not push the listing twice.
  fireEvent.click(tile);
  fireEvent.click(tile);
  expect(parentNavigator.push).toHaveBeenCalledExactlyOnceWith({
    screen: "zarn.DynamicLoaderScreen",
    passProps: { unstructured: "/fruit" },
  });
});
