/*
 * Renders a reduced grocery as a tile and as a row, and checks what is read out, the sizes, and
 * the prices reported when it is added to the cart.
 */
import { screen } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { groceryBasket } from "../../../marketplaces/daily/GroceryCartService";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { press, settle, show } from "../../../shell/testing/showScreen";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { Marketplace } from "../../marketplace/Marketplace";
import { ProductBox } from "./ProductBox";

// Clock, basket and marketplace are shared by the whole module, so they are put back before the
// next case.
afterEach(() => {
  vi.useRealTimers();
  groceryBasket.forget();
  Marketplace._selectedMarketplace = "zarn";
});

test.each([false, true])(
  "a grocery that is reduced says so wherever it stands (in a row: %s)",
  async (horizontal) => {
    vi.useFakeTimers();
    const track = vi.spyOn(AnalyticsZAT, "track").mockReturnValue(undefined);
    const item = {
      ...{ sku: "S", psku_code: "P", name: "Milk", price: 20, deal: { deal_price: 15 }, zarnone_price: 14 },
      variants: [{ variant_value: "1 L" }, { variant_value: "2 L" }],
    };
    const line = { pskuCode: "P", qty: 1 };
    await show(<ProductBox item={item} navigator={fakeNavigator()} horizontal={horizontal} />, {
      marketplace: "daily",
      answers: { "item/add": { count: 1, items: [line] } },
    });
    // The discount is (20 - 15) / 20, hence 25%. The item has no sale_price, so the 15 also proves
    // the fallback to the deal's price, here and in the tracked event below.
    expect(screen.getByRole("button", { name: /^25%.*Milk.*15\.00.*20\.00.*14\.00/ })).toBeTruthy();
    if (!horizontal) expect(screen.getByText("1 L · 2 L")).toBeTruthy();
    await press(/^Add to cart/);
    await settle(500);
    expect(track).toHaveBeenCalledWith(
      "item_cart_add",
      expect.objectContaining({ price: 20, dealPrice: 15 }),
    );
  },
);
