/*
 * Checks which rows lose their whole frame, title included, when no products are found. A full
 * `Module` is drawn with a product answer that is empty, and the computed `display` of its frame
 * is compared with the expected one. Three carousel types have to vanish, while a product list
 * keeps its frame.
 */
import { act, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { afterEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { configureStore } from "../../app/configureStore";
import { Marketplace } from "../../marketplace/Marketplace";
import { Module } from "../Module";
import { ModuleHelper } from "../ModuleHelper";
import { registerModules } from "../moduleTable";
import { modules } from "../products/modules";

afterEach(() => {
  // The selected marketplace is static and outlives a test, so it is put back for the next one.
  Marketplace._selectedMarketplace = "zarn";
});

test.each([
  ["daily", "productCarousel", "none"],
  ["daily", "itemCarousel", "none"],
  ["food", "outletCarousel", "none"],
  // Its header may lead on to others.
  ["zarn", "productList", "flex"],
] as const)(
  "in %s the frame of a %s that got no products has display: %s",
  async (marketplace, type, display) => {
    providePlatform(fakePlatform());
    registerModules(modules);
    // The promise resolves with an empty list instead of failing, so what is tested is "nothing
    // found" and not an error.
    vi.spyOn(ModuleHelper, "getModuleProducts").mockResolvedValue({ products: [], analytics: {} });
    Marketplace._selectedMarketplace = marketplace;
    const item = { type, moduleHeader: { titleText: "Title" } };
    render(
      <Provider store={configureStore()}>
        <Module item={item} index={0} navigator={fakeNavigator()} />
      </Provider>,
    );
    // Lets the resolved promise and the state changes that follow it take effect. Before that a
    // row may still count as awaited, and an awaited frame is shown even when it is empty.
    await act(async () => undefined);
    expect(getComputedStyle(screen.getByTestId("page-row")).display).toBe(display);
  },
);
