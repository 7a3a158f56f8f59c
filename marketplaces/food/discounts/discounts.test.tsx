/*
 * Tests the offer's sheet and the button that picks a way of delivery, both rendered against a
 * fake platform. Buttons are looked up by text key, such as copy_coupon_code, and not by wording.
 * The sheet's tests go through one helper that returns the navigator, whose calls show whether the
 * sheet was dismissed.
 */
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import { beforeEach, expect, test } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import type { FoodDiscountData } from "../FoodDiscountData";
import { FoodDeliveryTypeBtn } from "../restaurant/FoodRestaurantDetailsScreen/FoodDeliveryTypeBtn";
import FoodDiscountDetailsScreen from "./FoodDiscountDetailsScreen";

let platform: ReturnType<typeof fakePlatform>;
// A new platform for each test keeps the clipboard's call count from carrying over.
beforeEach(() => {
  platform = fakePlatform();
  providePlatform(platform);
});

function open(discount: FoodDiscountData) {
  const navigator = fakeNavigator();
  render(<FoodDiscountDetailsScreen componentId="offer" navigator={navigator} discount={discount} />);
  return navigator;
}

// The copy is checked at once, but the dismissal is waited for because the sheet may take a moment
// to close.
test("an offer's code is taken along, and its sheet leaves", async () => {
  const navigator = open({ displayMessage: "<b>10%</b> back", couponCode: "SUPPER10" });
  fireEvent.click(screen.getByRole("button", { name: "copy_coupon_code" }));
  expect(platform.clipboard.setString).toHaveBeenCalledExactlyOnceWith("SUPPER10");
  await waitFor(() => expect(navigator.dismissOverlay).toHaveBeenCalledOnce());
});

test("an offer without a code has its conditions, but nothing to copy", () => {
  open({ displayMessage: "10% back", displayMessageDetails: ["Today only", "In credits"] });
  expect(screen.getByText("In credits")).toBeTruthy();
  expect(screen.queryByRole("button", { name: "copy_coupon_code" })).toBeNull();
});

// Each row pairs a button's state with what a tap sets off. A selected button does nothing, even
// when it is disabled with a reason; a disabled one responds only if it has a reason to tell.
test.each<[{ selected: boolean; disabled?: boolean; hasReason?: boolean }, string[]]>([
  [{ selected: false }, ["chosen"]],
  [{ selected: true }, []],
  [{ selected: false, disabled: true }, []],
  [{ selected: false, disabled: true, hasReason: true }, ["told why not"]],
  [{ selected: true, disabled: true, hasReason: true }, []],
])("a way of delivery that is %j can be %j", ({ hasReason, ...state }, outcome) => {
  // Recording names in order also catches a tap that would call both handlers.
  const happened: string[] = [];
  render(
    <FoodDeliveryTypeBtn
      {...state}
      icon={{ uri: "rider" }}
      text="Delivery"
      onPress={() => happened.push("chosen")}
      onDisabledPress={hasReason ? () => happened.push("told why not") : undefined}
    />,
  );
  fireEvent.click(screen.getByRole("radio"));
  expect(happened).toEqual(outcome);
});
