/*
 * Checks the order list against a fake server: what a card shows, and which requests the year
 * filter causes. The first test opens the screen through a helper, while the second renders it
 * with its own store and navigator to reach the filter's overlay and record the parameters of each
 * request.
 */
import { act, render, screen, waitFor } from "@testing-library/react";
import { Provider } from "react-redux";
import { beforeEach, expect, test } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakeServer } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { showScreen } from "../../../shell/testing/showScreen";
import { ApiClient } from "../../api/ApiClient";
import { configureStore } from "../../app/configureStore";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import { OrdersScreen } from "./OrdersScreen";

// The platform and the texts are set up before each test, since the screen needs both to render
// and the tests look for translated texts.
beforeEach(() => {
  providePlatform(fakePlatform());
  I18n.configure(...texts);
});

test("a card shows all that was ordered, what can be said about it, and a number that isn't verified", async () => {
  // The null shipment and the null list stand for gaps in an answer, which the card has to pass
  // over without losing its neighbours.
  const order = {
    orderNr: "N1",
    isReviewable: true,
    shippingAddress: { isPhoneVerified: false },
    itemsPending: [{ title: "Shirt" }],
    shipments: [null, { statusDisplay: "Delivered", items: [{ title: "Shoes" }] }],
    itemsCancelled: [{ title: "Hat" }],
    itemsPaymentFailed: null,
  };
  const reviewPrompts = { orderdetails_cta_seller: "Rate the seller" };
  await showScreen(OrdersScreen, {}, { answers: { "api/orders": { orders: [order], reviewPrompts } } });
  for (const text of ["Shirt", "Shoes", "Delivered", "Hat", "Rate the seller"]) {
    expect(screen.getByText(text)).toBeTruthy();
  }
  expect(screen.getByText(I18n.t("order_phone_not_verified"))).toBeTruthy();
});

test("orders are asked for by the year that is chosen, for as long as the server knows it", async () => {
  const years = [
    { key: "all", name: "All" },
    { key: "2025", name: "2025" },
  ];
  const server = fakeServer({ "api/orders": { orders: [{ orderNr: "N1" }], filters: { year: years } } });
  const asked: unknown[] = [];
  // Notes the parameters on their way out. The request has to be returned, or it would not go on.
  const count = ApiClient.interceptors.request.use((request) => {
    asked.push(request.params);
    return request;
  });
  const navigator = fakeNavigator();
  render(
    <Provider store={configureStore()}>
      <OrdersScreen navigator={navigator} />
    </Provider>,
  );
  // Opens the picker and answers its overlay by hand: the fake navigator only records the call, so
  // the callback is taken from the props of the latest one.
  const choose = (index: number) => {
    screen.getByRole("button", { name: /^Period/ }).click();
    const [{ passProps }] = navigator.showOverlay.mock.lastCall as [
      { passProps: { onSelectValue: (value: string, index: number) => void } },
    ];
    act(() => passProps.onSelectValue(years[index]?.name ?? "", index));
  };
  await screen.findByText(/N1/);
  // No filter is known before the first answer. toEqual passes over keys that are undefined, so a
  // year sent as undefined fits too.
  expect(asked).toEqual([{ page: 1 }]);
  // All, at position 0, is what the screen already shows, so choosing it must not cause a request.
  choose(0);
  expect(asked).toHaveLength(1);
  // From now on the server lists only All. Position 1 is still sent as 2025, but the answer no
  // longer has it, and the filter falls back to position 0.
  server.replies["api/orders"] = { orders: [{ orderNr: "N2" }], filters: { year: years.slice(0, 1) } };
  choose(1);
  await screen.findByText(/N2/);
  expect(asked.at(-1)).toEqual({ year: "2025", page: 1 });
  await waitFor(() => expect(screen.getByRole("button", { name: "Period: All" })).toBeTruthy());
  // The client is shared by the whole module, so the recorder would otherwise stay on it after
  // this test.
  ApiClient.interceptors.request.eject(count);
});
