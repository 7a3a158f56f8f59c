/*
 * Drives the delivery review screen, and the sheet of reasons on its own, against a fake server
 * and a fake navigator with fake timers. The fake navigator opens no sheet, so a test presses a
 * star, takes the callbacks handed to `showOverlay` and calls them as the sheet would. `settle`
 * then lets the debounce and the answers run, and `saved()` tells what reached the server, in
 * order. Replies can be held back or refused to test what happens while a save is under way.
 */
import { act, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { later, Refused } from "../../../shell/testing/fakeServer";
import { followUncaught } from "../../../shell/testing/followUncaught";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import DeliverySelectRatingReasonsScreen from "../DeliverySelectRatingReasonsScreen";
import type { ReviewableDelivery } from "../ReviewRecords";
import DeliveryReviewScreen from ".";

/**
 * The spy lives as long as the module, so its calls are cleared before each test; otherwise a last
 * call could come from an earlier one.
 */
const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
beforeEach(() => {
  vi.useFakeTimers();
  track.mockClear();
});
afterEach(() => void vi.useRealTimers());

const create = "delivery-reviews/create";
const tags = {
  went_well: [
    { title: "On time", value: "on_time" },
    { title: "Kind", value: "kind" },
  ],
  went_wrong: [{ title: "Late", value: "late" }],
};
const prompts = { went_well: "Well?", went_wrong: "Wrong?", changed_mind_tell_us_more: "Why now?" };

interface Picker {
  tags: { value: string }[];
  selectedTags: string[];
  onSubmit: (tags: string[]) => void;
  onDismiss: () => void;
  onClose: () => void;
}

/** The server keeps what it is told. */
async function open(delivery: Partial<ReviewableDelivery> = {}) {
  const navigator = fakeNavigator();
  // `EditableReview` takes an empty answer to a first press for a sheet that did not open, so the
  // fake has to resolve to something truthy.
  navigator.showOverlay.mockResolvedValue("sheet");
  const shown = await showScreen(
    DeliveryReviewScreen,
    { orderNumber: "N1", reviewEntryPoint: "orderlist" },
    {
      navigator,
      answers: {
        "delivery-reviews/list": {
          data: [{ shipmentNr: "S1", isReviewable: true, ...delivery }],
          prompts,
          tags,
        },
        // Sends the newest request body back as the saved review, so that the form starts again
        // from what it has just sent.
        [create]: () => shown.server.bodies.at(-1),
      },
    },
  );
  // `bodies` and `asked` run in step: the index of a body finds its address. Each save becomes its
  // stars followed by its reasons, so five stars with "kind" read `[5, "kind"]`, and a lone star
  // `[2]`.
  const saved = () =>
    shown.server.bodies
      .filter((_, index) => shown.server.asked[index]?.endsWith(create))
      .map((body) => {
        const { rating, tags: reasons } = body as { rating: number; tags: string[] };
        return [rating, ...reasons];
      });
  // Looks up the last call each time, because every opening passes new callbacks that belong to
  // the star of that moment.
  const picker = () => (shown.navigator.showOverlay.mock.lastCall as [{ passProps: Picker }])[0].passProps;
  return { ...shown, saved, picker };
}
const texts = () => document.body.textContent;
const star = (count: number) => press(`${count} of 5 stars`);

// Three and five fall within one debounce, so a single save of five goes out. Four stays above
// three and keeps "kind"; two crosses over and drops it. The question about a changed mind then
// compares two with the four saved before it.
test("stars save themselves a moment after the last one, and reasons go with them to the same side of three", async () => {
  const { saved, picker } = await open();
  await star(3);
  await star(5);
  await settle(300);
  await press("Say why");
  expect(picker().tags.map(({ value }) => value)).toEqual(["on_time", "kind"]);
  act(() => picker().onSubmit(["kind"]));
  await settle(300);
  await star(4);
  await settle(300);
  expect(texts()).not.toContain("Why now?");
  await star(2);
  await settle(300);
  expect(saved()).toEqual([[5], [5, "kind"], [4, "kind"], [2]]);
  expect(texts()).toContain("Why now?");
  // Waiting longer adds no fifth save, since the form was started anew with `allowAutoSubmission`
  // off.
  await settle(1000);
  expect(saved()).toHaveLength(4);
});

test("where a reason is needed, stars without one count for nothing", async () => {
  const review = { rating: 5, tags: ["kind"] };
  const { saved, picker } = await open({ isCommentRequired: true, review });
  await star(2);
  // Two is on the other side of the saved five, so "kind" is not offered as chosen and the sheet
  // gets the reasons for what went wrong.
  expect(picker()).toMatchObject({ selectedTags: [], tags: tags.went_wrong });
  await settle(1000);
  expect(saved()).toEqual([]);
  // Giving up puts the saved five and its "kind" back into the form, which is why the pill shows
  // again and nothing is sent.
  act(() => picker().onDismiss());
  await settle(1000);
  expect(saved()).toEqual([]);
  expect(texts()).toContain("Kind");
  expect(track).toHaveBeenLastCalledWith("touch_revieworder_dropoff", {
    oid: "N1",
    rtyp: "delivery",
    rid: "S1",
  });
  await star(2);
  act(() => picker().onSubmit(["late"]));
  await settle(300);
  expect(saved()).toEqual([[2, "late"]]);
});

test("reasons that were only looked at stay", async () => {
  const { picker } = await open({ review: { rating: 5, tags: ["kind"] } });
  await press("Edit");
  expect(screen.queryByText("Kind")).toBeNull();
  // No reason is required here, so closing just ends the pause and the form keeps its values.
  act(() => picker().onClose());
  expect(screen.getByText("Kind")).toBeDefined();
});

test("who leaves the reasons while they are being saved sees what was saved", async () => {
  const { server, picker } = await open({ isCommentRequired: true });
  const slow = later();
  server.replies[create] = slow.reply;
  await star(5);
  act(() => picker().onSubmit(["kind"]));
  await settle(300);
  await star(2);
  // The first save has no answer yet, so the form goes back to empty. When the answer comes, the
  // form still equals its initial values, and is therefore started anew with the saved five and
  // "kind".
  act(() => picker().onDismiss());
  slow.answer({ rating: 5, tags: ["kind"] });
  await settle();
  expect(texts()).toMatch(/Saved.*Well\?.*Kind/);
});

test("where the reasons can't be shown the phone hears of it, and stars go on saving themselves", async () => {
  const { navigator, saved } = await open({ review: { rating: 5, tags: ["kind"] } });
  const uncaught = followUncaught();
  const failure = new Error("offline");
  // Fails one opening only. The pause must end with it, or the four stars given next would never
  // be sent.
  navigator.showOverlay.mockRejectedValueOnce(failure);
  await press("Edit");
  await star(4);
  await settle(300);
  expect(saved()).toEqual([[4, "kind"]]);
  expect(uncaught.mock.calls.map(([first]) => first)).toEqual([failure]);
});

test("the sheet of reasons tells when it goes without an answer, and only then", async () => {
  // Both sheets share these mocks, so `onClose` still standing at one call at the end shows that
  // the answered sheet did not add a second.
  const told = { onSubmit: vi.fn(), onClose: vi.fn() };
  const props = { tags: tags.went_well, selectedTags: ["kind"], ...told };
  const closed = await showScreen(DeliverySelectRatingReasonsScreen, props);
  closed.unmount();
  expect(told.onClose).toHaveBeenCalledOnce();
  const answered = await showScreen(DeliverySelectRatingReasonsScreen, props);
  await press("Send review");
  answered.unmount();
  expect(told.onSubmit).toHaveBeenCalledExactlyOnceWith(["kind"]);
  expect(told.onClose).toHaveBeenCalledOnce();
});

test("one save at a time: what is said meanwhile stays, and follows", async () => {
  const { server, saved } = await open();
  const slow = later();
  server.replies[create] = slow.reply;
  await star(5);
  await settle(300);
  // Four and then three are given while five is on its way. Each replaces the one waiting, so four
  // is never sent.
  await star(4);
  await settle(300);
  await star(3);
  await settle(300);
  expect(saved()).toEqual([[5]]);
  // Set before the slow answer is let go, because that answer at once starts the save of three,
  // which is to be refused.
  server.replies[create] = new Refused("Busy", 500);
  slow.answer({ rating: 5, tags: [] });
  await settle();
  expect(saved()).toEqual([[5], [3]]);
  expect(texts()).toContain("X Not saved");
  server.replies[create] = { rating: 4, tags: [] };
  await star(4);
  await settle(300);
  expect(texts()).toContain("Saved");
});

test("who leaves at once has the star saved, too", async () => {
  const { saved, unmount } = await open();
  await star(4);
  // Unmounts before the 300 milliseconds are over: the pending star has to be sent on leaving, not
  // dropped with the timer.
  unmount();
  await settle();
  expect(saved()).toEqual([[4]]);
});
