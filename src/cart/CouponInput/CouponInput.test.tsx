/*
 * Runs CouponInput through refusing, correcting, clearing and removing a code, through links in a
 * refusal and through opening the coupon centre. The helper show renders it with a store made from
 * the app's own reducer, a fake navigator and spies for the callbacks. The tests then act as a
 * customer would, by field and button name, and play the server by changing the props.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { Linking } from "react-native";
import { Provider } from "react-redux";
import { legacy_createStore } from "redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { rootReducer } from "../../app/configureStore";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import { CouponInput, type CouponInputProps } from "./CouponInput";

beforeEach(() => {
  // Platform and texts have to be in place before a render, since the buttons are found by their
  // translated names.
  providePlatform(fakePlatform());
  I18n.configure(...texts);
});
// Gives Linking and AnalyticsZAT their own methods back, so spies don't reach into the next test.
afterEach(() => vi.restoreAllMocks());

function show(given: Partial<Omit<CouponInputProps, "onApply" | "onRemove">>) {
  const props = {
    isLoading: false,
    onApply: vi.fn(),
    onRemove: vi.fn(),
    cartTotal: 80,
    navigator: fakeNavigator(),
    ...given,
  };
  // What is passed in more lasts for one render: a later change without isLoading is back at
  // false. The component stays mounted throughout, so typed text survives.
  const element = (more: Partial<CouponInputProps> = {}) => (
    <Provider store={legacy_createStore(rootReducer)}>
      <CouponInput {...props} {...more} />
    </Provider>
  );
  const { rerender } = render(element());
  return { ...props, change: (more: Partial<CouponInputProps>) => rerender(element(more)) };
}

/**
 * Looked up at each use, as the input goes away once a code is accepted.
 */
const field = () => screen.getByRole<HTMLInputElement>("textbox");
const press = (name: string | RegExp) => fireEvent.click(screen.getByRole("button", { name }));

test("a refused code can be corrected or cleared, an accepted one only removed", () => {
  // The cast gets a null past the type: a coupon without a code has to leave an empty field, whose
  // apply button does nothing.
  const { change, onApply, onRemove } = show({ coupon: { code: null as never } });
  press("Apply");
  expect(onApply).not.toHaveBeenCalled();
  fireEvent.change(field(), { target: { value: "SPRNG" } });
  press("Apply");
  change({ coupon: { code: "SPRNG", error: "Unknown", errorHTML: "<b>No such code</b>" } });
  // The HTML reason takes the place of the plain one, so "Unknown" must not be on the screen,
  // while the refused code stays in the field for correction.
  expect([field().value, screen.queryByText("Unknown")]).toEqual(["SPRNG", null]);
  expect(screen.getByText("No such code")).toBeTruthy();

  fireEvent.change(field(), { target: { value: "SPRING" } });
  press("Apply");
  expect(onApply.mock.calls).toEqual([["SPRNG"], ["SPRING"]]);
  press("Clear the code");
  expect([field().value, onRemove.mock.calls.length]).toEqual(["", 1]);

  // Empty strings count as no error, so this coupon is accepted and the input gives way.
  change({ coupon: { code: "SPRING", error: "", errorHTML: "" } });
  expect(screen.queryByRole("textbox")).toBeNull();
  change({ coupon: { code: "SPRING" }, isLoading: true });
  press("Remove");
  // The one call is still that of the clear button; pressing Remove while loading adds none.
  expect(onRemove).toHaveBeenCalledOnce();
  change({ coupon: { code: "SPRING" } });
  press("Remove");
  expect(onRemove).toHaveBeenCalledTimes(2);
});

test("why a code was refused may lead to a page, or to the phone", () => {
  const open = vi.spyOn(Linking, "openURL").mockResolvedValue(undefined);
  const errorHTML = '<a href="/terms">Terms</a> <a href="tel:800">Call us</a>';
  const { navigator } = show({ coupon: { code: "OLD", errorHTML } });
  for (const link of ["Terms", "Call us"]) fireEvent.click(screen.getByText(link));
  // The path goes to the navigator and the tel: link to the phone, each of them once and neither
  // to both.
  expect(navigator.push).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ passProps: { unstructured: "/terms" } }),
  );
  expect(open.mock.calls).toEqual([["tel:800"]]);
});

test("the coupon centre opens with what it will show", () => {
  const track = vi.spyOn(AnalyticsZAT, "track").mockReturnValue(undefined);
  const { navigator } = show({
    showAvailableOffersButton: true,
    coupon: { code: "OLD", error: "Over" },
    couponTray: { couponsV2: [{ idCoupon: 7, code: "ONE", state: "locked", validCustomerType: "zarn_one" }] },
  });
  press("View available offers");
  // The first coupon has position 1, not 0, and its absent unlock criteria are reported as null.
  const entry = { pn: "page_coupon_centre", id_coupon: 7, coupon_code: "ONE", unlock_criteria: null, ix: 1 };
  // The order counts too: the click is tracked before the list of coupons.
  expect(track.mock.calls).toEqual([
    ["coupon_centre_click", { plx: "page_cart", code: "OLD" }],
    ["page_coupon_centre", { couponCentreList: [{ ...entry, is_one_exclusive: 1, locked_status: 1 }] }],
  ]);
  expect(navigator.showOverlay).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ screen: "zarn.DiscountOffersOverlayScreen" }),
  );
});
