/*
 * Checks the menu in a simulated page: how few rows are drawn, when they are drawn again, where
 * the list scrolls to and which tab is selected. A stub in place of the add control records each
 * drawing, and a replaced scroll method records each target. Both recorders are cleared before
 * each test, which also gets a platform and a store of its own.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { createRef } from "react";
import { Provider } from "react-redux";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../../platform";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../../shell/testing/fakes";
import { configureStore } from "../../../../src/app/configureStore";
import { texts } from "../../../../src/app/texts";
import { I18n } from "../../../../src/i18n/I18n";
import type { AppStore } from "../../../../src/store/appStore";
import type { FoodSessionItem } from "../../FoodCheckoutSessionData";
import { FoodRestaurantMenuUtil } from "../FoodRestaurantMenuUtil";
import {
  FoodRestaurantMenu,
  type FoodRestaurantMenuHandle,
  type FoodRestaurantMenuProps,
} from "./FoodRestaurantMenu";

/**
 * The mock below is moved above the imports when the test runs, so the recorder it uses has to be
 * hoisted as well.
 */
const drawn = vi.hoisted(() => vi.fn());
vi.mock("../FoodMenuItemWithAdd/AddControl", () => ({
  AddControl: ({ item, quantity }: { item: { itemCode: string }; quantity: number }) => {
    drawn(item.itemCode, quantity);
    return null;
  },
}));
const scrolls = vi.fn();
// Takes over from the page's own scrolling for the whole file, and keeps the target whether it
// comes in an options object or as a plain number.
Element.prototype.scroll = function scroll(this: Element, options?: ScrollToOptions | number) {
  scrolls(typeof options === "object" ? options.top : options);
};

const codes = Array.from({ length: 300 }, (_, index) => `dish${index}`);
/**
 * "dish7" stands in two courses and "gone" has no dish behind it, so Sweets has one row and not
 * two.
 */
const menu = {
  categories: [
    { categoryCode: "deal", name: "Deal", categoryType: "dotd", items: ["dish0"] },
    { categoryCode: "mains", name: "Mains", items: codes },
    { categoryCode: "sweets", name: "Sweets", items: ["dish7", "gone"] },
  ],
  items: codes.map((itemCode) => ({ itemCode, name: itemCode })),
};
/**
 * Made once, so the restaurant, the maps and the press handler stay the same objects when a test
 * renders again. Fresh ones would rebuild the sections and hand changed props to the rows.
 */
const props = {
  navigator: fakeNavigator(),
  restaurant: { menu },
  menuItemsMap: FoodRestaurantMenuUtil.getMenuItemsMap(menu.items),
  buyXGetYDiscountsMap: {},
  onPressItem: async () => undefined,
  header: null,
  topOffset: 0,
};

let store: AppStore;
beforeEach(() => {
  providePlatform(fakePlatform());
  store = configureStore();
  I18n.configure(...texts);
  vi.clearAllMocks();
});

interface MenuProps extends Partial<FoodRestaurantMenuProps> {
  lines: FoodSessionItem[];
}
const Menu = ({ lines, ...others }: MenuProps) => (
  <Provider store={store}>
    <FoodRestaurantMenu {...props} {...others} sessionItems={lines} />
  </Provider>
);

test("only what is near the screen is drawn, and a change of the basket draws one row again", () => {
  const soup = { itemCode: "dish2", itemHash: "a", qty: 1 };
  const { rerender } = render(<Menu lines={[soup]} />);
  expect(drawn.mock.calls.length).toBeLessThan(40);
  drawn.mockClear();
  // The soup is a new object with the same content, so its row must stay as it is; the new line of
  // "dish3" is the one change that may draw.
  rerender(<Menu lines={[{ ...soup }, { itemCode: "dish3", itemHash: "b", qty: 2 }]} />);
  expect(drawn.mock.calls).toEqual([["dish3", 2]]);
});

test("a closed restaurant only shows its dishes", () => {
  render(<Menu lines={[]} restaurant={{ menu, isAcceptingOrders: false }} />);
  expect(screen.getAllByText("dish2")).toBeTruthy();
  expect(drawn).not.toHaveBeenCalled();
});

test("a course and a dish are reached though they were never drawn", () => {
  const menuRef = createRef<FoodRestaurantMenuHandle>();
  render(<Menu lines={[]} ref={menuRef} />);
  // All 300 dishes of Mains, each 100 high, lie before Sweets: 281.66 + 30000 = 30281.66, and the
  // list is expected to stop 62 short of it, at 30219.66.
  const beforeSweets = 91 + 100 + 16 + 74.66 + 300 * 100;
  fireEvent.click(screen.getByRole("button", { name: "Sweets" }));
  expect(scrolls).toHaveBeenCalledWith(expect.closeTo(beforeSweets - 62));
  // Mains comes before Sweets and lists "dish7" too, so its row there is the target, with seven
  // rows of 100 above it.
  act(() => menuRef.current?.scrollToItemCode("dish7"));
  expect(scrolls).toHaveBeenCalledWith(expect.closeTo(91 + 100 + 16 + 74.66 + 700 - 62));
});

test("another menu starts with its first course", () => {
  const { rerender } = render(<Menu lines={[]} />);
  fireEvent.click(screen.getByRole("button", { name: "Sweets" }));
  const selected = () => screen.getByRole("button", { current: true }).textContent;
  expect(selected()).toBe("Sweets");
  // The new menu brings no dishes of its own; "dish1" is still found through the unchanged items
  // map.
  const breakfast = { categories: [{ categoryCode: "eggs", name: "Eggs", items: ["dish1"] }] };
  rerender(<Menu lines={[]} restaurant={{ menu: breakfast }} />);
  expect(selected()).toBe("Eggs");
});
