/*
 * Runs the confirmation screen against a fake server and fake timers, to pin down when it asks
 * about an order and when it stops. Each test opens the screen through open, moves the clock with
 * settle and counts the requests that end in "order/get". The codes 1 and 2 stand for a payment
 * that is still open here, and 6 for one that is decided.
 */
import { screen } from "@testing-library/react";
import { Alert } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { pressBack } from "../../../../shell/react-native/backHandler";
import { later, Refused } from "../../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../../shell/testing/showScreen";
import { EventEmitter } from "../../../../src/links/EventEmitter";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import type { GroceryOrderData, GroceryPaymentCode } from "../GroceryCheckoutData";
import { GroceryOrderConfirmationScreen } from "./GroceryOrderConfirmationScreen";

const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);

beforeEach(() => {
  vi.useFakeTimers();
  // The spy is shared by the tests, so its calls are cleared before each one counts them.
  alert.mockClear();
});
afterEach(() => {
  vi.useRealTimers();
  // The marketplace is a static field that outlives a test, so it is put back.
  Marketplace._selectedMarketplace = "zarn";
});

/**
 * The quantities are strings on purpose, hence the casts: "2" and "1" must be added up to 3, not
 * joined.
 */
const order = (statusCodePayment: GroceryPaymentCode, statusPayment = "Waiting"): GroceryOrderData => ({
  orderNr: "D1",
  paymentDetails: { statusCodePayment, statusPayment },
  itemSections: [
    { items: [{ pskuCode: "a", qty: "2" as never }] },
    { items: [{ pskuCode: "b", qty: "1" as never }] },
  ],
});
/**
 * The screen starts with the code, while reply is what the server says to later questions.
 */
const open = async (code: GroceryPaymentCode, reply?: unknown) => {
  const shown = await showScreen(
    GroceryOrderConfirmationScreen,
    { orderData: order(code) },
    { marketplace: "daily", answers: { "order/get": reply, "cart/get": { count: 0, items: [] } } },
  );
  return { ...shown, asked: () => shown.server.asked.filter((path) => path.endsWith("order/get")).length };
};

// Questions fall at 500, 1000 and 1500 ms, which makes three. The fourth, at 2000 ms, brings code
// 6, and the remaining 3000 ms bring no more.
test("the order is asked about every half second until its payment is decided", async () => {
  const { server, asked } = await open(1, order(2));
  await settle(499);
  expect(asked()).toBe(0);
  await settle(1001);
  expect(asked()).toBe(3);
  server.replies["order/get"] = order(6, "Refused");
  await settle(5000);
  expect(asked()).toBe(4);
  expect(screen.getByText("Refused")).toBeTruthy();
  expect(screen.getByText("Ordered (3)")).toBeTruthy();
  expect(alert).not.toHaveBeenCalled();
});

// At one question each half second, 5000 ms would have room for ten; one question and one alert
// show that the failure ended it.
test("a failed question is the last one, and leaves the order as it was", async () => {
  const { asked } = await open(2, new Refused("Down", 500));
  await settle(5000);
  expect([asked(), alert.mock.calls.length]).toEqual([1, 1]);
  expect(screen.getByText("Waiting")).toBeTruthy();
});

test("whoever goes on shopping is at the home, and nothing is asked any more", async () => {
  const link = vi.spyOn(EventEmitter, "handleDeepLink").mockReturnValue(undefined);
  const answer = later();
  const { navigator, asked, unmount } = await open(1, answer.reply);
  await settle(500);
  // True tells React Native that the press was handled, so the system does not act on it as well.
  expect(pressBack()).toBe(true);
  await press("Continue shopping");
  expect(navigator.popToRoot).toHaveBeenCalledOnce();
  expect(link).toHaveBeenLastCalledWith({ link: "/", payload: "inAppDeepLink" });
  unmount();
  // The late answer still has an open payment, which would lead to a second question if the
  // unmounted screen listened to it.
  answer.answer(order(1));
  await settle(5000);
  expect(asked()).toBe(1);
});
