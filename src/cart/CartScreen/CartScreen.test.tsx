/*
 * Tests the cart screen together with startCheckout and the tracking of the most valuable lines.
 * The store runs the real reducer without middleware, so no request is ever answered by itself:
 * tests feed answers in through has or call an action's onSuccess, and read from sent what was
 * asked for. The fake navigator and platform play the screen's appearing, disappearing and tab
 * changes.
 */
import { act, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { legacy_createStore, type UnknownAction } from "redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { type FakePlatform, fakePlatform } from "../../../shell/testing/fakes";
import { CustomerActions } from "../../account/CustomerActions";
import { AddressActions } from "../../address/AddressActions";
import { rootReducer } from "../../app/configureStore";
import { links } from "../../app/links";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import { EventEmitter } from "../../links/EventEmitter";
import { connectLinks } from "../../links/linkConnections";
import { SettingsActions } from "../../marketplace/settings";
import type { AppState } from "../../store/AppState";
import { type AppStore, appStore } from "../../store/appStore";
import { CartActions } from "../CartActions";
import type { CartData } from "../CartData";
import { CartScreen } from "./CartScreen";
import { startCheckout } from "./startCheckout";
import { mostValuable } from "./tracking";

/**
 * All four are built anew before each test, so no offer, address or recorded action carries over.
 */
let phone: FakePlatform;
let navigator: ReturnType<typeof fakeNavigator>;
let sent: UnknownAction[];
let store: AppStore;

const goods = { cartCount: 2, items: [{ offerCode: "a", title: "Lamp", quantity: 2, unitPrice: 10 }] };
const has = (cart: CartData) => act(() => void store.dispatch(CartActions.getCartDataSuccess(cart)));
/**
 * Reduces each cart request to the three flags that tell a silent reload from a full one.
 */
const loads = () =>
  sent
    .filter(({ type }) => type === "CART_GET_DATA")
    .map(({ dismissMessages, isReloading, isPageCart }) => [dismissMessages, isReloading, isPageCart]);

beforeEach(() => {
  phone = fakePlatform();
  providePlatform(phone);
  connectLinks(links);
  I18n.configure(...texts);
  sent = [];
  // Every action is noted before it is reduced. Redux dispatches one of its own on creation, so
  // sent is never empty and has to be filtered by type.
  store = legacy_createStore((state: AppState | undefined, action: UnknownAction) => {
    sent.push(action);
    return rootReducer(state, action);
  }) as AppStore;
  // For code that reaches the store without the Provider.
  appStore.set(store);
  navigator = fakeNavigator();
});
afterEach(() => vi.restoreAllMocks());

const show = () =>
  render(
    <Provider store={store}>
      <CartScreen navigator={navigator} componentId="cart" />
    </Provider>,
  );
/**
 * Index 4 is where "cart" stands among the root ids, matching the componentId given in show.
 */
const selectTab = (selectedTabIndex: number) =>
  act(() =>
    phone.navigation.emit.tabSelected({
      selectedTabIndex,
      unselectedTabIndex: 0,
      bottomTabsId: "tabs",
      rootComponentIds: ["home", "", "", "", "cart"],
    }),
  );

test("the cart loads once each time it is shown, and keeps what there is in sight", () => {
  has(goods);
  show();
  expect(loads()).toEqual([[undefined, true, true]]);
  // Answers the load that showing the screen began, before the cart is covered and seen again.
  has(goods);
  act(() => navigator.disappear());
  act(() => navigator.appear());
  expect(loads()).toHaveLength(2);

  act(() => navigator.disappear());
  // The tab is selected while the cart is still covered, and the appearing follows; together they
  // must cause one load, this time without isReloading.
  selectTab(4);
  act(() => navigator.appear());
  expect(loads().slice(2)).toEqual([[undefined, undefined, true]]);
  // Selecting the tab of a cart already in sight asks for nothing.
  selectTab(4);
  expect(loads()).toHaveLength(3);

  // The event asks for a load even though the screen neither appeared nor changed its tab.
  act(() => EventEmitter.fullCartReload(true));
  expect(loads().at(-1)).toEqual([undefined, true, true]);
});

test("what changes while the cart is covered is drawn when it is seen again", () => {
  has(goods);
  show();
  has(goods);
  act(() => navigator.disappear());
  has({ cartCount: 1, items: [{ offerCode: "b", title: "Chair" }] });
  // The store already holds the chair here; only the drawing waits.
  expect(screen.queryByText("Chair")).toBeNull();
  act(() => navigator.appear());
  expect(screen.getByText("Chair")).toBeTruthy();
  expect(store.getState().cart.isCartScreenVisible).toBe(true);
});

test("a day of the membership is offered once, when an earlier answer has brought it", () => {
  show();
  has({ ...goods, oneDayPush: { discount: 5 } });
  // The answer alone opens nothing; the offer waits for the next appearing, and the one after that
  // must not repeat it.
  expect(navigator.showOverlay).not.toHaveBeenCalled();
  act(() => navigator.appear());
  act(() => navigator.appear());
  expect(navigator.showOverlay).toHaveBeenCalledExactlyOnceWith({
    screen: "zarn.VIPCartOverlayScreen",
    passProps: expect.objectContaining({ isOneDay: true, discount: 5 }),
  });
});

const home = { id: 1, addressCode: "h" };
const push = { showVipPush: true, vipPush: { date: "today" } };

// The third and fourth rows differ only in the config: an empty one leaves the membership on,
// enabled: 0 turns it off.
test.each([
  ["the newer checkout", { gotoCheckoutV2: true }, home, {}, "zarn.CheckoutV2Screen"],
  ["the older checkout", {}, home, {}, "zarn.CheckoutScreen"],
  ["the membership first", push, home, {}, "zarn.VIPCartOverlayScreen"],
  ["no membership where it is switched off", push, home, { enabled: 0 }, "zarn.CheckoutScreen"],
])("the button opens %s", (_, cart, address, config, opened) => {
  store.dispatch(CustomerActions.signInSuccess({ id: 1 }));
  // With an address in the store, checkout can open without asking for one first.
  store.dispatch(AddressActions.getAddressesSuccess([address]));
  store.dispatch(SettingsActions.getSettingsSuccess({ ab_tests: { zarn_pass: { config } } }));
  has({ ...goods, ...cart });
  startCheckout(navigator, store);
  // The first press may push a screen or show an overlay, so the calls of both are pooled, and
  // flat() leaves their bare arguments. Pushes come first, so finding the overlay here also means
  // that nothing was pushed.
  const [request] = [...navigator.push.mock.calls, ...navigator.showOverlay.mock.calls].flat();
  expect(request).toMatchObject({ screen: opened });
  // The membership is offered once; the next press goes on.
  startCheckout(navigator, store);
  // Tells most in the membership row, where the first press pushed nothing.
  expect(navigator.push).toHaveBeenCalled();
});

test("impatient presses open one checkout", () => {
  store.dispatch(CustomerActions.signInSuccess({ id: 1 }));
  has(goods);
  startCheckout(navigator, store);
  startCheckout(navigator, store);
  // No address is stored in this test, so each press sends a request for them.
  const asked = sent.filter(({ type }) => type === "ADDRESSES_GET") as ReturnType<
    typeof AddressActions.getAddresses
  >[];
  expect(asked).toHaveLength(2);
  // Both requests are answered, and still only one of the answers may open the checkout.
  for (const { onSuccess } of asked) onSuccess?.([home]);
  expect(navigator.push).toHaveBeenCalledOnce();
});

test("the lines worth most are reported by rank; of equal ones the later comes first", () => {
  const items = [
    { skuConfig: "small", quantity: 1, unitPrice: 5 },
    { skuConfig: "many", quantity: 4, unitPrice: 10 },
    { skuConfig: "dear", quantity: 1, unitPrice: 40 },
    { skuConfig: "middle", quantity: 1, unitPrice: 20 },
  ];
  // Worth is quantity times price: "many" and "dear" both make 40, "middle" 20 and "small" 5.
  // Three ranks are reported, so "small" falls out.
  expect(mostValuable(items)).toEqual({ sku_config_1: "dear", sku_config_2: "many", sku_config_3: "middle" });
  // Fewer lines give fewer keys, not empty ones.
  expect(mostValuable(items.slice(0, 1))).toEqual({ sku_config_1: "small" });
});
