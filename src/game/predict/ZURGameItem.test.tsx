/*
 * Renders match cards under a fake clock and checks what they show and which presses reach the
 * handlers. The tests start from the same match, two hours before its kick-off, and override
 * single props; settle moves the clock on. They cover the countdown, repeated presses, the wording
 * of a prediction, missing scores and the press on a locked card.
 */
import { fireEvent, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { press, settle, show } from "../../../shell/testing/showScreen";
import { ZURGameItem, type ZURGameItemProps } from "./ZURGameItem";

beforeEach(() => void vi.useFakeTimers({ now: new Date("2026-05-15T18:00:00Z") }));
afterEach(() => void vi.useRealTimers());

const match: ZURGameItemProps = {
  matchId: 7,
  status: "Predict now",
  matchTime: "2026-05-15T20:00:00Z",
  team1: { name: "Waves" },
  team2: { name: "Palms" },
  isSelected: true,
};

test("an hour before kick-off the clock runs, and at its end the card is closed", async () => {
  const onPredictNowPress = vi.fn();
  await show(<ZURGameItem {...match} onPredictNowPress={onPredictNowPress} />);
  expect(screen.queryByRole("timer")).toBeNull();
  // An hour and one second pass, so 59:59 is left until 20:00; the next step ends at 20:00:01,
  // just past kick-off.
  await settle(3_601_000);
  expect(screen.getByRole("timer").textContent).toBe("59:59");
  await settle(3_600_000);
  expect(screen.queryByRole("button", { name: "Send my prediction" })).toBeNull();
  // The four are plus and minus of both teams. The status isn't among them, as a disabled card
  // gives its pill no onPress.
  const buttons = screen.getAllByRole("button").map((button) => button.getAttribute("aria-disabled"));
  expect(buttons).toEqual(["true", "true", "true", "true"]);
});

test("a second press counts after 300 ms without one, and none while a prediction is being sent", async () => {
  const onPredictNowPress = vi.fn();
  const card = (isLoading: boolean) => (
    <ZURGameItem {...match} isLoading={isLoading} onPredictNowPress={onPredictNowPress} />
  );
  const { rerender } = await show(card(false));
  const submit = () => fireEvent.click(screen.getByRole("button", { name: "Send my prediction" }));
  // The first press counts. The others come 200, 200 and 299 ms after the one before, and each
  // ignored press starts the 300 ms anew.
  for (const wait of [0, 200, 200, 299]) {
    await settle(wait);
    submit();
  }
  expect(onPredictNowPress).toHaveBeenCalledOnce();
  await settle(300);
  submit();
  expect(onPredictNowPress).toHaveBeenCalledTimes(2);
  rerender(card(true));
  await settle(1000);
  submit();
  expect(onPredictNowPress).toHaveBeenCalledTimes(2);
});

// The higher score is named first, whichever team it belongs to. "9" and "10" show that scores
// given as text are compared as numbers; as text, "9" would be the higher.
test.each([
  [2, 1, "2-1 for Waves"],
  [1, 3, "3-1 for Palms"],
  [2, 2, "2-2, a draw"],
  ["9", "10", "10-9 for Palms"],
])("%s to %s reads %j", async (customerScoreTeam1, customerScoreTeam2, text) => {
  const said: object = { status: "Predicted", customerScoreTeam1, customerScoreTeam2, isSelected: false };
  await show(<ZURGameItem {...match} {...said} />);
  expect(screen.getByText(text)).toBeTruthy();
});

// Both -1 and "" mean no score. The card with steppers falls back from the customer's score to
// scoreTeam1 and scoreTeam2 and then to 0, while the other cards show a dash.
test.each([
  ["Predict now", { scoreTeam1: -1, scoreTeam2: "" }, ["0", "0"]],
  [
    "Predict now",
    { customerScoreTeam1: "", customerScoreTeam2: "", scoreTeam1: 2, scoreTeam2: 1 },
    ["2", "1"],
  ],
  ["Not predicted", { customerScoreTeam1: "", customerScoreTeam2: -1 }, ["-", "-"]],
  ["Lost", { scoreTeam1: "", scoreTeam2: "", customerScoreTeam1: "", customerScoreTeam2: "" }, ["-", "-"]],
])("where nothing is known, a match that is %s with %j shows %j", async (status, scores: object, shown) => {
  await show(<ZURGameItem {...match} {...scores} status={status} />);
  expect(screen.getAllByText(/^(-?\d+|-)$/).map((one) => one.textContent)).toEqual(shown);
});

test("a locked match leaves the card that is being edited", async () => {
  const onMatchPress = vi.fn();
  await show(<ZURGameItem {...match} status="Locked" onMatchPress={onMatchPress} />);
  await press(/Waves/);
  expect(onMatchPress).toHaveBeenCalledExactlyOnceWith(0);
});
