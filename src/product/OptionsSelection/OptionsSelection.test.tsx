/*
 * Checks when a press on a sold-out option reaches the parent and the reports. Each case sets a
 * marketplace, renders two groups with notices on or off, and presses both colours. The two mocks
 * are shared by all cases and count calls, so they are cleared before each one.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakePlatform } from "../../../shell/testing/fakes";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import { Marketplace } from "../../marketplace/Marketplace";
import type { MarketplaceKey } from "../../marketplace/MarketplaceContext";
import { firstChoice } from "../ProductDetails/choice";
import { OptionsSelection } from ".";

/**
 * Keeps reports from being sent. The empty implementation outlasts clearAllMocks, which only
 * forgets the calls.
 */
const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
const onSelectOption = vi.fn();

beforeEach(() => {
  providePlatform(fakePlatform());
  // The texts are needed for the label "Blue, Sold out", by which the test finds its option.
  I18n.configure(...texts);
  vi.clearAllMocks();
});
afterEach(() => {
  // The marketplace is shared state, so the daily case would otherwise leak into whatever runs
  // next.
  Marketplace._selectedMarketplace = "zarn";
});

function show(isBackInStockEnabled: boolean) {
  // Red has the product's own sku and is therefore the chosen one; blue is sold out and has an
  // offer code that must be passed on.
  const options = [
    { sku: "red", name: "Red", is_available: true },
    { sku: "blue", name: "Blue", offer_code: "b1", is_available: false },
  ];
  // The only memory option is sold out, so the whole group should be missing, although its sku is
  // that of the product.
  const groups = [
    { name: "Colour", options },
    { name: "Memory", options: [{ sku: "red", name: "64 GB", is_available: false }] },
  ];
  const { product } = firstChoice({ type: "detail", product: { sku: "red", groups } });
  render(
    <OptionsSelection
      product={product}
      isLoading={false}
      onSelectOption={onSelectOption}
      isBackInStockEnabled={isBackInStockEnabled}
      trackingCb={() => undefined}
      backInStockSubscriptionSkuMap={{}}
    />,
  );
}

// Marketplace, notices on or off, and the expected number of calls: only zarn with notices on lets
// a sold-out option through.
test.each<[MarketplaceKey, boolean, number]>([
  ["zarn", true, 1],
  ["zarn", false, 0],
  ["daily", true, 0],
])("in %s with notices %s, a sold-out option can be chosen %i times", (marketplace, isEnabled, times) => {
  Marketplace._selectedMarketplace = marketplace;
  show(isEnabled);
  // Red can be had but is already chosen, so this press must add no call, and those counted below
  // come from Blue.
  fireEvent.click(screen.getByRole("radio", { name: "Red" }));
  fireEvent.click(screen.getByRole("radio", { name: "Blue, Sold out" }));
  // With 0 times the filled array is empty, so the same line also proves that nothing was called.
  expect(onSelectOption.mock.calls).toEqual(Array(times).fill(["blue", "b1"]));
  expect(track).toHaveBeenCalledTimes(times);
  if (times) expect(track.mock.lastCall?.[1]).toMatchObject({ sku_config: "blue", is_out_of_stock: true });
  // A group with nothing to choose isn't there.
  expect(screen.queryByText("Memory")).toBeNull();
});
