/*
 * Renders the whole confirmation screen with a real store and checks its texts, its buttons and
 * the back button. Navigation is faked: returning to the root, opening a web page and following a
 * deep link all add to one list, steps, so the tests can check their order as well as their
 * targets.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { BackHandler } from "react-native";
import { Provider } from "react-redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { CustomerActions } from "../../account/CustomerActions";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { configureStore } from "../../app/configureStore";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import { EventEmitter } from "../../links/EventEmitter";
import { Marketplace } from "../../marketplace/Marketplace";
import { OrderConfirmationScreen } from "./OrderConfirmationScreen";

let navigator: ReturnType<typeof fakeNavigator>;
let steps: string[];

beforeEach(() => {
  providePlatform(fakePlatform());
  I18n.configure(...texts);
  navigator = fakeNavigator();
  steps = [];
  // Adds "root", while the modal adds its page's address and the deep link its target. Going home
  // thus reads as "root" followed by "/".
  navigator.popToRoot.mockImplementation(async () => void steps.push("root"));
  navigator.showModal.mockImplementation(async (request) => {
    steps.push((request as { passProps: { uri: string } }).passProps.uri);
  });
  vi.spyOn(EventEmitter, "handleDeepLink").mockImplementation(({ link }) => void steps.push(link));
});
// Undoes the spies on shared objects such as Marketplace and I18n, which would otherwise carry
// over into the next test.
afterEach(() => vi.restoreAllMocks());

function show(order: object = {}, customer: Parameters<typeof CustomerActions.signInSuccess>[0] = { id: 1 }) {
  const store = configureStore();
  // The customer is signed in before the render, so the first drawing already knows the name and
  // the e-mail address.
  store.dispatch(CustomerActions.signInSuccess(customer));
  const items = [
    { offerCode: "o1", title: "Kettle", quantity: 2, isReturnable: true },
    { offerCode: "o2", title: "Cup", quantity: "3", isReturnable: true },
  ];
  // The order is spread last, so a test can replace any of these defaults, items included.
  const props = { componentId: "screen", navigator, orderNumber: "N7", items, ...order };
  const { container } = render(
    <Provider store={store}>
      <OrderConfirmationScreen {...props} />
    </Provider>,
  );
  return container.textContent ?? "";
}
/**
 * The async act also waits for the promises that a press starts, such as the pop to the root
 * before a modal.
 */
const press = (name: string) => act(async () => fireEvent.click(screen.getByRole("button", { name })));

test("counts pieces, not lines, and leads to how the order is found again", async () => {
  const track = vi.spyOn(AnalyticsZAT, "track").mockReturnValue(undefined);
  // One quantity is a number and the other text, and they must be added as numbers: 2 + "3" counts
  // as 5 pieces, not 23 and not 2 lines.
  expect(show()).toMatch(/N7.*Your items \(5 items\)/);
  await press("Track or change this order");
  expect(track).toHaveBeenCalledWith("oc_track_button", { order_nr: "N7" });
  const [overlay] = navigator.showOverlay.mock.lastCall ?? [];
  // Calls the function handed to the overlay, as its own button would, to show that it leads home
  // too.
  await act(async () =>
    (overlay as { passProps: { continueShopping(): void } }).passProps.continueShopping(),
  );
  expect(steps).toEqual(["root", "/"]);
});

test("thanks customers by name, and those without one or without an e-mail address in whole sentences", () => {
  const named = show({}, { id: 1, firstName: "Layla", email: "layla@mail.example" });
  // The container's text joins neighbouring elements without a space, hence "LaylaYour". The \S*
  // allows for characters that stand directly before the address.
  expect(named).toMatch(/Thank you, LaylaYour.*receipt to \S*layla@mail\.example/);
  const nameless = show({ isTradeIn: true }, { id: 2, firstName: "", email: "" });
  expect(nameless).toContain("Your trade-in is on its wayYour order is placedWe tell you when");
});

test("the back button leads home, never to the checkout", async () => {
  const listen = vi.spyOn(BackHandler, "addEventListener");
  show();
  // Takes the handler out of the first registration; the first argument, the name of the event, is
  // skipped.
  const [[, goBack] = []] = listen.mock.calls;
  // The handler must answer at once, with true for handled, although the way home is asynchronous.
  // The empty act that follows lets those steps finish.
  const isHandled = goBack?.({} as never);
  await act(async () => undefined);
  expect([isHandled, steps]).toEqual([true, ["root", "/"]]);
  act(() => navigator.disappear());
  // Once the screen has disappeared the handler answers false, which leaves the back button to
  // others.
  expect(goBack?.({} as never)).toBe(false);
});

test("a trade-in leads to its terms, which are the same in every country", async () => {
  // The Saudi locale shows both halves of the rule: the page's language follows it, the country in
  // the address stays uae.
  vi.spyOn(I18n, "selectedLocale").mockReturnValue("ar-SA");
  show({ isTradeIn: true, tradeInDeviceDetails: "Phone, 128 GB" });
  expect(screen.getAllByRole("button")).toHaveLength(1);
  await press("ما الخطوة التالية؟");
  expect(steps).toEqual(["root", expect.stringMatching(/\/uae-ar\/t&c-tradein\?source=app$/)]);
});

test("in the first daily shop the order's own block leads on", () => {
  vi.spyOn(Marketplace, "isDaily").mockReturnValue(true);
  const text = show();
  expect(text).toContain("N7");
  // The order number is still there, but the item count, the thanks and the tracking button are
  // not.
  expect(text).not.toMatch(/Your items|Thank you|Track or change/);
});

test("what the server leaves empty is not there", () => {
  const none = { invoice: null, banner: null, cms: null, charity: null, giftMessages: null, emi: null };
  // The empty values take several forms: null, a list that holds null, and an object without
  // members. Rendering must get through them all and still say that the order is placed.
  const text = show({ ...none, items: [null], shippingAddress: {}, shippingFlags: null, cardMask: null });
  expect(text).toContain("Your order is placed");
});
