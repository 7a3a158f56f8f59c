/*
 * Runs the result screen against a fake server and a fake clock, to check when it asks for the
 * reward, when it stops and what it shows. Time moves only through the helpers, so the polling can
 * be followed to the tenth of a second. A test changes the server's next answer by replacing
 * `server.replies.reward` between two steps.
 */
import { screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { silence } from "../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { SpinTheWheelResultScreen } from "./SpinTheWheelResultScreen";

/**
 * The spin code is what makes the screen ask; rewards without one are shown without a question.
 */
const reward = { spinCode: "S1", type: "unlock_coupon", title: "10% off" };
const answer = (data: object) => ({ status: "success", data });

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

test("the server is asked every five seconds, also after a failure, until the coupon is there", async () => {
  const { server } = await showScreen(
    SpinTheWheelResultScreen,
    { data: reward },
    { answers: { reward: answer({ status: "pending", title: "Not yet" }) } },
  );
  expect(server.asked).toHaveLength(1);
  // The questions fall at 0, 5000 and 10000 ms. The second one fails, and the pause starts again
  // from there: at 9900 ms there are still two, and 100 ms later the third brings the coupon.
  server.replies.reward = silence;
  await settle(5000);
  server.replies.reward = answer({ status: "processed", couponCode: "HELLO10" });
  await settle(4900);
  expect(server.asked).toHaveLength(2);
  expect(screen.queryByText("Not yet")).toBeNull();
  await settle(100);
  // The last answer has no title, so this one comes from the reward as it was won.
  expect(screen.getByText("10% off")).toBeTruthy();
  expect(screen.getByRole("button", { name: "Copy HELLO10" })).toBeTruthy();
  // Four more pauses pass without a question, as the answer was final.
  await settle(20_000);
  expect(server.asked).toHaveLength(3);
});

test("closing ends the questions, and tells the wheel once the overlay has gone", async () => {
  const onCancel = vi.fn();
  const { server, navigator, unmount } = await showScreen(
    SpinTheWheelResultScreen,
    { data: reward, onCancel },
    { answers: { reward: answer({}) } },
  );
  let leave: (value?: unknown) => void = () => undefined;
  // The overlay goes only when the test calls `leave`, so the time in between can be looked at.
  navigator.dismissOverlay.mockReturnValue(new Promise((resolve) => (leave = resolve)));
  await press("Got it");
  // The second press comes while the first is still closing and must not dismiss again.
  await press("Close");
  expect(navigator.dismissOverlay).toHaveBeenCalledTimes(1);
  expect(onCancel).not.toHaveBeenCalled();
  leave();
  // `onCancel` is still due after the unmount, but the waiting question is dropped.
  unmount();
  await settle(20_000);
  expect(onCancel).toHaveBeenCalledTimes(1);
  expect(server.asked).toHaveLength(1);
});

test("a prize of any kind shows the code that comes with its last answer", async () => {
  const answers = { reward: answer({ status: "processed", couponCode: "C9" }) };
  // There is no type here; the spin code alone is enough to ask.
  await showScreen(SpinTheWheelResultScreen, { data: { spinCode: "S1", status: "new" } }, { answers });
  expect(screen.getByRole("button", { name: "Copy C9" })).toBeTruthy();
});

test.each([
  [{ type: "try_again", title: "Not this time", text: "Come back" }, "Come back"],
  [{ type: "credit", status: "processed", text: "It is in your wallet" }, "It is in your wallet"],
  [{ type: "unlock_coupon", status: "processed", couponCode: "C9" }, "C9"],
])("a reward that nothing is to be asked about shows as it is: %j", async (data, text) => {
  // No row has a spin code, so the type, the final status or the coupon has to make the reward
  // known.
  await showScreen(SpinTheWheelResultScreen, { data });
  expect(document.body.textContent).toContain(text);
  expect(screen.queryByText(/under My rewards/)).toBeNull();
});

test("a spin without a reward asks nothing and says where the prize will be", async () => {
  const { server } = await showScreen(SpinTheWheelResultScreen, { data: null });
  await settle(10_000);
  expect(server.asked).toEqual([]);
  expect(screen.getByText(/under My rewards/)).toBeTruthy();
});
