/*
 * Tests the dish screen through what a customer sees and presses, against a fake server that
 * records what it is asked. Each test starts with a new platform, store and server and with spies
 * that have forgotten their calls. A test usually renders with show, acts with press and choose,
 * and then compares requests, callbacks and navigator. Answers arrive later, so it first waits for
 * the modal to be dismissed or for the button to stop being busy.
 */
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import { Alert } from "react-native";
import { Provider } from "react-redux";
import { beforeEach, expect, onTestFinished, test, vi } from "vitest";
import { providePlatform } from "../../../../platform";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { fakeServer, Refused, silence } from "../../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../../shell/testing/fakes";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { configureStore } from "../../../../src/app/configureStore";
import { texts } from "../../../../src/app/texts";
import { I18n } from "../../../../src/i18n/I18n";
import { type AppStore, appStore } from "../../../../src/store/appStore";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { FoodItemModifierScreen, type FoodItemModifierScreenProps } from "./FoodItemModifierScreen";
import { ItemPicture } from "./ItemPicture";
import { pizza, pizzaMenu } from "./pizza";

const restaurant = { outletCode: "forno", menu: { menuCode: "evening", version: 7 } };
/**
 * The usual reply to both creating a basket and adding to one; single tests put another in its
 * place through server.replies.
 */
const answer = { data: { guestCheckoutSessionCode: "basket", items: [] } };
/**
 * This spy only listens and lets the real method run, while the one for alerts replaces it.
 */
const track = vi.spyOn(AnalyticsZAT, "track");
const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
let store: AppStore;
let server: ReturnType<typeof fakeServer>;

beforeEach(() => {
  providePlatform(fakePlatform());
  I18n.configure(...texts);
  store = configureStore();
  appStore.set(store);
  server = fakeServer({ "session/create": answer, "session/add-item": answer });
  // Forgets the calls of the test before; without it, checks such as toHaveBeenCalledOnce would
  // count those too.
  vi.clearAllMocks();
});

/**
 * The given props are spread last, so a test can replace the dish, the restaurant or a callback.
 */
function show(props: Partial<FoodItemModifierScreenProps> = {}) {
  const navigator = fakeNavigator();
  const callbacks = { onUpdateSessionSuccess: vi.fn(), onSessionExpire: vi.fn() };
  render(
    <Provider store={store}>
      <FoodItemModifierScreen
        {...pizzaMenu}
        {...callbacks}
        componentId="dish"
        navigator={navigator}
        restaurant={restaurant}
        {...props}
      />
    </Provider>,
  );
  return { navigator, ...callbacks };
}
const press = (name: string | RegExp) => fireEvent.click(screen.getByRole("button", { name }));
/**
 * A group shows radios or checkboxes. The query gives null where there is no such radio, and the
 * getter then fails the test if there is no checkbox either.
 */
const choose = (name: RegExp) =>
  fireEvent.click(screen.queryByRole("radio", { name }) ?? screen.getByRole("checkbox", { name }));
const addButton = () => screen.getByRole("button", { name: "Add" });
const events = () => track.mock.calls.map(([event]) => event);

test("nothing is sent while a choice is missing; then the first dish makes a basket, with its options", async () => {
  const { navigator, onUpdateSessionSuccess } = show();
  press("Add");
  expect(server.asked).toEqual([]);

  choose(/Large/);
  choose(/Cheese/);
  // Pressed twice in a row: the second press falls into the running request and must not send
  // another, so one request is expected below.
  press("Add");
  press("Add");
  await waitFor(() => expect(navigator.dismissModal).toHaveBeenCalledOnce());
  expect(server.asked).toEqual(["post /mp-food-api-mpzarn/session/create"]);
  // The keys are paths: the crust belongs to Large and stands under size/large/crust. Nobody
  // tapped the thin crust, so it has to come along with the choice of Large.
  const modifiers = { size: { large: 1 }, "size/large/crust": { thin: 1 }, extras: { cheese: 1 } };
  expect(server.bodies[0]).toMatchObject({
    menuCode: "evening",
    menuVersion: 7,
    outletCode: "forno",
    items: [{ itemCode: "pizza", qty: 1, modifiers }],
  });
  expect(onUpdateSessionSuccess).toHaveBeenCalledWith(answer.data);
  expect(events()).toContain("add_to_cart");
});

test("a line that is changed takes the place of the old one, and is no event while its quantity stays", async () => {
  const line = { itemCode: "pizza", itemHash: "line", qty: 2, modifiers: { size: { small: 1 } } };
  const { navigator } = show({ sessionItem: line, sessionItems: [line], sessionCode: "basket" });
  choose(/Olives/);
  press("Update");
  await waitFor(() => expect(navigator.dismissModal).toHaveBeenCalledOnce());
  // The hash names the line to replace, and the whole selection is sent, not just the olives that
  // were added.
  expect(server.bodies).toEqual([
    {
      sessionCode: "basket",
      itemCode: "pizza",
      itemHash: "line",
      qty: 2,
      modifiers: { size: { small: 1 }, extras: { olives: 1 } },
    },
  ]);
  // The quantity is 2 before and after, a change of 0.
  expect(events()).not.toContain("add_to_cart");
});

test("a basket that is gone is forgotten, and the next press starts another", async () => {
  server.replies["session/add-item"] = new Refused("Your basket has expired", 400, { type: "E0016" });
  const { navigator, onSessionExpire } = show({ sessionCode: "old" });
  choose(/Small/);
  press("Add");
  await waitFor(() => expect(onSessionExpire).toHaveBeenCalledOnce());
  expect(alert).toHaveBeenCalledWith(expect.anything(), "Your basket has expired");
  // The dish stays open, so the small size is still chosen for the next press.
  expect(navigator.dismissModal).not.toHaveBeenCalled();
  // A press while the button is busy would be ignored, so the test waits for that to end.
  await waitFor(() => expect(addButton().getAttribute("aria-busy")).toBeNull());
  press("Add");
  await waitFor(() => expect(navigator.dismissModal).toHaveBeenCalledOnce());
  // The prop still says "old", yet that code must not be used again.
  expect(server.asked.at(-1)).toContain("session/create");
});

test("a dish for a basket at the checkout starts no other one, also when that has expired", async () => {
  // The first call fails as an expired basket would, the second succeeds.
  const onAddToCart = vi
    .fn()
    .mockRejectedValueOnce({ response: { status: 410, data: { type: "E0016" } } })
    .mockResolvedValue({ data: answer });
  const { navigator } = show({ sessionCode: "basket", onAddToCart });
  choose(/Small/);
  press("Add");
  await waitFor(() => expect(alert).toHaveBeenCalledOnce());
  await waitFor(() => expect(addButton().getAttribute("aria-busy")).toBeNull());
  press("Add");
  await waitFor(() => expect(navigator.dismissModal).toHaveBeenCalledOnce());
  expect(onAddToCart).toHaveBeenCalledTimes(2);
  // Neither creating nor adding reaches the server, since onAddToCart stands in for both.
  expect(server.asked).toEqual([]);
});

test.each([
  [
    "the dish is there: the screen closes",
    [{ itemCode: "pizza", qty: 1, modifiers: { size: { small: 1 } } }],
    1,
    0,
  ],
  ["it is not: the customer is told and may try again", [], 0, 1],
])("after a lost answer the basket is looked at. Where %s", async (_, items, closings, alerts) => {
  // Adding gets no answer, so the screen has to learn from the basket's details whether the dish
  // arrived.
  server.replies["session/add-item"] = silence;
  server.replies["guest/details"] = { data: { guestCheckoutSessionCode: "basket", items } };
  const { navigator, onUpdateSessionSuccess } = show({ sessionCode: "basket" });
  choose(/Small/);
  press("Add");
  await waitFor(() => expect(addButton().getAttribute("aria-busy")).toBeNull());
  expect(onUpdateSessionSuccess).toHaveBeenCalledWith(expect.objectContaining({ items }));
  // The rows are opposites: a dish that is found closes the screen without an alert, one that is
  // not found gives an alert and leaves it open.
  expect(navigator.dismissModal).toHaveBeenCalledTimes(closings);
  expect(alert).toHaveBeenCalledTimes(alerts);
});

// The pizza's limit is 5. Beside 3 others 2 are left; beside 5 none are, so the quantity stays at
// its initial 1 and the button is disabled.
test.each([
  [3, 2],
  [5, 1],
])("all lines of a dish share its limit: beside %s others there can be no more than %s", (qty, most) => {
  show({ sessionItems: [{ itemCode: "pizza", itemHash: "other", qty }] });
  // Options can have selectors of their own, so the last one on the page is taken, which is the
  // footer's.
  const [more] = screen.getAllByRole("button", { name: "One more" }).slice(-1);
  // Three presses would lead from 1 to 4 if nothing held them back.
  for (let presses = 0; more && presses < 3; presses++) fireEvent.click(more);
  expect(screen.getAllByText(/^\d$/).at(-1)?.textContent).toBe(String(most));
  expect(addButton().hasAttribute("disabled")).toBe(qty === 5);
});

test("a restaurant that takes no orders says why in place of the button", () => {
  show({ restaurant: { ...restaurant, isAcceptingOrders: false, closeMsg: "Back at six" } });
  expect(screen.getByText("Back at six")).toBeTruthy();
  expect(screen.queryByRole("button", { name: "Add" })).toBeNull();
});

test("many options that all cost something are folded, and a cake takes a short message", async () => {
  // Eight options with a price: five are drawn at first, and the button offers the other 3.
  const options = Array.from({ length: 8 }, (_, index) => ({ itemCode: `extra${index}`, price: 1 }));
  const menuModifiersMap = { extras: { modifierCode: "extras", maxTotalOptions: 8, options } };
  const cake = { ...pizza, modifiers: ["extras"], isCakeNote: true };
  const { navigator } = show({ item: cake, menuModifiersMap, sessionCode: "basket" });
  expect(screen.getAllByRole("checkbox")).toHaveLength(5);
  press("Show all (3)");
  await waitFor(() => expect(screen.getAllByRole("checkbox")).toHaveLength(8));
  fireEvent.change(screen.getByRole("textbox"), { target: { value: "Happy birthday" } });
  expect(screen.getByText("11/25 characters")).toBeTruthy();
  press("Add");
  await waitFor(() => expect(navigator.dismissModal).toHaveBeenCalledOnce());
  // With a session code the dish is added to that basket, so the notes stand at the top of the
  // body and not inside items.
  expect(server.bodies).toEqual([expect.objectContaining({ notes: "Happy birthday" })]);
});

test("the photo of a dish leaves half of a phone that is turned sideways", () => {
  // Styles hold heights worked out from the window, so they are built anew after the resize.
  const turn = (innerWidth: number, innerHeight: number) => {
    Object.assign(window, { innerWidth, innerHeight });
    window.dispatchEvent(new Event("resize"));
    StyleSheet.build();
  };
  const { innerWidth, innerHeight } = window;
  // Registered before the first turn, so that the old size comes back even if the test fails.
  onTestFinished(() => turn(innerWidth, innerHeight));
  turn(812, 374);
  const { container } = render(<ItemPicture imageKey="pizza" />);
  // Half of the window's height of 374.
  expect(getComputedStyle(container.firstElementChild as Element).height).toBe("187px");
});
