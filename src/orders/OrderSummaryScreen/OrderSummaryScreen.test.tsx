/*
 * Checks the order summary from the outside: a fake server answers for order N1, a fake navigator
 * records what is opened, and the tests press buttons by their names. Props handed to the
 * navigator are then called by the tests themselves, in place of the screen that would have
 * received them.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { legacy_createStore } from "redux";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakeServer } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { rootReducer } from "../../app/configureStore";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import type { OrderSummaryData } from "../OrderSummaryData";
import { OrderSummaryScreen } from "./OrderSummaryScreen";

/**
 * Both spies do nothing but record, so no test sends analytics and the names and numbers passed
 * can be compared.
 */
const trackPage = vi.spyOn(AnalyticsZAT, "trackPage").mockImplementation(() => undefined);
const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);

// The spies live as long as the module, so their calls are cleared here; otherwise a count such as
// "exactly once" would include earlier tests.
beforeEach(() => {
  vi.clearAllMocks();
  providePlatform(fakePlatform());
  I18n.configure(...texts);
});

/**
 * Renders the summary of N1 with the given order as the server's answer, and returns the fakes for
 * inspection.
 */
async function open(order: OrderSummaryData) {
  const server = fakeServer({ "invoice-token": { invoice_token: "T1" }, "order/N1": order });
  const navigator = fakeNavigator();
  render(
    <Provider store={legacy_createStore(rootReducer)}>
      <OrderSummaryScreen componentId="summary" navigator={navigator} orderNumber="N1" />
    </Provider>,
  );
  // Waiting for this button means waiting for the order to load. It is there for these orders
  // because they leave hasInvoices out, and just an explicit false hides it.
  await screen.findByRole("button", { name: "View invoice" });
  return { navigator, server };
}
const press = (name: string) => fireEvent.click(screen.getByRole("button", { name }));

test("a group is tracked by its own numbers", async () => {
  const { navigator } = await open({
    itemGroups: [{ text: "On its way", subText: "Friday . 3 items. Large", orderNr: "N1", shipmentNr: "S1" }],
  });
  // The second full stop stays, as one replacement is made per text.
  expect(screen.getByText("Friday • 3 items. Large")).toBeDefined();
  press("View more");
  // The group has no item number, so the shipment number S1 is reported rather than the order's
  // N1.
  expect(track).toHaveBeenCalledWith("order_summary_view_more", { rn: "S1" });
  expect(navigator.push).toHaveBeenCalledWith({
    screen: "zarn.OrderTrackingDetailsScreen",
    passProps: expect.objectContaining({ orderNumber: "N1", shipmentNumber: "S1", itemNumber: undefined }),
  });
});

test("a group that names no order is tracked as part of the one shown", async () => {
  // An empty string has to count as no number here, which is why the screen falls back with || and
  // not with ??.
  const { navigator } = await open({ itemGroups: [{ text: "On its way", orderNr: "" }] });
  press("View more");
  const passProps = expect.objectContaining({ orderNumber: "N1" });
  expect(navigator.push).toHaveBeenCalledWith(expect.objectContaining({ passProps }));
});

test("the invoice is opened with a token that is asked for each time", async () => {
  const { navigator, server } = await open({});
  press("View invoice");
  const [{ passProps }] = navigator.push.mock.calls[0] as [
    { passProps: { tokenService: () => Promise<{ data: object }> } },
  ];
  // Two calls must give two requests. As the total below is also two, neither loading the page nor
  // pressing the button may ask for a token.
  for (const _ of [1, 2]) expect((await passProps.tokenService()).data).toEqual({ invoice_token: "T1" });
  expect(server.asked.filter((one) => one.endsWith("invoice-token"))).toHaveLength(2);
});

test.each([
  ["a card", { cardType: "MASTERCARD", cardMask: "5555 **** 9010" }, "Card ending in 9010"],
  ["cash", { paymentMethodCode: "cod" }, "payment_COD"],
  ["nothing known", {}, undefined],
])("an order paid by %s", async (_, payment, text) => {
  await open({ payment });
  // An empty payment must leave out the heading as well, not just the line under it.
  expect(screen.queryByText("Payment") !== null).toBe(text !== undefined);
  // The cash row holds a translation key and the card row a finished text; both pass through
  // I18n.t, so the latter has to come back unchanged.
  if (text) expect(screen.getByText(I18n.t(text))).toBeDefined();
});

test("a new address loads the order again, without another visit", async () => {
  const { navigator, server } = await open({
    shippingAddress: { id: 7, address: "Marina" },
    actions: { update_address: { text: "Change" } },
  });
  press("Change");
  const [{ passProps }] = navigator.showModal.mock.calls[0] as [
    { passProps: { onUpdateAddress: () => void } },
  ];
  expect(passProps).toMatchObject({ preSelectedAddressId: 7, source: "summary" });
  // Stands for the address form reporting success. The reload it starts is asynchronous, so act is
  // awaited before the page is read.
  await act(async () => passProps.onUpdateAddress());
  expect(screen.getByText("Your order goes to the new address.")).toBeDefined();
  // One request for the first load and one after the change, while the page visit below is still
  // counted once.
  expect(server.asked).toHaveLength(2);
  expect(trackPage).toHaveBeenCalledExactlyOnceWith("order_summary ", { on: "N1" });
});
