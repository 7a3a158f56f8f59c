/*
 * Tests the rating from the row on an order, through the question and the form, to the thanks.
 * Screens are rendered with a fake server and a navigator whose calls can be counted, so the
 * checks go by visible text, request bodies and calls. The small helpers at the top and the open
 * function further down carry the shared set-up. Time is faked, which lets the tests of closing
 * step to just before and just after a deadline.
 */
import { act, fireEvent, screen } from "@testing-library/react";
import { Alert } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { later, Refused, type Reply } from "../../../shell/testing/fakeServer";
import { press, settle, show, showScreen } from "../../../shell/testing/showScreen";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { EventEmitter } from "../../../src/links/EventEmitter";
import { Marketplace } from "../../../src/marketplace/Marketplace";
import { InstantOrderRating } from "./InstantOrderRating";
import InstantOrderRatingCalloutScreen from "./InstantOrderRatingCalloutScreen";
import type { InstantOrderRatingForm, InstantOrderRatingInfo } from "./InstantOrderRatingData";
import InstantOrderRatingSubmitScreen from "./InstantOrderRatingSubmitScreen";
import InstantOrderRatingSuccessScreen from "./InstantOrderRatingSuccessScreen";

/**
 * Both spies are made once for the whole run, so their calls would add up from test to test if
 * they weren't cleared before each.
 */
const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
beforeEach(() => {
  // Has to come before a screen is rendered, or its timers would be set on the real clock.
  vi.useFakeTimers();
  track.mockClear();
  alert.mockClear();
});
afterEach(() => {
  vi.useRealTimers();
  // The field is static and outlives a test, so a marketplace selected in one would still hold in
  // the next.
  Marketplace._selectedMarketplace = "zarn";
});
const marketplace = "zarninstant";
/**
 * Joins all texts without gaps, which is why the expectations read Yours4 and +3more.
 */
const page = () => document.body.textContent ?? "";
const star = (count: number) => press(`${count} of 5 stars`);

/**
 * Has a rating but neither flag, so on its own it stands for an order that can be looked at and
 * not changed.
 */
const badge = { ratingBadge: { rating: "4" }, rateOrderText: "Yours", editRatingLabel: "Change" };
// The columns are the text of the row, the data, how many calls a press on the row makes, and the
// label of the edit button if there is one.
test.each<[string, InstantOrderRatingInfo, number, string | undefined]>([
  ["Rate it", { canBeRated: true, rateOrderText: "Rate it" }, 1, undefined],
  ["Yours4", { ...badge, canBeEdited: true }, 0, "Change"],
  ["Yours4", badge, 0, undefined],
])("%s: %o", async (row, orderRating, presses, edit) => {
  const onPressRateOrder = vi.fn();
  await show(<InstantOrderRating {...{ orderRating, onPressRateOrder }} />, { marketplace });
  fireEvent.click(screen.getByText(orderRating.rateOrderText ?? ""));
  // One call without arguments is written [[]]. Pressing the edit button passes true instead,
  // which is how the receiver tells a change from a first rating.
  expect(onPressRateOrder.mock.calls).toEqual(presses ? [[]] : []);
  expect(page()).toBe(row + (edit ?? ""));
  if (edit) await press(edit);
  if (edit) expect(onPressRateOrder).toHaveBeenLastCalledWith(true);
});

const callout = { orderNr: "Q1", title: "How was it?", images: ["a", "b"], extraItems: 3 };
test("a star of the question leads on once, and isn't a dismissal", async () => {
  const [onStarPress, onDismiss] = [vi.fn(), vi.fn()];
  await showScreen(
    InstantOrderRatingCalloutScreen,
    { ratingConfig: callout, onStarPress, onDismiss },
    { marketplace },
  );
  expect(page()).toContain("+3more");
  await star(3);
  // Comes after the question has been answered and must not be passed on.
  await star(5);
  // Leaves time for the overlay to finish closing, so that a late onDismiss would be caught below.
  await settle(1000);
  expect(onStarPress).toHaveBeenCalledExactlyOnceWith(3);
  expect(onDismiss).not.toHaveBeenCalled();
  expect(track.mock.calls).toEqual([["rating_callout", { oid: "Q1" }]]);
});

/**
 * Two of the three tags allow a comment, so one can be taken back while the other keeps the box
 * open.
 */
const bad = {
  tags: [
    { code: "late", text: "Late" },
    { code: "cold", text: "Cold", withComment: true },
    { code: "other", text: "Other", withComment: true },
  ],
  commentPlaceholder: "Say more",
};
/**
 * The groups for 2 and 5 stars share no code, so going from one to the other drops every chosen
 * tag. Other numbers of stars have no group.
 */
const form: InstantOrderRatingForm = {
  questionCode: "q",
  title: "Well?",
  tagGroups: { 2: bad, 5: { tags: [{ code: "fast", text: "Fast" }] } },
};

/**
 * Later entries win in both spreads: a test can replace the loaded form or the props by naming
 * them again.
 */
async function open(answers: Record<string, Reply> = {}, props = {}) {
  const [onRatingSubmitSuccess, onModalClose] = [vi.fn(), vi.fn()];
  const shown = await showScreen(
    InstantOrderRatingSubmitScreen,
    { orderNumber: "Q1", location: "order_list", onRatingSubmitSuccess, onModalClose, ...props },
    { marketplace, answers: { "get-rating": form, ...answers } },
  );
  // The bodies and the addresses asked for are matched by index, and only submits are kept, as
  // loading the form is a request too. Being a function, it reads the list at the moment of the
  // check.
  const sent = () => shown.server.bodies.filter((_, index) => shown.server.asked[index]?.includes("submit"));
  return { ...shown, sent, onRatingSubmitSuccess, onModalClose };
}
const send = () => press("Send rating");

test("what is said goes out in the order in which it was chosen, once", async () => {
  const { sent, navigator, onRatingSubmitSuccess, onModalClose } = await open({
    "submit-rating": { title: "Ta" },
  });
  // No star has been chosen, so the button is disabled and nothing goes out.
  await send();
  expect(sent()).toEqual([]);
  await star(2);
  // Chosen as other, late, cold; taking other back leaves late, cold, in the order of choice. Cold
  // still allows the comment.
  for (const tag of ["Other", "Late", "Cold"]) await press(tag, "checkbox");
  await press("Other", "checkbox");
  fireEvent.change(screen.getByRole("textbox"), { target: { value: "Sorry" } });
  // Both clicks fall into one act, before the loading state can reach the button, so it is the ref
  // in useRatingForm that holds the second back.
  await act(async () => {
    fireEvent.click(screen.getByRole("button", { name: "Send rating" }));
    fireEvent.click(screen.getByRole("button", { name: "Send rating" }));
  });
  await settle();
  expect(sent()).toEqual([
    { orderNr: "Q1", questionCode: "q", rating: 2, tags: ["late", "cold"], comment: "Sorry" },
  ]);
  expect(track).toHaveBeenCalledExactlyOnceWith("submit_rating", { lc: "order_list", oid: "Q1", star: 2 });
  expect(navigator.dismissModal).toHaveBeenCalledOnce();
  expect(onRatingSubmitSuccess).toHaveBeenCalledExactlyOnceWith({ title: "Ta" });
  expect(onModalClose).not.toHaveBeenCalled();
});

test("other stars take back what they don't offer, and a comment whose box has gone", async () => {
  const given = { rating: 2, tags: ["cold"], comment: "Brr" };
  const { sent } = await open({ "get-rating": { ...form, ...given } }, { isEditing: true });
  expect((screen.getByRole("textbox") as HTMLTextAreaElement).value).toBe("Brr");
  // Five stars offer only fast. Cold no longer counts, the box goes, and the comment is sent empty
  // although Brr is still in state.
  await star(5);
  expect(screen.queryByRole("textbox")).toBeNull();
  await send();
  expect(sent()).toEqual([{ orderNr: "Q1", questionCode: "q", rating: 5, tags: [], comment: "" }]);
});

test("a rating that is refused stays as it was", async () => {
  const { sent, navigator } = await open(
    { "submit-rating": new Refused("Too late", 409) },
    { selectedRating: 2 },
  );
  // Gives the form something to lose, so the check after the refusal can show that the choice is
  // still there.
  await press("Late", "checkbox");
  await send();
  expect(alert).toHaveBeenCalledOnce();
  expect(navigator.dismissModal).not.toHaveBeenCalled();
  expect(screen.getByRole("checkbox", { checked: true }).textContent).toBe("Late");
  // A second request shows that the lock is released after a failure.
  await send();
  expect(sent()).toHaveLength(2);
});

test("who closes the form before the answer has come closes nothing else with it", async () => {
  // Holds the answer back until the test gives it, which leaves room to close the form in between.
  const slow = later();
  const { navigator, onModalClose, onRatingSubmitSuccess, unmount } = await open(
    { "submit-rating": slow.reply },
    { selectedRating: 5 },
  );
  await send();
  await press("Close");
  // Makes the form count as gone before the answer comes, so submit must skip its own dismissal.
  // The one dismissal counted below is that of the close button, while the success is still
  // reported.
  unmount();
  slow.answer({});
  await settle();
  expect(navigator.dismissModal).toHaveBeenCalledOnce();
  expect(onModalClose).toHaveBeenCalledOnce();
  expect(onRatingSubmitSuccess).toHaveBeenCalledOnce();
});

test.each([
  [{ title: "Ta", closeAfterSeconds: 4 }, 1],
  [{ title: "Ta", closeAfterSeconds: 0 }, 0],
  [{}, 0],
])("the thanks %o close by themselves: %i", async (overlayConfig, count) => {
  const onLeave = vi.fn();
  const { navigator, unmount } = await showScreen(
    InstantOrderRatingSuccessScreen,
    { overlayConfig, orderNumber: "Q1", onLeave },
    { marketplace },
  );
  // Stops 100 ms short of the four seconds, where nothing may have closed yet. The next 1000 bring
  // it to 4900, past the deadline.
  await settle(3900);
  expect(navigator.dismissOverlay).not.toHaveBeenCalled();
  await settle(1000);
  expect(navigator.dismissOverlay).toHaveBeenCalledTimes(count);
  unmount();
  // Holds for all three rows, as onLeave follows the unmount whether or not a timer closed the
  // overlay.
  expect(onLeave).toHaveBeenCalledOnce();
});

test.each([
  ["/orders/Q1", 1],
  [undefined, 0],
])("the button of the thanks leads to %s", async (cta, count) => {
  // This spy isn't cleared before each test, so calls from the row before have to be removed here.
  const follow = vi.spyOn(EventEmitter, "handleDeepLink").mockReset();
  const { navigator } = await showScreen(
    InstantOrderRatingSuccessScreen,
    { overlayConfig: { ctaText: "Go on", cta }, orderNumber: "Q1" },
    { marketplace },
  );
  await press("Go on");
  await settle(1000);
  // The button closes the overlay in both rows; only the link and its event depend on cta.
  expect(navigator.dismissOverlay).toHaveBeenCalledOnce();
  expect(follow).toHaveBeenCalledTimes(count);
  expect(track).toHaveBeenCalledTimes(count);
});
