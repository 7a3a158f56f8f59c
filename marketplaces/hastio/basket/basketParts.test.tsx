/*
 * Tests the parts that make up the basket and its checkout, mostly one at a time: prices, free
 * delivery, lines, footers, coupon and address. Each part is drawn with made-up data and then
 * judged by the text it shows and by the callbacks or navigator calls that a press sets off. Only
 * the test of the warning opens the whole screen, with an answer from the fake server.
 */
import { cleanup, fireEvent, screen } from "@testing-library/react";
import type { ReactElement } from "react";
import { afterEach, expect, test, vi } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { press, settle, show, showScreen } from "../../../shell/testing/showScreen";
import { AddressActions } from "../../../src/address/AddressActions";
import { HTAddressSelect } from "./HTAddressSelect";
import type { HTPrices } from "./HTBasketData";
import { HTBasketFooter } from "./HTBasketFooter";
import { HTBasketItem } from "./HTBasketList";
import HTBasketScreen from "./HTBasketScreen";
import { HTCouponWidget } from "./HTCouponWidget";
import { HTPriceBreakdown } from "./HTPriceBreakdown";
import { HTViewCartFooter } from "./HTViewCartFooter";
import { HTZarnOneMovBanner, HTZarnOneMovWidget } from "./HTZarnOneMov";

afterEach(cleanup);

/**
 * Shared by the tests that don't make their own, so its recorded calls add up. A test that reads
 * the first call or compares which calls were made needs a fresh one.
 */
const navigator = fakeNavigator();
const draw = (element: ReactElement, locale?: string) => show(element, { marketplace: "rerududire", locale });
/** As it is read, without the marks that keep amounts in order. */
const read = () => (document.body.textContent ?? "").replace(/[\u2066\u2069]/g, "");

// Each case lists what must be read and what must not. In the second, a discount of -12 holds -5
// for products and -3 for delivery, which leaves -4 for the coupon and makes the delivery 7 - 3 =
// 4. In the third the total is missing, and the -5 alone must not produce a coupon. In the last,
// -12.3 and -12.3 use up the -24.6, so neither a coupon nor a -0.00 may appear.
test.each<[string, HTPrices, (string | RegExp)[], string[]]>([
  [
    "plain",
    { orderSubtotal: 20, orderServiceFee: 2, orderPaymentAmount: 22 },
    ["AED 20.00", /DeliveryFREE/, "AED 2.00", "AED 22.00"],
    ["Coupon", "Rider tip", "Discount", "credits"],
  ],
  [
    "with discounts of each kind",
    {
      orderDeliveryFee: 7,
      orderRiderTip: 5,
      orderWalletAmount: -10,
      discountInfo: { orderDiscount: -12, orderDiscountInventory: -5, orderDiscountDelivery: -3 },
    },
    ["DiscountAED -5.00", "DeliveryAED 4.00", "CouponAED -4.00", "Rider tipAED 5.00", "creditsAED -10.00"],
    [],
  ],
  [
    "that names a part of its discounts alone",
    { discountInfo: { orderDiscountInventory: -5 } },
    ["DiscountAED -5.00"],
    ["Coupon"],
  ],
  [
    "whose discounts only seem to differ",
    { discountInfo: { orderDiscount: -24.6, orderDiscountInventory: -12.3, orderDiscountDelivery: -12.3 } },
    ["DiscountAED -12.30"],
    ["Coupon", "-0.00"],
  ],
])("a price %s", async (_, basket, there, missing) => {
  await draw(<HTPriceBreakdown basket={basket} navigator={navigator} noZarnOneBanner />);
  // textContent puts nothing between elements, which is why a label and its amount are expected as
  // one run, such as "DiscountAED -5.00".
  for (const text of there) expect(read()).toMatch(text);
  for (const text of missing) expect(read()).not.toContain(text);
});

// Each case has the banner's text and then the card's. With no membership the two differ: the
// banner makes an offer, while the card finds no minimum to miss and congratulates. The word
// "free" is in small letters here because its capitals are only a style.
test.each([
  [undefined, "free delivery on this order", "Well done! Delivery is free"],
  [
    { orderValue: 80, applyMinOrder: 100, applyAfter: -20 },
    "Free delivery from AED 100",
    "worth AED 20 & get free delivery",
  ],
  [
    { orderValue: 100, applyMinOrder: 100 },
    "Well done! You get free delivery",
    "Well done! Delivery is free",
  ],
])("free delivery for %o", async (membershipInfo, banner, card) => {
  const onClick = vi.fn();
  const { unmount } = await draw(<HTZarnOneMovBanner membershipInfo={membershipInfo} onClick={onClick} />);
  expect(read()).toContain(banner);
  // Only who isn't a member gets the button to join.
  expect(screen.queryByRole("button") === null).toBe(membershipInfo !== undefined);
  // Both parts speak of free delivery, so the banner has to go before the card's text is read.
  unmount();
  await draw(<HTZarnOneMovWidget membershipInfo={membershipInfo} />);
  expect(read()).toContain(card);
});

/**
 * The numbers agree with each other: 10 - 2 = 8, which is 20 % off.
 */
const milk = { productCode: "milk", name: "Milk", price: 10, priceDiscount: -2, discountedPrice: 8 };

// Each case names the buttons that must work and the texts that must be there. At a quantity of 1
// the line offers removal instead of one less, and at its maximum of 3 there is no more to add.
// The quantities "3" and "10" come as text, where "3" would sort after "10" and wrongly count as
// above the maximum. A price of 0 is still a price and is written out.
test.each([
  [{ ...milk, qty: 1, maxQty: 3 }, ["Remove from cart", "One more"], ["AED 8", "AED 10", "20 % off"]],
  [{ ...milk, qty: 3, maxQty: 3 }, ["One less"], ["AED 8", "20 % off"]],
  [{ ...milk, qty: "3" as never, maxQty: "10" as never }, ["One less", "One more"], ["20 % off"]],
  [{ ...milk, qty: 3, maxQty: 3, size: 500, sizeUnit: "g" }, ["One less"], ["500 g", "20 % off"]],
  [{ ...milk, qty: 2, priceDiscount: 0, discountedPrice: 10 }, ["One less", "One more"], ["AED 10"]],
  [{ ...milk, qty: 2, price: 0, priceDiscount: 0, discountedPrice: 0 }, ["One less", "One more"], ["AED 0"]],
])("a line of a basket: %o", async (product, steps, texts) => {
  // One function serves both directions, so it counts presses and doesn't tell which way the
  // quantity went.
  const change = vi.fn(async () => undefined);
  await draw(
    <HTBasketItem
      product={product}
      navigator={navigator}
      incrementItemQty={change}
      decrementItemQty={change}
    />,
  );
  for (const label of ["Remove from cart", "One less", "One more"]) {
    const button = screen.queryByLabelText(`${label}: Milk`);
    if (button) fireEvent.click(button);
    // A button that is absent and one that does nothing both count 0. The calls are cleared after
    // each label, so that a press is counted for its own button alone.
    expect(change).toHaveBeenCalledTimes(steps.includes(label) ? 1 : 0);
    change.mockClear();
  }
  for (const text of texts) expect(read()).toContain(text);
  // Also fails where a discount is shown that the case doesn't list, as for a priceDiscount of 0.
  expect(read().includes("% off")).toBe(texts.includes("20 % off"));
});

test("the footer says what is missing until the store delivers", async () => {
  const basket = {
    checkoutSessionCode: "s",
    storeInfo: { storeCode: "noor", name: "Noor" },
    orderTotal: 12.5,
  };
  // 30 - 12.5 leaves 17.5, which is sent as a negative number and must be read as a positive one.
  const minOrderInfo = { isMovExceeded: false, minOrder: 30, orderValue: 12.5, remainingToMov: -17.5 };
  const { rerender } = await draw(
    <HTViewCartFooter basket={{ ...basket, minOrderInfo }} navigator={navigator} />,
  );
  expect(read()).toContain("Add AED 17.5 more to place your order");
  // The total is written with two decimals, unlike the 17.5 above, which keeps the one it came
  // with.
  expect(read()).toContain("AED 12.50");
  // A total may come as text with a thousands separator, and has to keep its value.
  rerender(
    <HTViewCartFooter basket={{ ...basket, orderTotal: "1,250.50" as never }} navigator={navigator} />,
  );
  expect(read()).toContain("AED 1,250.50");
  rerender(
    <HTViewCartFooter basket={{ ...basket, minOrderInfo: { isMovExceeded: true } }} navigator={navigator} />,
  );
  expect(read()).not.toContain("more to");
  await press("View basket");
  expect(navigator.push).toHaveBeenCalledWith(
    expect.objectContaining({ passProps: { storeCode: "noor", storeName: "Noor" } }),
  );
});

// An empty warning doesn't hold the checkout up. One with a message opens an overlay instead of
// the next screen.
test.each([
  [{}, "push"],
  [{ message: "The store has closed" }, "showOverlay"],
] as const)("a basket with the warning %o", async (checkoutWarningPopup, opened) => {
  const basket = { checkoutSessionCode: "s", products: [milk], checkoutWarningPopup };
  const { navigator } = await showScreen(
    HTBasketScreen,
    { storeCode: "noor" },
    { marketplace: "rerududire", answers: { "session/active": { data: basket } } },
  );
  await press("Checkout");
  const { push, showOverlay } = navigator;
  // Comparing the list of used functions proves both that the expected one was called and that the
  // other wasn't.
  expect([push, showOverlay].filter(({ mock }) => mock.calls.length > 0)).toEqual([navigator[opened]]);
});

test("a coupon is sent as it was typed, and emptying a refused one removes it", async () => {
  const [applyCoupon, removeCoupon] = [vi.fn(), vi.fn()];
  const widget = (couponInfo: object) => (
    <HTCouponWidget
      couponInfo={couponInfo}
      applyCoupon={applyCoupon}
      removeCoupon={removeCoupon}
      isLoading={{}}
    />
  );
  const { rerender } = await draw(widget({}));
  const field = () => screen.getByRole<HTMLInputElement>("textbox");
  // The leading space has to reach applyCoupon, since the text is handed on untrimmed.
  fireEvent.change(field(), { target: { value: " spring" } });
  await press("Apply");
  expect(applyCoupon).toHaveBeenCalledWith(" spring");
  // A refused code is put into the field beside its error, where it can still be edited.
  rerender(widget({ code: "SPRING", errorMessage: "It is over." }));
  expect(field().value).toBe("SPRING");
  expect(read()).toContain("It is over.");
  // Clearing the field is enough to remove the refused coupon, with no button pressed.
  fireEvent.change(field(), { target: { value: "" } });
  expect(removeCoupon).toHaveBeenCalledTimes(1);
  // An accepted code locks the field.
  rerender(widget({ code: "HELLO", successMessage: "10% off" }));
  expect(field()).toMatchObject({ value: "HELLO", readOnly: true });
});

const addresses = [
  {
    id: 1,
    addressCode: "A1",
    addressKey: "K-1",
    streetAddress: "Palm Street",
    city: { name: "Dubai" },
    defaultShipping: true,
  },
  { id: 2, addressCode: "A2", addressKey: "K-2", streetAddress: "Bay Road", label: "Work" },
];

// A2 is in the book, so its id 2 is preselected. A9 isn't, so the chooser opens without a
// preselection but still reports back for this basket. With no code the default address is shown
// and the choice is global, with no callback.
test.each([
  ["A2", "WorkBay Road", { preSelectedAddressId: 2, onConfirmAddress: expect.any(Function) }],
  ["A9", "Deliver to", { onConfirmAddress: expect.any(Function) }],
  [undefined, "Palm Street, Dubai", { isGlobalAddressChange: true }],
])("a basket that goes to %s", async (orderAddressCode, text, passProps) => {
  const navigator = fakeNavigator();
  const editCartAddress = vi.fn();
  const { store } = await draw(<HTAddressSelect {...{ navigator, orderAddressCode, editCartAddress }} />);
  // The address book arrives after the part is drawn, so the text has to follow the store.
  store.dispatch(AddressActions.getAddressesSuccess(addresses, false));
  await press(/Deliver to/);
  expect(read()).toContain(text);
  expect(navigator.showModal).toHaveBeenCalledWith({ screen: "zarn.AddressSelectScreen", passProps });
  // Takes the callback out of the request for the modal and calls it as the chooser would, with an
  // id and the list it belongs to.
  const [request] = navigator.showModal.mock.calls[0] ?? [];
  const { onConfirmAddress } = (
    request as { passProps: { onConfirmAddress?: (id: number, list: object) => void } }
  ).passProps;
  onConfirmAddress?.(1, addresses);
  // The id 1 that was confirmed has to be turned into that address's key, K-1, since the basket is
  // changed by key.
  if (orderAddressCode) expect(editCartAddress).toHaveBeenCalledWith("K-1");
});

// The same footer is drawn twice, first with its ordinary button and then with the wallet's in its
// place.
test("the footer of a checkout has the phone's wallet pay what is due, where that was chosen", async () => {
  const [action, onApplePayToken] = [vi.fn(), vi.fn()];
  const footer = (isApplePay: boolean) => (
    <HTBasketFooter
      basket={{ orderPaymentAmount: 63 }}
      btnTitle="Place order"
      scrollToBottom={vi.fn()}
      {...{ navigator, action, isApplePay, onApplePayToken }}
    />
  );
  const { rerender, phone } = await draw(footer(false));
  await press("Place order");
  expect(action).toHaveBeenCalledOnce();
  rerender(footer(true));
  expect(screen.queryByText("Place order")).toBeNull();
  await press(/Apple/);
  // The wallet's token arrives asynchronously, so it must be waited for before the calls are
  // checked.
  await settle();
  // The amount goes along with the token: the 63 of orderPaymentAmount, the sum that is due.
  expect(onApplePayToken).toHaveBeenCalledExactlyOnceWith("apple-token", 63);
  expect(phone.applePay.show).toHaveBeenCalledOnce();
});
