/*
 * Drives the whole wheel screen against a fake server and a fake navigator, with fake timers in
 * place of real waiting. The tests follow a spin from the press to the prize overlay, then its
 * failures, the countdown to new spins and the recount after a lost answer. They judge by the
 * requests that were sent and by what is on screen.
 */
import { act, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { later, Refused, silence } from "../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { SpinTheWheelScreen } from "./SpinTheWheelScreen";

const segments = [{ title: "10% off" }, { title: "Try again" }];
const wheelWith = (remainingSpins: number, spinsRefreshTime?: string) => ({
  status: "success",
  data: { segments, remainingSpins, spinsRefreshTime },
});
const won = { status: "success", data: { segment: 1, reward: { spinCode: "S1" } } };

// The turning wheel and the countdown both run on time, so settle can move them on by a given
// number of milliseconds.
beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

/**
 * The slash in the wheel code has to reach the server escaped, as a%2Fb, or it would split the
 * path.
 */
const open = (answers: Record<string, unknown>) =>
  showScreen(SpinTheWheelScreen, { wheelCode: "a/b" }, { answers });

test("a spin is spent once, and its prize shows when the wheel has come to rest and is in view", async () => {
  const answer = later();
  const { server, navigator } = await open({ "wheel/a%2Fb": wheelWith(2), spin: answer.reply });
  await press("Spin now");
  // The first request is still open here, so this press must not send another.
  await press(/Spin now/);
  navigator.disappear();
  await act(async () => answer.answer(won));
  // The answer is in and the wheel is turning. The record on screen still says two spins, yet the
  // button must not spend one.
  await press("Spin now");
  expect(server.asked).toEqual(["get /wheel-v1/wheel/a%2Fb", "post /wheel-v1/wheel/a%2Fb/spin"]);
  // Longer than the 5000 ms turn, so the wheel is at rest; the overlay still waits because the
  // screen is out of view.
  await settle(8000);
  expect(navigator.showOverlay).not.toHaveBeenCalled();
  await act(async () => navigator.appear());
  // Coming into view a second time must not show the same prize again.
  await act(async () => navigator.appear());
  expect(navigator.showOverlay).toHaveBeenCalledTimes(1);

  server.replies["wheel/a%2Fb"] = wheelWith(1);
  const [request] = navigator.showOverlay.mock.lastCall ?? [];
  const { passProps } = request as { passProps: { data: object; onCancel: () => void } };
  expect(passProps.data).toEqual({ spinCode: "S1" });
  // Closing the prize makes the screen fetch the wheel, which by now has one spin left and can be
  // turned again.
  await act(async () => passProps.onCancel());
  await settle();
  expect(screen.getByText("spin left")).toBeTruthy();
  await press("Spin now");
  expect(server.asked.filter((path) => path.startsWith("post"))).toHaveLength(2);
});

test.each([
  [
    "the server's own reason",
    { status: "error", data: { error: { message: "Closed today" } } },
    "Closed today",
  ],
  ["no record", () => null, "Something went wrong"],
  ["no reason", { status: "error", data: null }, "Something went wrong"],
  ["a refusal", new Refused("No", 500), "No"],
])("a failed spin tells %s, and the next one may go", async (_, refusal, text) => {
  const { server, navigator } = await open({ "wheel/a%2Fb": wheelWith(2), spin: refusal });
  await press("Spin now");
  expect(screen.getByRole("alert").textContent).toContain(text);
  // The failure must have freed the button, and the new attempt must take the old message away.
  server.replies.spin = won;
  await press("Spin now");
  expect(screen.queryByRole("alert")).toBeNull();
  await settle(8000);
  expect(navigator.showOverlay).toHaveBeenCalledTimes(1);
});

test("new spins are there when the countdown has run out", async () => {
  // Between whole seconds on purpose: after 5000 ms the time is still 400 ms ahead, and after 6000
  // ms it is 600 ms past, when the server starts to answer with three spins.
  const time = Date.now() + 5400;
  await open({
    "wheel/a%2Fb": () => (Date.now() < time ? wheelWith(0, new Date(time).toISOString()) : wheelWith(3)),
  });
  await settle(5000);
  expect(screen.queryByRole("button", { name: "Spin now" })).toBeNull();
  await settle(1000);
  expect(screen.getByRole("button", { name: "Spin now" })).toBeTruthy();
});

test("a phone whose clock is ahead asks for new spins once, not for ever", async () => {
  let time = Date.now() - 60_000;
  const { server } = await open({
    "wheel/a%2Fb": () => {
      // Each answer carries a slightly later time that is still past, so the countdown gets a new
      // value with each load and could set off another one.
      time += 1;
      return wheelWith(0, new Date(time).toISOString());
    },
  });
  await settle(20_000);
  // The first load and one repeat; from then on the customer has to press.
  expect(server.asked).toHaveLength(2);
  await press("Try again");
  expect(server.asked).toHaveLength(3);
});

test("a spin whose answer was lost may be spent: the wheel counts anew", async () => {
  const { server } = await open({ "wheel/a%2Fb": wheelWith(2), spin: silence });
  // Set before the press, so the recount that follows the lost answer finds one spin fewer.
  server.replies["wheel/a%2Fb"] = wheelWith(1);
  await press("Spin now");
  expect(screen.getByRole("alert")).toBeTruthy();
  expect(screen.getByText("spin left")).toBeTruthy();
});
