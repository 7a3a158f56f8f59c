/*
 * Renders the callout of each provider with a real store and clicks it twice. The settings are
 * dispatched before the render, because the Tamara address takes its country from them. Each case
 * names the event, the address and the parameters it expects, and the two expectations at the end
 * read what the spies have recorded.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../shell/testing/fakes";
import { AnalyticsZAT } from "../analytics/AnalyticsZAT";
import { configureStore } from "../app/configureStore";
import { SettingsActions } from "../marketplace/settings";
import type { InstalmentCalloutProps } from "./InstalmentCallout";
import { TabbyCalloutSnippet } from "./TabbyCalloutSnippet";
import { TamaraCalloutSnippet } from "./TamaraCalloutSnippet";

beforeEach(() => providePlatform(fakePlatform()));
afterEach(() => vi.restoreAllMocks());

/**
 * The null in the middle has to be dropped: the expected lists hold Z1 and Z2 with no gap between
 * them.
 */
const items = [{ skuConfig: "Z1", offerCode: "o1" }, null, { skuConfig: "Z2", offerCode: "o2" }];
const inCart = { cartItems: items as InstalmentCalloutProps["cartItems"] };

// The empty cart's case has a `cartCount` of 0 and expects parameters without that key, while the
// full cart's 3 is expected to be sent.
test.each<[string, typeof TamaraCalloutSnippet, Partial<InstalmentCalloutProps>, string, RegExp, object]>([
  [
    "a product's Tabby",
    TabbyCalloutSnippet,
    { pdpSku: "Z1" },
    "tabby_learn_more",
    /\/promos\/product-page\/installments\/en\/$/,
    { sku: "Z1" },
  ],
  [
    "an empty cart's Tamara",
    TamaraCalloutSnippet,
    { ...inCart, cartCount: 0 },
    "tamara_cart_learn_more",
    /\/widget-v2\/tamara-widget\.html\?lang=en&public_key=[\da-f-]{36}&country=SA&amount=99\.5$/,
    { skus: ["Z1", "Z2"], offerCodes: ["o1", "o2"] },
  ],
  [
    "a full cart's Tabby",
    TabbyCalloutSnippet,
    { ...inCart, cartCount: 3 },
    "tabby_cart_learn_more",
    /\/en\/$/,
    { skus: ["Z1", "Z2"], offerCodes: ["o1", "o2"], cartCount: 3 },
  ],
])("%s explains itself, once for two fingers", (_, Callout, props, event, address, parameters) => {
  const track = vi.spyOn(AnalyticsZAT, "track").mockReturnValue(undefined);
  const store = configureStore();
  // This is where `country=SA` in the Tamara address comes from.
  store.dispatch(SettingsActions.getSettingsSuccess({ country: { code: "SA" } }));
  const navigator = fakeNavigator();
  render(
    <Provider store={store}>
      <Callout navigator={navigator} amount={99.5} installmentsText="<b>4</b> payments" {...props} />
    </Provider>,
  );
  // Both clicks come before anything is expected, so a second event or a second modal would show
  // up below.
  for (const _finger of [1, 2]) fireEvent.click(screen.getByRole("button"));
  expect(track.mock.calls).toEqual([[event, parameters]]);
  expect(navigator.showModal).toHaveBeenCalledExactlyOnceWith({
    screen: "zarn.WebViewScreenWithCancel",
    passProps: { uri: expect.stringMatching(address) },
  });
});
