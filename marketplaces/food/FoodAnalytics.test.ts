/*
 * Checks what FoodAnalytics hands to each tracker, with spies that send nothing in their place.
 * One test compares the amounts of an order in dollars and in its own currency; the other feeds
 * trackCart a broken session.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { AnalyticsAdjust } from "../../src/analytics/AnalyticsAdjust";
import { AnalyticsBraze } from "../../src/analytics/AnalyticsBraze";
import { AnalyticsBridge } from "../../src/analytics/AnalyticsBridge";
import { AnalyticsHelper } from "../../src/analytics/AnalyticsHelper";
import { AnalyticsZAT } from "../../src/analytics/AnalyticsZAT";
import { FoodAnalytics } from "./FoodAnalytics";

const inHouse = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
const bridge = vi.spyOn(AnalyticsBridge, "track").mockImplementation(() => undefined);
const attribution = vi.spyOn(AnalyticsAdjust, "track").mockImplementation(() => undefined);
const messages = vi.spyOn(AnalyticsBraze, "trackTransaction").mockImplementation(() => undefined);
// Drops the recorded calls but keeps the muted implementations, so lastCall belongs to the running
// test.
beforeEach(() => vi.clearAllMocks());

test("an order counts in dollars outside, and in its own currency in the house", () => {
  const order = { transactionId: "F1", transactionTotal: 100, transactionCurrency: "AED", campaignId: "c1" };
  // Converted by the same helper as in the code under test, so no rate is written down here.
  const dollars = AnalyticsHelper.toUSD("AED", 100);
  FoodAnalytics.trackTransaction(order);
  const shared = { mpExperience: "food", transactionId: "F1", admonid: "c1" };
  // The first argument of track is the event's name, the second its params.
  expect(bridge.mock.lastCall?.[1]).toMatchObject({
    ...shared,
    transactionTotal: dollars,
    transactionCurrency: "USD",
  });
  expect(inHouse.mock.lastCall?.[1]).toMatchObject({
    ...shared,
    transactionTotal: 100,
    transactionCurrency: "AED",
  });
  expect(messages).toHaveBeenCalledWith({ orderNr: "F1" }, dollars);
  expect(attribution.mock.lastCall?.[1]).toMatchObject({
    revenueUSD: dollars,
    transactionId: "F1",
    params: { transaction_total: dollars },
  });
});

test("what can't be told of a basket never stops the customer", () => {
  // Taking fields out of a null session throws inside trackCart; harmless keeps that from the
  // caller.
  const change = { itemCode: "i", qty: 1, isAdded: true, hasModifiers: false };
  // @ts-expect-error An answer without a session.
  expect(() => FoodAnalytics.trackCart(change, null)).not.toThrow();
});
