/*
 * Checks which brand logos the form shows and in what order, with the country's settings and with
 * a list from the shop.
 */
import { screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { show } from "../../../shell/testing/showScreen";
import { SettingsActions } from "../../marketplace/settings";
import { PaymentCardForm } from "./PaymentCardForm";

// The settings below don't know "jcb" and "maestro", so the second case also proves that the
// shop's own list isn't filtered by them.
test.each([
  ["the country takes", undefined, ["visa", "mastercard", "amex", "mada"]],
  ["the shop itself names", ["mada", "jcb", "visa", "maestro"], ["mada", "jcb", "visa", "maestro"]],
])("the brands that %s stand in their order", async (_, brands, shown) => {
  // Written in another order than the first case expects, so the order can't come from the
  // settings.
  const cardBrand = { amex: true, mada: true, mastercard: true, visa: true };
  await show(<PaymentCardForm title="Add" onSubmit={vi.fn()} brands={brands} />, {
    actions: [SettingsActions.getSettingsSuccess({ card_brand: cardBrand })],
  });
  expect(screen.getAllByRole("img").map((logo) => logo.getAttribute("aria-label"))).toEqual(shown);
});
