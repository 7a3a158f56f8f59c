/*
 * Checks which hits have a delivery choice worth a flyout, how often the flyout may come, and how
 * prices and service modes are read. Every test starts with a new fake platform, so marks that one
 * leaves in storage do not hold back the next.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakePlatform } from "../../../shell/testing/fakes";
import type { CatalogHit } from "./CatalogHit";
import { ProductBoxHelper } from "./ProductBoxHelper";

beforeEach(() => providePlatform(fakePlatform()));
afterEach(() => vi.useRealTimers());

/**
 * The shape in which the experiment's value arrives.
 */
const tests = (flyout_value: string | number) => ({ pdp_flyout: { config: { flyout_value } } });
const shows = (value: string | number, hit: CatalogHit) =>
  ProductBoxHelper.shouldShowFlyoutBasedOn(tests(value), hit);

const instant = { sku: "i" };
const dartex = { sku_config: "d", offer_code: "od" };
const express = { sku_config: "e", offer_code: "oe" };

// Value 0 sets no limit on how often, so the result here depends on the hit alone.
test.each<[CatalogHit, boolean]>([
  [{}, false],
  [{ instant: { sku: "" } }, false],
  [{ instant }, true],
  [{ dartex }, false],
  [{ dartex, flags: ["fbz"] }, true],
  [{ dartex, instant }, true],
  [{ express }, false],
  [{ express, flags: ["dartex"] }, true],
  [{ express, dartex }, true],
])("the flyout for %j: %s", async (hit, expected) => {
  expect(await shows(0, hit)).toBe(expected);
});

test("the flyout shows no more often than the experiment allows", async () => {
  // Without a configured value, or with one that is text, even a hit with a choice gets no flyout.
  expect(await ProductBoxHelper.shouldShowFlyoutBasedOn({}, { instant })).toBe(false);
  expect(await shows("0", { instant })).toBe(false);

  // A product without a choice uses up the session's flyout too.
  expect([await shows(1, {}), await shows(1, { instant })]).toEqual([false, false]);
  await ProductBoxHelper.clearFlyoutSession();
  expect(await shows(1, { instant })).toBe(true);

  // Only the date is faked; timers run on as usual. One minute short of a day counts as 23 whole
  // hours, so the flyout waits until 10:00.
  vi.useFakeTimers({ now: new Date("2026-03-01T10:00:00Z"), toFake: ["Date"] });
  expect(await shows(2, { instant })).toBe(true);
  vi.setSystemTime(new Date("2026-03-02T09:59:00Z"));
  expect(await shows(2, { instant })).toBe(false);
  vi.setSystemTime(new Date("2026-03-02T10:00:00Z"));
  expect(await shows(2, { instant })).toBe(true);
});

test("decimals and service modes", () => {
  // Neither method uses this, so they work when taken off the class.
  const { getPricePrecision, getServiceMode } = ProductBoxHelper;
  expect([99.99, 100].map((price) => getPricePrecision(price))).toEqual([2, 0]);
  expect([999.98, 999.99].map((price) => getPricePrecision(price, true))).toEqual([2, 0]);
  // The marketplace flag wins over dartex when both are there.
  expect([undefined, ["dartex"], ["dartex", "marketplace"]].map((flags) => getServiceMode(flags))).toEqual([
    "express",
    "dartex",
    "mp",
  ]);
});
