/*
 * Tests the offers sheet as a whole, tickets included. `open` renders it with a single offer and a
 * basket that has the code "SAVE", so a case decides by its own `couponCode` whether the offer is
 * automatic, applied or still to be chosen. One test reads the text in order, the other presses
 * the button through a refusal and a success.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { Alert } from "react-native";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { texts } from "../../../src/app/texts";
import { I18n } from "../../../src/i18n/I18n";
import type { FoodDiscountData } from "../FoodDiscountData";
import FoodAvailableOffersScreen from "./FoodAvailableOffersScreen";

let navigator: ReturnType<typeof fakeNavigator>;
beforeEach(() => {
  providePlatform(fakePlatform());
  I18n.configure(...texts);
  navigator = fakeNavigator();
});

/**
 * `discount` is spread last, so a case can replace the defaults. The code "D" is what ties the
 * offer to its nudge.
 */
function open(discount: FoodDiscountData, onApply = vi.fn(() => Promise.resolve())) {
  const { container } = render(
    <FoodAvailableOffersScreen
      componentId="sheet"
      navigator={navigator}
      discounts={[{ discountCode: "D", displayMessageDetailed: "Ten percent off", ...discount }]}
      nudgeMessages={{ D: "Add one more" }}
      couponInfoCode="SAVE"
      onApply={onApply}
    />,
  );
  return { onApply, text: container.textContent };
}

// The cases are an automatic offer with and without a short message, the one in the basket, and
// one that can be applied.
test.each<[FoodDiscountData, string]>([
  [{ shortDisplayMessage: "10%" }, "10%Applied automaticallyTen percent offAdd one more"],
  [{}, "Ten percent offApplied automaticallyAdd one more"],
  [{ couponCode: "SAVE" }, "Ten percent offAppliedAdd one more"],
  [{ couponCode: "OTHER", shortDisplayMessage: "10%" }, "10%APPLYTen percent offAdd one more"],
])("an offer says once what it is, and whether it holds: %j", (discount, shown) => {
  // "See more" closes the expected text, so a detailed message drawn a second time before it would
  // break the match.
  expect(open(discount).text).toContain(`${shown}See more`);
});

test("an offer that is taken closes the sheet; one that isn't says why and can be tried again", async () => {
  const alert = vi.spyOn(Alert, "alert").mockReturnValue(undefined);
  // Only the first call is refused; later ones fall back to the resolving function.
  const onApply = vi.fn(() => Promise.resolve()).mockRejectedValueOnce(new Error());
  open({ couponCode: "OTHER" }, onApply);
  const apply = () => fireEvent.click(screen.getByRole("button", { name: "APPLY" }));
  // The async `act` lets the refusal settle, so the error is there to check before the second
  // press.
  await act(async () => apply());
  expect(alert).toHaveBeenCalledOnce();
  expect(navigator.dismissOverlay).not.toHaveBeenCalled();
  apply();
  await waitFor(() => expect(navigator.dismissOverlay).toHaveBeenCalledOnce());
  expect(onApply).toHaveBeenLastCalledWith("OTHER");
});
