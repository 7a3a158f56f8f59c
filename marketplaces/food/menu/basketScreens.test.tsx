/*
 * Runs the basket's screens against a fake server and a fake navigator. A test puts its answers
 * into server.replies under a part of the path, renders a screen, presses its buttons, and then
 * reads server.bodies, server.asked and the navigator's calls. Answers have to be in place before
 * the press that asks for them. Server and navigator are made anew for each test, so nothing
 * recorded in one counts in the next.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import type { ReactElement } from "react";
import { Alert } from "react-native";
import { Provider } from "react-redux";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakeServer, later, Refused, silence } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { configureStore } from "../../../src/app/configureStore";
import { texts } from "../../../src/app/texts";
import { I18n } from "../../../src/i18n/I18n";
import { appStore } from "../../../src/store/appStore";
import { pressMenuItem } from "../restaurant/pressMenuItem";
import { RestaurantPage } from "../restaurant/RestaurantPage";
import FoodItemModifierQtyScreen from "./FoodItemModifierQtyScreen";
import FoodItemModifierScreen, { type FoodItemModifierScreenProps } from "./FoodItemModifierScreen";
import { pizza, pizzaMenu } from "./FoodItemModifierScreen/pizza";
import FoodReorderScreen from "./FoodReorderScreen";
import FoodRestaurantSearchScreen from "./FoodRestaurantSearchScreen";

let server: ReturnType<typeof fakeServer>;
let navigator: ReturnType<typeof fakeNavigator>;

beforeEach(() => {
  // Puts Alert.alert back after the tests that spy on it; otherwise the calls of one row would
  // count in the next, which expects an exact number.
  vi.restoreAllMocks();
  providePlatform(fakePlatform());
  I18n.configure(...texts);
  navigator = fakeNavigator();
  server = fakeServer({});
});

/**
 * The provider and appStore get the same store, so components and code that reads the store
 * outside React work on one state.
 */
function show(element: ReactElement) {
  const store = configureStore();
  appStore.set(store);
  return render(<Provider store={store}>{element}</Provider>);
}

test("a dish whose page is closed before it is in the basket is not lost to the next one", async () => {
  // The maps are turned back into plain lists, the form in which the restaurant's answer carries
  // dishes and modifiers.
  const [items, modifiers] = [pizzaMenu.menuItemsMap, pizzaMenu.menuModifiersMap].map(Object.values);
  // This answer is held back until first.answer is called, which leaves time to close the dish
  // while its basket is still being made.
  const first = later();
  Object.assign(server.replies, {
    "outlet/details/guest": { data: { outletCode: "forno", menu: { items, modifiers } } },
    "session/create": first.reply,
    "session/add-item": { data: { guestCheckoutSessionCode: "G" } },
  });
  // The page is used before anything is rendered, so the store has to be set by hand here.
  appStore.set(configureStore());
  const page = new RestaurantPage(navigator, { outletCode: "forno" });
  await page.getRestaurant();
  await pressMenuItem(page, "pizza");
  // The dish gets the very props that the page handed to the navigator, so its callbacks lead back
  // to that page.
  const [opened] = navigator.showModal.mock.lastCall as [{ passProps: FoodItemModifierScreenProps }];
  const dish = show(
    <FoodItemModifierScreen {...opened.passProps} componentId="dish" navigator={navigator} />,
  );
  fireEvent.click(screen.getByRole("radio", { name: /Small/ }));
  fireEvent.click(screen.getByRole("button", { name: "Add" }));
  // From here on the dish is gone while its request to create the basket is still unanswered.
  dish.unmount();

  // Not awaited yet: the cola needs the basket code that only the answer below brings, so waiting
  // here would never end.
  const next = pressMenuItem(page, "cola", {}, 1);
  const basket = { guestCheckoutSessionCode: "G", items: [{ itemCode: "pizza", itemHash: "a", qty: 1 }] };
  first.answer({ data: basket });
  await next;
  // The first request was for the restaurant itself and is skipped. A single create follows, so
  // the cola joins the pizza's basket and doesn't start a second one.
  expect(server.asked.slice(1).map((path) => path.split("/").at(-1))).toEqual(["create", "add-item"]);
  expect(server.bodies.at(-1)).toMatchObject({ sessionCode: "G", itemCode: "cola" });
});

test("the lines of a dish can be counted down to nothing, which closes their sheet", async () => {
  // Both lines are the same dish, so only itemHash tells them apart; it is what the quantity
  // request names.
  const small = { itemCode: "pizza", itemHash: "small", qty: 1, modifiers: { size: { small: 1 } } };
  const large = { itemCode: "pizza", itemHash: "large", qty: 1, modifiers: { size: { large: 1 } } };
  const cola = { itemCode: "cola", itemHash: "cola", qty: 1 };
  const onUpdateSessionSuccess = vi.fn();
  show(
    <FoodItemModifierQtyScreen
      componentId="sheet"
      navigator={navigator}
      {...pizzaMenu}
      itemCode="pizza"
      sessionItems={[small, large]}
      sessionCode="basket"
      onAddNewItem={vi.fn()}
      onCustomizeSessionItem={vi.fn()}
      onUpdateSessionSuccess={onUpdateSessionSuccess}
    />,
  );
  // 24, and with 10 less a fifth for the size.
  expect(screen.getByText("Small").closest("div")?.parentElement?.parentElement?.textContent).toContain("24");
  expect(screen.getByText("Large").closest("div")?.parentElement?.parentElement?.textContent).toContain("32");

  // Answers with the lines in left, presses the first minus button there is, and waits until the
  // restaurant has been given that answer. Once the small pizza is gone, the first button is the
  // large one's.
  const takeOne = async (left: object[]) => {
    server.replies["set-item-quantity"] = { data: { guestCheckoutSessionCode: "basket", items: left } };
    fireEvent.click(screen.getAllByRole("button", { name: "One less" })[0] as HTMLElement);
    await waitFor(() =>
      expect(onUpdateSessionSuccess).toHaveBeenLastCalledWith(
        expect.objectContaining({ items: left }),
        navigator,
      ),
    );
    // The buttons take presses again once all of the answer is worked through.
    await act(() => new Promise((done) => setTimeout(done)));
  };
  // The cola is another dish in the same basket. It gets no line here, and in the next step it
  // doesn't keep the sheet open, though the basket isn't empty.
  await takeOne([large, cola]);
  expect(screen.queryByText("Small")).toBeNull();
  await takeOne([cola]);
  await waitFor(() => expect(navigator.dismissOverlay).toHaveBeenCalled());
  // The request carries the quantity that should remain, not the difference: one less than 1 is
  // sent as 0.
  expect(server.bodies).toEqual([
    { sessionCode: "basket", itemHash: "small", qty: 0 },
    { sessionCode: "basket", itemHash: "large", qty: 0 },
  ]);
});

test("the sheet shows a dish's new quantity also where its line has no options", async () => {
  // The answer has null for modifiers, and below it has the quantity as the text "2" where the
  // props had the number 1. The sheet has to cope with both.
  const line = { itemCode: "pizza", itemHash: "plain", modifiers: null };
  server.replies["set-item-quantity"] = { data: { items: [{ ...line, qty: "2" }] } };
  show(
    <FoodItemModifierQtyScreen
      componentId="sheet"
      navigator={navigator}
      {...pizzaMenu}
      itemCode="pizza"
      sessionItems={[{ itemCode: "pizza", itemHash: "plain", qty: 1 }]}
      sessionCode="basket"
      onAddNewItem={vi.fn()}
      onCustomizeSessionItem={vi.fn()}
      onUpdateSessionSuccess={vi.fn()}
    />,
  );
  fireEvent.click(screen.getByRole("button", { name: "One more" }));
  expect(await screen.findByText("2")).toBeTruthy();
});

// The first row needs a single refusal. In the second the 409 goes with an answer to guest/details
// whose orderNr shows that the basket has become an order.
test.each([
  ["has expired", { "set-item-quantity": new Refused("Too late", 410, { type: "E0016" }) }],
  [
    "was ordered meanwhile",
    { "set-item-quantity": new Refused("Too late", 409), "guest/details": { data: { orderNr: "F1" } } },
  ],
])("the restaurant hears that a basket %s, and the sheet with its lines closes", async (_, replies) => {
  // The spy replaces the alert, so nothing is shown and the calls can be counted.
  const alert = vi.spyOn(Alert, "alert").mockReturnValue(undefined);
  Object.assign(server.replies, replies);
  const onSessionExpire = vi.fn();
  show(
    <FoodItemModifierQtyScreen
      componentId="sheet"
      navigator={navigator}
      {...pizzaMenu}
      itemCode="pizza"
      sessionItems={[{ itemCode: "pizza", itemHash: "small", qty: 1 }]}
      sessionCode="basket"
      onAddNewItem={vi.fn()}
      onCustomizeSessionItem={vi.fn()}
      onSessionExpire={onSessionExpire}
      onUpdateSessionSuccess={vi.fn()}
    />,
  );
  fireEvent.click(screen.getByRole("button", { name: "One more" }));
  await waitFor(() => expect(navigator.dismissOverlay).toHaveBeenCalled());
  // Checked after the sheet has closed. One refusal may reach the restaurant once and show one
  // alert, with the server's own words.
  expect(onSessionExpire).toHaveBeenCalledOnce();
  expect(alert).toHaveBeenCalledExactlyOnceWith(expect.anything(), "Too late");
});

// The basket holds one cola beforehand and the order adds one. A quantity of 2 therefore proves
// that the lost request got through, while 1 is just the cola from before.
test.each([
  ["have arrived", 2, 1],
  ["have not, though one was there before", 1, 0],
])("after a lost answer a past order is done with only if its dishes %s", async (_, qty, closings) => {
  const alert = vi.spyOn(Alert, "alert").mockReturnValue(undefined);
  const cola = { itemCode: "cola", itemHash: "cola", qty: 1 };
  // The request to add the dishes gets no answer, so the screen has to look at the basket through
  // guest/details to learn what became of it.
  server.replies["add-items"] = silence;
  server.replies["guest/details"] = {
    data: { guestCheckoutSessionCode: "basket", items: [{ ...cola, qty }] },
  };
  show(
    <FoodReorderScreen
      componentId="reorder"
      navigator={navigator}
      order={{ items: [{ itemCode: "cola", qty: 1, price: 6 }] }}
      menuItemsMap={pizzaMenu.menuItemsMap}
      restaurant={{ name: "Forno" }}
      sessionCode="basket"
      sessionItems={[cola]}
    />,
  );
  const button = screen.getByRole("button", { name: "Add to basket" });
  fireEvent.click(button);
  await waitFor(() => expect(server.asked.at(-1)).toContain("guest/details"));
  // The button stops being busy when the work is over. Without this wait an expected count of 0
  // would pass before the screen had decided anything.
  await waitFor(() => expect(button.getAttribute("aria-busy")).toBeNull());
  expect(navigator.dismissModal).toHaveBeenCalledTimes(closings);
  // Either the screen closes or the customer is told, never both: 1 closing means 0 alerts, and 0
  // closings mean 1.
  expect(alert).toHaveBeenCalledTimes(1 - closings);
});

test("a past order goes into the basket without what is sold out or left out", async () => {
  // What is in more comes last and so replaces the quantity of 1 and the price of 10.
  const line = (itemCode: string, more: object = {}) => ({ itemCode, qty: 1, price: 10, ...more });
  const soldOut = line("juice", { isOos: true });
  const pizzas = line("pizza", { qty: 3, price: 12 });
  server.replies["session/create"] = { data: { guestCheckoutSessionCode: "basket" } };
  const onUpdateSessionSuccess = vi.fn();
  show(
    <FoodReorderScreen
      componentId="reorder"
      navigator={navigator}
      order={{ items: [pizzas, line("cola"), soldOut], hasMissingItems: true }}
      menuItemsMap={pizzaMenu.menuItemsMap}
      restaurant={{ name: "Forno", menu: { menuCode: "evening", version: 7 } }}
      outletCode="forno"
      onUpdateSessionSuccess={onUpdateSessionSuccess}
    />,
  );
  const boxes = screen.getAllByRole("checkbox");
  // The sold out juice starts unticked, the other two ticked.
  expect(boxes.map((box) => box.getAttribute("aria-checked"))).toEqual(["true", "true", "false"]);
  const button = screen.getByRole("button", { name: "Add to basket" });
  // Three pizzas at 12 and one cola at 10 make 46 for 4 dishes.
  expect(button.textContent).toMatch(/46.*4$/);
  // Pressing the sold out juice must change nothing; were it ticked, its 10 would bring the sum
  // below back to 46. Without the cola, 36 for 3 dishes is left.
  fireEvent.click(boxes[2] as HTMLElement);
  fireEvent.click(boxes[1] as HTMLElement);
  expect(button.textContent).toMatch(/36.*3$/);

  fireEvent.click(button);
  await waitFor(() => expect(navigator.dismissModal).toHaveBeenCalledOnce());
  // No sessionCode was given, so the dishes go out in the one request that creates the basket,
  // with the version of the menu they were chosen from.
  expect(server.bodies).toEqual([
    expect.objectContaining({ outletCode: "forno", menuVersion: 7, items: [pizzas] }),
  ]);
  expect(onUpdateSessionSuccess).toHaveBeenCalledOnce();
});

test("a dish that was found shows how many the customer has ordered since, until the basket is gone", async () => {
  const onPressMenuItem = vi.fn(async () => undefined);
  show(
    <FoodRestaurantSearchScreen
      componentId="search"
      navigator={navigator}
      data={{
        restaurant: {
          menu: {
            categories: [
              { categoryCode: "a", items: ["pizza"] },
              { categoryCode: "b", items: ["pizza"] },
            ],
          },
        },
        menuItemsMap: pizzaMenu.menuItemsMap,
      }}
      onPressMenuItem={onPressMenuItem}
    />,
  );
  const type = (value: string) => fireEvent.change(screen.getByRole("textbox"), { target: { value } });
  type("sushi");
  expect(await screen.findByText("Not on the menu")).toBeTruthy();
  type("margarita");
  // The pizza stands in two categories and is found once in each.
  expect(screen.getAllByText(pizza.name)).toHaveLength(2);

  fireEvent.click(screen.getAllByRole("button", { name: /^Add/ })[0] as HTMLElement);
  // The mock is declared without parameters, so the types of what it was called with have to be
  // stated here.
  const [itemCode, onUpdate, onExpire, change] = onPressMenuItem.mock.calls[0] as unknown as [
    string,
    (session: object) => void,
    () => void,
    undefined,
  ];
  expect([itemCode, change]).toEqual(["pizza", undefined]);
  // The test plays the restaurant's part and calls the callbacks that the search passed along with
  // the press.
  onUpdate({ items: [{ itemCode: "pizza", itemHash: "a", qty: 2 }] });
  // The quantity belongs to the dish and not to the pressed row, so both rows show 2.
  await waitFor(() => expect(screen.getAllByText("2")).toHaveLength(2));
  onExpire();
  await waitFor(() => expect(screen.queryByText("2")).toBeNull());
});
