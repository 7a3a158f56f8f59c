/*
 * Checks what a press on a label reports and opens, when a label takes no press or isn't drawn,
 * and which of several special prices is shown. The tests press by visible text, then read the
 * calls recorded by a fake navigator and by the `track` spy. That spy is shared, so it is cleared
 * before each test.
 */
import { screen } from "@testing-library/react";
import { beforeEach, expect, test, vi } from "vitest";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { press, show } from "../../../../shell/testing/showScreen";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { InstantPriceDetailsTag } from "../InstantPriceDetailsTag";
import { InstantProductLabel } from ".";

const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
beforeEach(() => {
  track.mockClear();
});

const onPress = () => undefined;
/**
 * Holds all three codes at once, so a sheet gets the right one only if the label picks it by type.
 */
const config = { text: "Look", discount_code: "D", bundle_code: "B", freebie_code: "F" };

// A row holds the label's type, the sheet's name without `zarn.Instant`, the props compared by
// value, and the names of props that only have to be there.
test.each([
  ["discount", "OfferInfoScreen", { discountCode: "D", onPress }, ["parentNavigator"]],
  ["bundle", "BundleInfoScreen", { bundleCode: "B" }, ["parentNavigator"]],
  ["freebie", "FreebieDetailsScreen", { freebieCode: "F", onPress }, []],
  ["generic", undefined, {}, []],
] as const)(
  "a press on a %s label reports it and explains what can be explained",
  async (type, opened, passProps, more) => {
    const navigator = fakeNavigator();
    const label = { type, code: "c", infoIcon: "https://cdn.example/i.png", config };
    // `lt` is there to be overwritten: the event must carry the label's own type.
    const trackingParams = { sku: "S", lc: "PDP", lt: "other" };
    await show(<InstantProductLabel {...{ label, navigator, trackingParams, onPress }} />, { navigator });
    await press("Look");
    expect(track.mock.calls).toEqual([["label_click", { sku: "S", lc: "PDP", lbc: "c", lt: type }]]);
    const [request] = navigator.showOverlay.mock.calls.flat() as { screen: string; passProps: object }[];
    // For "generic" both sides are undefined, which proves that no sheet opened.
    expect(request?.screen).toBe(opened && `zarn.Instant${opened}`);
    // `toMatchObject` lets additional props pass, so the names are compared as a complete list.
    const expected = [...Object.keys(passProps), ...more, "label"].sort();
    if (opened) expect(Object.keys(request?.passProps ?? {}).sort()).toEqual(expected);
    expect(request?.passProps ?? {}).toMatchObject(passProps);
  },
);

test("a label without more to say takes no press, and an empty one isn't there", async () => {
  const { container, rerender } = await show(<InstantProductLabel label={{ type: "discount", config }} />);
  expect(screen.getByText("Look")).toBeTruthy();
  expect(screen.queryByRole("button")).toBeNull();
  rerender(<InstantProductLabel label={{}} />);
  expect(container.textContent).toBe("");
});

test("of several special prices the one for the fewest shows, and explains itself", async () => {
  const navigator = fakeNavigator();
  // The empty exclusive price is passed over, and the VIP price of 8 wins over the sale's 9. `as
  // never` gets a string past the type check.
  const prices = {
    salePriceDetails: { price: 9 },
    vipPriceDetails: { price: "8.00" as never, popupDetails: { title: "Members" } },
    exclusivePriceDetails: {},
  };
  await show(<InstantPriceDetailsTag navigator={navigator} {...prices} />, { navigator });
  await press(/8/);
  expect(navigator.showOverlay.mock.lastCall?.[0]).toMatchObject({
    screen: "zarn.InstantSpecialPricePopupScreen",
    passProps: { popupDetails: { title: "Members" } },
  });
});
