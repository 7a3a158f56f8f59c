/*
 * Covers what a reader can do with somebody else's review: vote for it as helpful, or report it.
 * Components get a fake navigator, and the fake server's replies are swapped between presses to
 * play a refusal followed by a success. Sign-in and the report form are reached through the
 * callbacks given to the navigator. Time is faked throughout, because the thanks for a report
 * disappear by a timer.
 */
import { act, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { Refused } from "../../shell/testing/fakeServer";
import { press, settle, show, showScreen } from "../../shell/testing/showScreen";
import { CustomerActions } from "../account/CustomerActions";
import { HelpfulReview } from "./HelpfulReview";
import { ReportReview } from "./ReportReview";
import ReportReviewScreen from "./ReportReviewScreen";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const signedIn = { actions: [CustomerActions.signInSuccess({ id: 1 })] };
const texts = () => document.body.textContent;

test("a vote counts as the server says, and is taken back by the next press", async () => {
  const navigator = fakeNavigator();
  const { server } = await show(<HelpfulReview navigator={navigator} uid="r1" helpfulCount={3} />, {
    ...signedIn,
    answers: { "vote/create": new Refused("Busy", 500) },
  });
  await press("Helpful (3)");
  // A refused vote leaves the count at 3 and the button unpressed, so the next press votes again
  // instead of taking back.
  expect(texts()).toContain("Your vote wasn't counted");
  server.replies["vote/create"] = { total_vote: 4 };
  await press("Helpful (3)");
  expect(texts()).toContain("Thanks for your vote");
  server.replies["vote/create"] = { total_vote: 0 };
  await press("Helpful 4");
  // Comparing the whole text proves two things: a total of 0 shows no number, and the thanks are
  // gone.
  expect(texts()).toBe("Helpful");
  const vote = { review_type: "product", type: "helpful", uid: "r1" };
  // The refused attempt was sent too, which is why 1 appears twice before the 0.
  expect(server.bodies).toEqual([1, 1, 0].map((one) => ({ ...vote, vote: one })));
});

test("a guest's vote follows the sign-in", async () => {
  const navigator = fakeNavigator();
  const { server, store } = await show(<HelpfulReview navigator={navigator} uid="r1" />, {
    actions: [CustomerActions.signOutSuccess()],
  });
  await press("Helpful");
  // Nothing may be sent for a guest; the vote waits in the callback given to the sign-in modal.
  expect(server.asked).toEqual([]);
  const [{ passProps }] = navigator.showModal.mock.lastCall as [{ passProps: { onSuccess: () => void } }];
  // The store has to know the customer before onSuccess runs, as it would after a real sign-in.
  store.dispatch(CustomerActions.signInSuccess({ id: 1 }));
  await act(async () => passProps.onSuccess());
  await settle();
  expect(server.asked).toEqual(["post /mp-trust-api/review-vote/create"]);
});

test("thanks for a report stay for five seconds", async () => {
  const navigator = fakeNavigator();
  await show(<ReportReview navigator={navigator} idReview="r1" />, signedIn);
  await press("Report");
  const [{ passProps }] = navigator.push.mock.lastCall as [{ passProps: { onSuccess: () => void } }];
  act(() => passProps.onSuccess());
  expect(texts()).toContain("Thanks, we'll look at it");
  // While the thanks are showing, the button is disabled and the same review can't be reported
  // twice in a row.
  expect(screen.getByRole("button", { name: "Report" }).getAttribute("aria-disabled")).toBe("true");
  await settle(5000);
  expect(texts()).toBe("Report");
});

test("a report needs a reason; reading more about one chooses none; a refused report can be sent again", async () => {
  const onSuccess = vi.fn();
  // The null entry checks that a gap in the server's list doesn't break the screen.
  const reasons = [{ reason_code: "fake", title: "Made up", more_info: "<p>For money</p>" }, null];
  const { server, navigator } = await showScreen(
    ReportReviewScreen,
    { idReview: "r1", onSuccess },
    { answers: { "review-report/reasons": reasons, "review-report/create": new Refused("Busy", 500) } },
  );
  await press("More about it");
  expect(texts()).toContain("For money");
  await press("SEND REPORT");
  // The single request is the one for the reasons, so opening the explanation has not selected its
  // reason.
  expect(server.asked).toHaveLength(1);
  await press("Made up", "radio");
  await press("SEND REPORT");
  expect(onSuccess).not.toHaveBeenCalled();
  server.replies["review-report/create"] = {};
  // The reason is not chosen again: it has to outlast the refusal.
  await press("SEND REPORT");
  expect(server.bodies.at(-1)).toEqual({ uid: "r1", reason_code: "fake" });
  expect(onSuccess).toHaveBeenCalledOnce();
  expect(navigator.pop).toHaveBeenCalledOnce();
});
