/*
 * Opens the schedule, warning and pickup sheets with a fake navigator, presses their buttons as a
 * customer would, and checks which callbacks run and with what. It also checks how times in a
 * disclaimer are kept on one line.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { texts } from "../../../src/app/texts";
import { I18n } from "../../../src/i18n/I18n";
import { FoodDateUtil } from "../FoodDateUtil";
import { keepTimesTogether } from "./FoodCheckoutConfirmationOverlayScreen/keepTimesTogether";
import FoodPickupOverlayScreen from "./FoodPickupOverlayScreen";
import FoodScheduleDeliveryOverlayScreen, {
  type FoodScheduleDeliveryOverlayScreenProps,
} from "./FoodScheduleDeliveryOverlayScreen";
import FoodWarningOverlayScreen from "./FoodWarningOverlayScreen";

let navigator: ReturnType<typeof fakeNavigator>;
beforeEach(() => {
  providePlatform(fakePlatform());
  I18n.configure(...texts);
  navigator = fakeNavigator();
});

/**
 * The days lie far ahead so that the slots aren't in the past when the tests run. The last day has
 * none.
 */
const slots = { "2099-03-04": ["12:00", "12:30"], "2099-03-05": ["18:00"], "2099-03-06": [] };

/**
 * Renders the schedule and returns the mock that receives the confirmed time. The given props come
 * last and so replace the defaults.
 */
function schedule(props: Partial<FoodScheduleDeliveryOverlayScreenProps>) {
  const onConfirm = vi.fn();
  render(
    <FoodScheduleDeliveryOverlayScreen
      componentId="sheet"
      navigator={navigator}
      schedulingSlots={slots}
      schedulingSlotSize={30}
      onConfirm={onConfirm}
      {...props}
    />,
  );
  return onConfirm;
}
const press = (name: string | RegExp) => fireEvent.click(screen.getByRole("button", { name }));

test.each([
  ["the first slot of all when nothing is scheduled", null, "2099-03-04T12:00:00"],
  ["the slot that is scheduled", "2099-03-04T12:30:00", "2099-03-04T12:30:00"],
  ["the first of its day when the slot is gone", "2099-03-05T09:00:00", "2099-03-05T18:00:00"],
  ["the first of all when the day is gone", "2098-01-01T12:00:00", "2099-03-04T12:00:00"],
])("a schedule opens at %s", (_, scheduleAt, confirmed) => {
  // In the third row 09:00 isn't among that day's slots, so its 18:00 is taken.
  const onConfirm = schedule({ scheduleAt });
  press("Confirm the time");
  expect(onConfirm).toHaveBeenCalledWith(confirmed);
});

test.each([
  ["another day begins with its first slot", "2099-03-05", "2099-03-05T18:00:00"],
  ["the day that was chosen already keeps its time", "2099-03-04", "2099-03-04T12:30:00"],
])("%s", (_, date, confirmed) => {
  const onConfirm = schedule({ scheduleAt: "2099-03-04T12:30:00" });
  press(/^Day/);
  // The list of days opens through the navigator, so the test takes its callback from the recorded
  // call instead of pressing a day.
  const [{ passProps }] = navigator.showOverlay.mock.calls[0] as never as [
    { passProps: { onSelectValue: (day: string, index: number) => void } },
  ];
  // The day is told by its text, the same text that keys the converted slots. The index is 0 in
  // both rows, even for the second day, so it can't be what decides. The call comes from outside
  // React's events and therefore needs act.
  act(() => passProps.onSelectValue(FoodDateUtil.formatShortDate(date), 0));
  press("Confirm the time");
  // Choosing the same day again keeps 12:30 and doesn't fall back to its first slot, 12:00.
  expect(onConfirm).toHaveBeenCalledWith(confirmed);
});

test("a day without slots can't be confirmed", () => {
  const onConfirm = schedule({ schedulingSlots: { "2099-03-06": [] } });
  press("Confirm the time");
  expect(onConfirm).not.toHaveBeenCalled();
});

test("a time in a disclaimer stays on one line, and nothing else changes", () => {
  // Inside the time element the spaces become no-break spaces and the hyphen a no-break one. The
  // "1 - 2" outside it stays as it was.
  expect(keepTimesTogether("<p>At 1 - 2, or <time>12:30 - 13:00</time></p>")).toBe(
    "<p>At 1 - 2, or <time>12:30\u00a0\u2011\u00a013:00</time></p>",
  );
});

test("a warning without words for its button can be closed all the same", async () => {
  const onDismiss = vi.fn();
  render(
    <FoodWarningOverlayScreen
      componentId="sheet"
      navigator={navigator}
      modalDetails={{ title: "<p>Prices have changed</p>" }}
      onDismiss={onDismiss}
    />,
  );
  // With no buttonText the button falls back to the app's own got_it text.
  press("Got it");
  expect(onDismiss).toHaveBeenCalledOnce();
  await waitFor(() => expect(navigator.dismissOverlay).toHaveBeenCalled());
});

test.each([
  ["Yes, I will collect it", "collect", []],
  ["No, deliver it to me", "deliver", ["pickup_confirmation_change"]],
])("%s means to %s", async (button, wish, events) => {
  const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
  // Nothing here restores the spy between rows, so calls from the row before are cleared first.
  track.mockClear();
  const wishes: string[] = [];
  render(
    <FoodPickupOverlayScreen
      componentId="sheet"
      navigator={navigator}
      onSuccess={() => wishes.push("collect")}
      onDismiss={() => wishes.push("deliver")}
    />,
  );
  press(button);
  await waitFor(() => expect(navigator.dismissOverlay).toHaveBeenCalledOnce());
  // One list takes both callbacks, so it also shows that the other one didn't run. Only the change
  // to delivery is tracked.
  expect([wishes, track.mock.calls.map(([name]) => name)]).toEqual([[wish], events]);
});
