/*
 * Runs the edit screen against a pretend server and checks two things: which request a press on
 * Remove sends, and that a line beside its free twin offers no change. The store is filled by
 * dispatching `getCartDataSuccess`, the way a loaded cart arrives.
 */
import { screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { settle, showScreen } from "../../../../shell/testing/showScreen";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import { InstantCartActions } from "../InstantCartActions";
import { instantBasket } from "../InstantCartService";
import { InstantCartEditScreen } from "./InstantCartEditScreen";

beforeEach(() => void vi.useFakeTimers());
// The clock, the basket and the chosen marketplace outlive a single test, so they are put back for
// the next one.
afterEach(() => {
  vi.useRealTimers();
  instantBasket.forget();
  Marketplace._selectedMarketplace = "zarn";
});

const plain = { sku: "cake", itemCode: "plain", qty: 1, title: "Cake", selectedModifiers: [] };
const happy = { ...plain, itemCode: "happy", qty: 2, selectedModifiers: ["happy"] };

test.each([
  ["a product that was chosen in two ways", [plain, happy], "customization/remove", { itemCode: "plain" }],
  ["a product that was chosen in one", [plain], "item/remove", {}],
])("of %s only the line goes that the customer takes out", async (_, items, path, body) => {
  const { server } = await showScreen(
    InstantCartEditScreen,
    {},
    {
      marketplace: "zarninstant",
      answers: { [path]: { count: 0, items: [] } },
      actions: [InstantCartActions.getCartDataSuccess({ count: items.length, items })],
    },
  );
  // Lines are drawn in their order, so the first Remove is that of `plain`. With two lines its
  // `itemCode` goes along; with one, the sku is enough.
  screen.getAllByRole("button", { name: /Remove/ })[0]?.click();
  await settle(1000);
  expect([server.asked, server.bodies]).toEqual([
    [expect.stringContaining(path)],
    [{ sku: "cake", ...body }],
  ]);
});

test("what comes free with its own kind has no choices to change", async () => {
  // Both lines share the sku and differ in `itemCode`, which would count as a choice if the second
  // weren't a freebie.
  const items = [plain, { ...plain, itemCode: "gift", isFreebie: true }];
  const actions = [InstantCartActions.getCartDataSuccess({ count: 1, items })];
  await showScreen(InstantCartEditScreen, {}, { marketplace: "zarninstant", actions });
  expect(screen.queryByRole("button", { name: /Change/ })).toBeNull();
});
