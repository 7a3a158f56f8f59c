/*
 * Pins down what is sent to the server after a tap: one code or null for each group in the
 * ordinary checkout, and one answer for each preference in the daily cart.
 */
import { expect, test } from "vitest";
import type { ShippingPreference, ShippingPreferenceGroups } from "./CheckoutData";
import { ShippingPreferencesUtil } from "./ShippingPreferencesUtil";

/**
 * Taken off the object and called bare, so neither may rely on "this".
 */
const { createRequestBody, dailyCreateRequestBody } = ShippingPreferencesUtil;

const fast: ShippingPreference = { code: "fast", status: "active" };
const slow: ShippingPreference = { code: "slow", status: "available" };
const never: ShippingPreference = { code: "never", status: "disabled" };
/**
 * Besides the group under test, one has nothing active and one is null; both must still appear in
 * the body, as null.
 */
const groups: ShippingPreferenceGroups = {
  shipping: [fast, slow, never],
  delivery: [{ code: "door", status: "available" }],
  other: null,
};

// Tapping the active preference clears its group, and so does a disabled one. A tap on a code that
// isn't in the list leaves "fast" as it was.
test.each<[string, ShippingPreference | undefined, string | null]>([
  ["nothing", undefined, "fast"],
  ["another one", slow, "slow"],
  ["the chosen one", fast, null],
  ["one that can't be chosen", never, null],
  ["one that isn't there", { code: "gone", status: "available" }, "fast"],
])("a tap on %s", (_, tapped, shipping) => {
  expect(createRequestBody(groups, tapped)).toEqual({ shipping, delivery: null, other: null });
});

test("the first of two active preferences holds", () => {
  expect(createRequestBody({ shipping: [fast, { ...slow, status: "active" }] })).toEqual({
    shipping: "fast",
  });
});

test("in the daily cart each preference has an answer of its own", () => {
  const list: ShippingPreference[] = [
    { code: "door", type: "switch", status: "available" },
    { code: "bags", type: "checkbox", status: "active" },
    { code: "note", status: "active" },
  ];
  // The tapped door switches from available to true and the active bags stay true, while the note,
  // which has no type, is sent as null.
  expect(dailyCreateRequestBody(list, list[0])).toEqual({ door: true, bags: true, note: null });
  expect(dailyCreateRequestBody()).toEqual({});
});
