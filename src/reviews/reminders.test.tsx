/*
 * Follows the reminder to review a bought item, from the question over the home to the full form
 * and the thanks. Each screen is shown alone, and what it would open next is read from the fake
 * navigator. A star is saved as soon as it is pressed, so requests are checked straight after a
 * press.
 */
import { expect, test, vi } from "vitest";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { later, Refused } from "../../shell/testing/fakeServer";
import { press, settle, show, showScreen } from "../../shell/testing/showScreen";
import { AnalyticsZAT } from "../analytics/AnalyticsZAT";
import { remindOfReviews } from "../home/remindOfReviews";
import ReviewReminderFullScreen from "./ReviewReminderFullScreen";
import ReviewReminderScreen from "./ReviewReminderScreen";

const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
/**
 * The item as the reminder answer has it; the object below is what a review sends of it, with
 * skuConfig renamed to sku.
 */
const item = {
  orderNr: "N1",
  skuConfig: "Z1",
  idPartner: "p1",
  unitPrice: 9,
  catalogCode: "c",
  title: "Phone",
};
const product = { orderNr: "N1", catalogCode: "c", sku: "Z1" };

// Only the first usable item is asked about: a null entry is passed over, and a disabled reminder,
// an absent list or a refusal leads to no question.
test.each([
  [{ isEnabled: true, items: [item, { ...item, skuConfig: "Z2" }] }, item],
  [{ isEnabled: false, items: [item] }, undefined],
  [{ isEnabled: true, items: [] }, undefined],
  [{ isEnabled: true, items: null }, undefined],
  [{ isEnabled: true, items: [null, item] }, item],
  [new Refused("Busy", 500), undefined],
])("of %j the customer is asked about %j", async (answer, asked) => {
  const { server } = await show(<div />, { answers: { "review-reminder/check": answer } });
  const navigator = fakeNavigator();
  await remindOfReviews(navigator);
  await settle();
  // Holds for the refusal as well, so a failed check isn't repeated.
  expect(server.asked).toHaveLength(1);
  // Without an overlay there is no last call; the empty list then makes request undefined, which
  // is what the quiet rows expect.
  const [request] = (navigator.showOverlay.mock.lastCall ?? []) as { passProps?: { item: object } }[];
  expect(request?.passProps?.item).toEqual(asked);
});

test("there is room for more once the star is saved", async () => {
  const onSuccess = vi.fn();
  const { server } = await showScreen(
    ReviewReminderScreen,
    { item, onSuccess },
    { answers: { "product-reviews/create": new Refused("Busy", 500) } },
  );
  await press("3 of 5 stars");
  expect(document.body.textContent).toContain("couldn't be sent");
  // The screen stays usable after a refusal: another star sends a new request with the new rating.
  server.replies["product-reviews/create"] = {};
  await press("4 of 5 stars");
  expect(server.bodies.at(-1)).toEqual({ rating: 4, ...product });
  // The callback follows the saved answer with some delay, so it is waited for instead of checked
  // at once.
  await vi.waitFor(() => expect(onSuccess).toHaveBeenCalledExactlyOnceWith({ item, rating: 4 }));
});

test("whoever is done is thanked over the home, once", async () => {
  const { server, navigator } = await showScreen(ReviewReminderFullScreen, { item, rating: 4 });
  await press("5 of 5 stars");
  expect(server.bodies).toEqual([{ rating: 5, ...product }]);
  await press("Done");
  // The second press stands for an impatient double tap, which must neither dismiss nor thank
  // again.
  await press("Done");
  await settle();
  expect(navigator.dismissModal).toHaveBeenCalledOnce();
  expect(navigator.showOverlay).toHaveBeenCalledExactlyOnceWith({
    screen: "zarn.ReviewReminderSuccessScreen",
    passProps: { item },
  });
  expect(track).toHaveBeenCalledWith("touch_fullreviewreminder_donebutton", {
    sku: "Z1",
    price: 9,
    onr: "N1",
    pac: "p1",
  });
});

test("who closes the form while the review is on its way isn't thanked somewhere else", async () => {
  // Holds the answer back, so that the form can be closed between the request and its reply.
  const saved = later();
  const { navigator, unmount } = await showScreen(
    ReviewReminderFullScreen,
    { item, rating: 4 },
    { answers: { "product-reviews/create": saved.reply } },
  );
  await press("Send review");
  // Unmounting has to come before the answer; the other way round, the form would still be there
  // and the test would prove nothing.
  unmount();
  saved.answer({});
  await settle();
  expect(navigator.showOverlay).not.toHaveBeenCalled();
});
