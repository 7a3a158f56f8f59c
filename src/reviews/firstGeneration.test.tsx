/*
 * Walks through the purchase and product review forms, the success screen and the change of name,
 * against a fake server and navigator. Screens are rendered one at a time: where one would open
 * another, the test looks at the navigator's last call and, if needed, runs the callback passed
 * along. What counts is mostly the last request body, since it shows what the form makes of a
 * saved review.
 */
import { act, fireEvent, screen } from "@testing-library/react";
import { beforeEach, expect, test, vi } from "vitest";
import { pressBack } from "../../shell/react-native/backHandler";
import { press, showScreen } from "../../shell/testing/showScreen";
import { CustomerActions } from "../account/CustomerActions";
import { AnalyticsZAT } from "../analytics/AnalyticsZAT";
import ReviewProductFormScreen from "./ReviewProductFormScreen";
import ReviewPurchaseFormScreen from "./ReviewPurchaseFormScreen";
import ReviewSuccessScreen from "./ReviewSuccessScreen";
import ReviewUpdateNameScreen from "./ReviewUpdateNameScreen";

/**
 * Keeps events from really being sent. mockClear forgets the calls between tests but leaves this
 * empty implementation in place.
 */
const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
beforeEach(() => void track.mockClear());

const product = { purchaseItemNr: "P1", skuConfig: "Z1", isProductReviewable: true, title: "Milk" };
/**
 * The names are in lower case so that the expected "Layla H." also proves the capitals and the
 * shortened last name.
 */
const layla = [CustomerActions.signInSuccess({ id: 1, firstName: "layla", lastName: "haddad" })];
/**
 * Mixes a number with a boolean, as saved answers may, and carries a note that has to survive the
 * round trip through the form.
 */
const saved = { rating: 4, isWellDescribed: 1, isDeliveredInTime: false, note: "kept" };

// The product is reviewable in both rows, so the answer to isWellDescribed alone decides: 1 leads
// to the product form, 0 straight to the success screen.
test.each([
  ["as described", {}, "zarn.ReviewProductFormScreen"],
  ["not as described", { isWellDescribed: 0 }, "zarn.ReviewSuccessScreen"],
])("an item %s leads on to what comes next", async (_name, more, next) => {
  const { server, navigator } = await showScreen(
    ReviewPurchaseFormScreen,
    { product },
    { actions: layla, answers: { "purchase-reviews/get": { ...saved, ...more } } },
  );
  expect(document.body.textContent).toContain("Layla H.");
  await press("Send");
  // Untouched answers go back as they came: isDeliveredInTime stays false and isn't turned into 0.
  expect(server.bodies.at(-1)).toEqual({
    purchaseItemNr: "P1",
    ...saved,
    ...more,
    isAnonymous: false,
    displayName: "Layla H.",
  });
  const [request] = navigator.push.mock.lastCall as [{ screen: string }];
  expect(request.screen).toBe(next);
});

test("a new name ends anonymity, and an anonymous review names nobody", async () => {
  const { server, navigator } = await showScreen(
    ReviewPurchaseFormScreen,
    { product },
    { actions: layla, answers: { "purchase-reviews/get": { ...saved, isAnonymous: true } } },
  );
  await press("Change name");
  // The overlay isn't rendered here, so its callback is taken from the navigator's call and run by
  // hand.
  const [{ passProps }] = navigator.showOverlay.mock.lastCall as [
    { passProps: { onChangeName: (name: string) => void } },
  ];
  act(() => passProps.onChangeName("Lulu"));
  expect(document.body.textContent).toContain("Lulu");
  // The review was saved as anonymous, but the new name has cleared the box, so this press ticks
  // it again. Lulu must then be missing from the request.
  await press(/Post without my name/, "checkbox");
  await press("Send");
  expect(server.bodies.at(-1)).toMatchObject({ isAnonymous: true, displayName: null, isNicknamed: false });
});

test("a comment that was emptied is sent as an empty one, and who has no name is anonymous", async () => {
  // No sign-in action is passed, which leaves the form without a name to show.
  const answers = { "purchase-reviews/get": { ...saved, comment: "Late" } };
  const { server } = await showScreen(ReviewPurchaseFormScreen, { product }, { answers });
  expect(document.body.textContent).toContain("Anonymous");
  fireEvent.change(screen.getByDisplayValue("Late"), { target: { value: "" } });
  await press("Send");
  // The empty string has to be present: if the form dropped the field, the server couldn't tell an
  // emptied comment from an untouched one.
  expect(server.bodies.at(-1)).toMatchObject({ comment: "" });
});

test("words are asked for once there are stars, and have an end", async () => {
  await showScreen(ReviewPurchaseFormScreen, { product }, { answers: { "purchase-reviews/get": null } });
  expect(screen.queryByLabelText("Your words about the seller")).toBeNull();
  // Each question has a radio of either name. All are set to No and then to Yes, so Yes is what
  // remains.
  for (const name of ["No", "Yes"])
    for (const one of screen.getAllByRole("radio", { name })) fireEvent.click(one);
  await press("5 of 5 stars");
  const send = () => screen.getByRole("button", { name: "Send" }).getAttribute("aria-disabled");
  // An enabled button may lack the attribute altogether, hence the check against "true" instead of
  // for "false".
  expect(send()).not.toBe("true");
  fireEvent.change(screen.getByLabelText("Your words about the seller"), {
    target: { value: "a".repeat(1001) },
  });
  expect(send()).toBe("true");
});

test("the product can be skipped", async () => {
  const { server, navigator } = await showScreen(ReviewProductFormScreen, { product });
  await press("Skip");
  expect(track).toHaveBeenCalledExactlyOnceWith("touch_reviewproduct_dropoff", { inr: "P1", sku: "Z1" });
  // The one request is the loading of an earlier review; skipping must not create one.
  expect(server.asked).toEqual(["post /reviews/collect/v1/product-reviews/get"]);
  expect(navigator.push).toHaveBeenCalledOnce();
});

test("the way from the end leads to the other items, and back leads nowhere", async () => {
  const onReviewSuccess = vi.fn();
  const { navigator } = await showScreen(ReviewSuccessScreen, { onReviewSuccess });
  // True means that the press was handled, so the platform doesn't go back by itself.
  expect(pressBack()).toBe(true);
  await press("Review another item");
  expect(onReviewSuccess).toHaveBeenCalledOnce();
  expect(navigator.popToRoot).toHaveBeenCalledOnce();
});

test("a name is neither empty nor endless", async () => {
  const onChangeName = vi.fn();
  await showScreen(ReviewUpdateNameScreen, { displayName: "Layla H.", onChangeName });
  const write = (value: string) => fireEvent.change(screen.getByRole("textbox"), { target: { value } });
  // A blank is not empty to a plain length check, so it stands for names that need trimming; 101
  // letters are too many.
  for (const name of [" ", "a".repeat(101)]) {
    write(name);
    await press("Save");
  }
  expect(onChangeName).not.toHaveBeenCalled();
  write("Lulu");
  await press("Save");
  expect(onChangeName).toHaveBeenCalledExactlyOnceWith("Lulu");
});
