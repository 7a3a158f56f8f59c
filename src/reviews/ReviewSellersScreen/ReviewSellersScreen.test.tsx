/*
 * Drives the seller review screen through its buttons and radios, with prepared answers in place
 * of a server. The open helper signs a customer in and lists three sellers, and a test varies the
 * first seller or the answers to set up its case. What is checked is the request body, the tracked
 * events, the navigation calls and the text on the page. The last test calls valuesOf directly,
 * without a screen.
 */
import { act, screen } from "@testing-library/react";
import { beforeEach, expect, test, vi } from "vitest";
import { Refused } from "../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { CustomerActions } from "../../account/CustomerActions";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import type { ReviewableSeller, ReviewLine } from "../ReviewRecords";
import ReviewSellersScreen from ".";
import { valuesOf } from "./sellerReviewForm";

/**
 * One spy serves the whole file and swallows the events; its calls are cleared before each test so
 * that exact lists can be compared.
 */
const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
beforeEach(() => void track.mockClear());

const items = ["A", "B", "C"].map((skuConfig) => ({ skuConfig, catalogCode: "c", title: skuConfig }));
const seller: ReviewableSeller = { idPartner: "p1", storeName: "Velqor", items, isReviewable: true };
const create = "seller-reviews/create";

async function open(first: Partial<ReviewableSeller> = {}, answers: Record<string, unknown> = {}) {
  // p2 still waits for a review and p3 has one, so after p1 is reviewed p2 alone should be
  // offered.
  const others = [
    { ...seller, idPartner: "p2", storeName: "Noorvie" },
    { ...seller, idPartner: "p3", review: { rating: 1 } },
  ];
  return showScreen(
    ReviewSellersScreen,
    { orderNumber: "N1", reviewEntryPoint: "orderdetail" },
    {
      actions: [CustomerActions.signInSuccess({ id: 1, firstName: "layla", lastName: "haddad" })],
      answers: { "seller-reviews/list": { data: [{ ...seller, ...first }, ...others] }, ...answers },
    },
  );
}
/**
 * A button without the attribute counts as enabled too.
 */
const canSend = () =>
  screen.getByRole("button", { name: "Send review" }).getAttribute("aria-disabled") !== "true";

test("which of several products were not as described is asked before anything changes", async () => {
  const { server, navigator, phone } = await open({}, { [create]: { rating: 4, displayName: "Layla H." } });
  await press("No", "radio");
  // With three products, "No" first opens the product list. The back button's options change only
  // once an answer is stored, so they must be untouched here.
  expect(phone.navigation.mergeOptions).not.toHaveBeenCalled();
  // Takes onSelect out of the overlay's props, so the test can choose products in the customer's
  // place.
  const [{ passProps }] = navigator.showOverlay.mock.lastCall as [
    { passProps: { onSelect: (skus: string[]) => void } },
  ];
  act(() => passProps.onSelect(["A", "B"]));
  // The answer is there but the stars are missing, so sending stays blocked.
  expect(canSend()).toBe(false);
  await press("4 of 5 stars");
  await press("Send review");
  // A and B were picked as not as described, which leaves C as described. The yes or no itself
  // isn't in the body, since the lines carry it.
  expect(server.bodies.at(-1)).toEqual({
    rating: 4,
    lines: [
      { sku: "A", catalogCode: "c", isAsDescribed: false },
      { sku: "B", catalogCode: "c", isAsDescribed: false },
      { sku: "C", catalogCode: "c", isAsDescribed: true },
    ],
    comment: "",
    isAnonymous: false,
    displayName: "Layla H.",
    orderNr: "N1",
    idPartner: "p1",
  });
  const event = { oid: "N1", rtyp: "seller", rid: "p1" };
  // There is one incomplete event, not two: the answer came before the stars, but when the stars
  // were pressed the lines existed. The submit carries "rating" because that was the last counted
  // edit.
  expect(track.mock.calls).toEqual([
    ["page_revieworder", { oid: "N1", rtyp: "seller", rep: "orderdetail", abc: undefined }],
    ["touch_revieworder_incomplete", { ...event, tgr: "pad_no" }],
    ["touch_revieworder_submit", { ...event, tgr: "rating", abc: undefined }],
  ]);
  // A press so soon after the sheet would count as a second finger.
  await settle(600);
  await press("Noorvie");
  expect(navigator.push).toHaveBeenCalledExactlyOnceWith({
    screen: "zarn.ReviewSellersScreen",
    passProps: { orderNumber: "N1", idPartner: "p2", reviewEntryPoint: "reviewSeller" },
  });
});

test("a review that fails stays open, and once it has gone through nothing speaks of the failure", async () => {
  // A single product lets "No" be answered without the product list.
  const { server } = await open({ items: items.slice(0, 1) }, { [create]: new Refused("Busy", 500) });
  await press("No", "radio");
  await press("2 of 5 stars");
  await press("Send review");
  expect(document.body.textContent).toContain("Your review couldn't be sent");
  expect(canSend()).toBe(true);
  // The same form is sent again with a working reply, which shows that its values outlived the
  // failure.
  server.replies[create] = { rating: 2 };
  await press("Send review");
  expect(document.body.textContent).toContain("Thank you for your review!");
  expect(document.body.textContent).not.toContain("Your review couldn't be sent");
});

test("without products there is no answer, and words are needed where the seller wants them", async () => {
  // With no products the press on "Yes" is ignored, so stars alone don't allow sending.
  const { unmount } = await open({ items: [] });
  await press("Yes", "radio");
  await press("2 of 5 stars");
  expect(canSend()).toBe(false);
  unmount();
  await open({ isCommentRequired: true });
  await press("Yes", "radio");
  await press("2 of 5 stars");
  expect(canSend()).toBe(false);
});

// Both {} and [] are truthy in JavaScript, yet the form must open for the first seller, and the
// second must still be offered afterwards.
test.each([[{}], [[]]])("an empty review, %j, is none", async (review) => {
  await open(
    {},
    {
      [create]: { rating: 2 },
      "seller-reviews/list": {
        data: [
          { ...seller, review },
          { ...seller, idPartner: "p2", storeName: "Noorvie", review },
        ],
      },
    },
  );
  await press("Yes", "radio");
  await press("2 of 5 stars");
  await press("Send review");
  expect(screen.getByRole("button", { name: /Noorvie/ })).toBeDefined();
});

test("what can't be changed shows why, and whom to ask", async () => {
  await open({ isReviewable: false, reviewNote: "Too late", isContactSupport: true });
  expect(document.body.textContent).toContain("Too late");
  expect(screen.getByRole("button", { name: /Contact our support/ })).toBeDefined();
  expect(screen.queryByRole("button", { name: "Edit" })).toBeNull();
});

// One false or 0 makes the whole answer "no", 1 counts as "yes", and without lines there is no
// answer yet.
test.each<[ReviewLine["isAsDescribed"][], boolean | undefined]>([
  [[], undefined],
  [[true, 1], true],
  [[true, false], false],
  [[0], false],
])("lines of %j begin with the answer %s", (answers, expected) => {
  const lines = answers.map((isAsDescribed, index) => ({ sku: String(index), isAsDescribed }));
  expect(valuesOf({ lines }).isAsDescribed).toBe(expected);
});
