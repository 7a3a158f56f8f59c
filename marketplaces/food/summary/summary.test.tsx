/*
 * Tests the order summary, the recommended dishes and the sheet that changes a line's quantity, by
 * rendering them, reading their text and pressing their buttons. The platform, the texts and the
 * navigator are set up anew before each test, so that no calls carry over from one to the next.
 * Sums are matched against the whole text, where a run of non-digits skips the currency but can't
 * jump over another number.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { Provider } from "react-redux";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakeServer } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { configureStore } from "../../../src/app/configureStore";
import { texts } from "../../../src/app/texts";
import { I18n } from "../../../src/i18n/I18n";
import FoodOrderItemCustomizeScreen from "./FoodOrderItemCustomizeScreen";
import { FoodOrderSummary, type FoodOrderSummaryProps } from "./FoodOrderSummary";
import { FoodRecommendedItems } from "./FoodRecommendedItems";

let navigator: ReturnType<typeof fakeNavigator>;
beforeEach(() => {
  providePlatform(fakePlatform());
  I18n.configure(...texts);
  navigator = fakeNavigator();
});

const summary = (data: FoodOrderSummaryProps["data"], props: Partial<FoodOrderSummaryProps> = {}) =>
  render(
    <Provider store={configureStore()}>
      <FoodOrderSummary data={data} {...props} />
    </Provider>,
  );

// The discount comes off whichever sign it has: 20 with -20 leaves FREE beside the full 20.00, and
// 20 with 5 leaves 15.00. A fee of 0 is FREE too, while a missing fee draws no line, so empty data
// shows only a dash to pay.
test.each([
  [{ orderDeliveryFee: 20, orderDiscountDelivery: -20 }, /^Delivery\D*20\.00FREE/],
  [{ orderDeliveryFee: 20, orderDiscountDelivery: 5 }, /^Delivery\D*20\.00\D*15\.00/],
  [{ orderDeliveryFee: 0 }, /^DeliveryFREE/],
  [{}, /^To pay–$/],
  [{ orderLongDistanceFee: 5, longDistanceRange: "(9 km)" }, /Far away\(9 km\)\D*5\.00/],
  [{ orderLongDistanceFee: 5, longDistanceKey: "Over the bridge" }, /Over the bridge\D*5\.00/],
])("fees show what is charged, beside the full fee where that is higher: %j", (data, shown) => {
  const { container } = summary(data);
  expect(container.textContent).toMatch(shown);
});

const sums = { orderTotal: 124.5, orderPaymentAmount: 86.95 };

// The first two rows have an orderNr and end in what the order cost: 124.50, less credits of
// 37.55, leaves 86.95, and without a total the payment amount stands in for it. The last row has
// no orderNr, so it is a basket and ends in "To pay".
test.each([
  [
    { ...sums, orderNr: "F1", orderWalletAmount: -37.55 },
    /Total\D*124\.50Credits\D*37\.55Left after credits\D*86\.95/,
  ],
  [{ orderNr: "F1", orderPaymentAmount: 86.95 }, /Total\D*86\.95$/],
  [{ ...sums, walletAmount: 37.55 }, /Credits\D*37\.55To pay\D*86\.95$/],
])("an order's total is what it costs, a basket's what is left to pay: %j", (data, shown) => {
  expect(summary(data).container.textContent).toMatch(shown);
});

const reduced = { orderSubtotal: 20, orderDeliveryFee: 10, orderRiderTip: 5 };
// The expected discount is subtotal, delivery and tip less the total: 35 - 31 is 4.00 and 35 -
// 28.9 is 6.10. For self pickup the delivery fee of 10 drops out, so 25 - 21 is 4.00 again. Sums
// may be strings with thousands separators. No difference, or no total to compare with, means no
// discount.
test.each([
  [{ ...reduced, orderTotal: 31, orderDiscountSubtotal: -4 }, "4.00"],
  [{ ...reduced, orderTotal: 31 }, "4.00"],
  [{ ...reduced, orderTotal: 28.9, orderDiscountSubtotal: 2.1 }, "6.10"],
  [{ ...reduced, orderTotal: 21, deliveryType: "self_pickup" as const }, "4.00"],
  [{ orderSubtotal: "1,020.00", orderDeliveryFee: "10.00", orderTotal: "1,026.00" }, "4.00"],
  [{ ...reduced, orderTotal: 35 }, undefined],
  [{ ...reduced, orderTotal: undefined }, undefined],
  [{ ...reduced, orderTotal: "" }, undefined],
])("what the food costs less is told whichever way it is counted: %j", (data, discount) => {
  const { container } = summary({ ...data, orderNr: "F1" } as FoodOrderSummaryProps["data"], {
    showSavingsBar: true,
  });
  // Takes the first number after the label, or undefined where the line isn't drawn. The discount
  // and the savings bar have to agree in both cases.
  expect(/Discount\D*([\d.]+)/.exec(container.textContent)?.[1]).toBe(discount);
  expect(/You saved\D*([\d.]+)/.exec(container.textContent)?.[1]).toBe(discount);
});

test("a recommended dish says by how much it is reduced", () => {
  const items = [{ itemCode: "tea", name: "Tea", price: 10, discountPrice: 8 }];
  render(
    <Provider store={configureStore()}>
      <FoodRecommendedItems items={items} disabled={false} onAdd={vi.fn()} />
    </Provider>,
  );
  // The reduction is counted from the full price: (10 - 8) / 10 is 20%.
  expect(screen.getByText(/20%/)).toBeTruthy();
});

test("a press on a fee explains it, and only a fee with an explanation can be pressed", () => {
  summary({ orderDeliveryFee: 5, orderServiceFee: 2, serviceFeeInfo: "<p>For the app</p>" });
  expect(screen.getAllByRole("button")).toHaveLength(2);
  fireEvent.click(screen.getByText("Delivery"));
  expect(screen.queryByText("For the app")).toBeNull();
  fireEvent.click(screen.getByText("Service"));
  expect(screen.getByText("For the app")).toBeTruthy();
});

test("the invoice of an order opens with a token of its own", async () => {
  fakeServer({ "customer-invoice-token": "T1" });
  // Both summaries stay on the page, so the missing button has to be checked before the second one
  // brings its own.
  summary({ orderNr: "F0" }, { navigator, showSavingsBar: false });
  expect(screen.queryByText("View invoice")).toBeNull();
  summary({ orderNr: "F1" }, { navigator, showSavingsBar: true });
  fireEvent.click(screen.getByText("View invoice"));
  // The invoice screen gets a function and not a token, so the test calls it as that screen would.
  const [{ passProps }] = navigator.push.mock.lastCall as unknown as [
    { passProps: { tokenService: () => Promise<unknown> } },
  ];
  expect(await passProps.tokenService()).toEqual({ data: { invoice_token: "T1" } });
});

const line = { itemCode: "tea", itemHash: "a", qty: 2 };
/**
 * Two lines of one dish with 2 each. Of the limit of 5 that openSheet sets, the other line takes
 * 2, which leaves 3 for this one.
 */
const others = [line, { ...line, itemHash: "b", qty: 2 }];

/**
 * Opens the sheet for the first line and returns the spy, so that a test can make a call fail
 * before it presses anything.
 */
function openSheet() {
  const onUpdateQty = vi.fn(() => Promise.resolve());
  render(
    <FoodOrderItemCustomizeScreen
      componentId="sheet"
      navigator={navigator}
      sessionItem={line}
      sessionItems={others}
      menuItemsMap={{ tea: { itemCode: "tea", name: "Tea", maxQty: 5 } }}
      onUpdateQty={onUpdateQty}
      onCustomize={vi.fn()}
    />,
  );
  return onUpdateQty;
}
const press = (name: RegExp) => fireEvent.click(screen.getByRole("button", { name }));
/**
 * The sheet closes only after a promise has settled, so this waits; a second dismissal would fail
 * it as well.
 */
const hasClosed = () => waitFor(() => expect(navigator.dismissOverlay).toHaveBeenCalledOnce());

test("all lines of a dish share its limit", () => {
  openSheet();
  // Three presses from 2 would make 5, but the sheet has to stop at 3.
  for (let count = 0; count < 3; count++) press(/more/i);
  expect(screen.getByText("3")).toBeTruthy();
});

test("none of a line takes it out of the order", async () => {
  const onUpdateQty = openSheet();
  press(/less|fewer/i);
  press(/less|fewer/i);
  // After two presses from 2 the quantity is 0, and the button says Remove where it otherwise says
  // Update.
  press(/^Remove/);
  await hasClosed();
  expect(onUpdateQty).toHaveBeenCalledExactlyOnceWith("tea", "a", 0);
});

test("an unchanged quantity isn't sent, and a failed change leaves the sheet open", async () => {
  const onUpdateQty = openSheet();
  // Only the next call is rejected; later ones would resolve again.
  onUpdateQty.mockRejectedValueOnce(new Error());
  press(/more/i);
  // The buttons take presses again once all of the answer is worked through.
  await act(async () => press(/^Update/));
  expect(onUpdateQty).toHaveBeenCalledOnce();
  expect(navigator.dismissOverlay).not.toHaveBeenCalled();
  // Back from 3 to 2, the quantity that the sheet opened with. Update now closes it without a
  // call, so the count stays at the one failed attempt.
  press(/less|fewer/i);
  press(/^Update/);
  await hasClosed();
  expect(onUpdateQty).toHaveBeenCalledOnce();
});
