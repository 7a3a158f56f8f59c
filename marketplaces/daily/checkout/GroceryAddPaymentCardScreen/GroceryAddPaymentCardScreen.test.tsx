/*
 * Compares the card form's button with an ordinary grocery button by the corner radius that the
 * page computes for each.
 */
import { screen } from "@testing-library/react";
import { afterEach, expect, test } from "vitest";
import { showScreen } from "../../../../shell/testing/showScreen";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import { GroceryButton } from "../../ScreenFooter";
import { GroceryAddPaymentCardScreen } from "./GroceryAddPaymentCardScreen";

afterEach(() => {
  // The selected marketplace is a static field that outlives a test.
  Marketplace._selectedMarketplace = "zarn";
});

/**
 * Puts both buttons on one page, so they are drawn under the same theme and the test needs no
 * radius written into it.
 */
const Both: typeof GroceryAddPaymentCardScreen = (props) => (
  <>
    <GroceryAddPaymentCardScreen {...props} />
    <GroceryButton title="Any other" onPress={() => undefined} />
  </>
);

test("the card form's button has the corners of the other grocery buttons", async () => {
  const params = {
    getSelectedCreditCardMask: () => undefined,
    handleThreeDSecure: () => undefined,
    onAddCardFailed: () => undefined,
  };
  await showScreen(Both, params as never, { marketplace: "daily" });
  const cornerOf = (name: string | RegExp) =>
    getComputedStyle(screen.getByRole("button", { name })).borderTopLeftRadius;
  expect(cornerOf(/add my card/i)).toBe(cornerOf("Any other"));
});
