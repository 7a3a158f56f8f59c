/*
 * Shows the error screen with different values of `ctaType`, presses its button and checks the
 * tracked events, the deep links sent and that the modals were dismissed.
 */
import { expect, test, vi } from "vitest";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { EventEmitter } from "../../links/EventEmitter";
import { ZURErrorScreen } from "./ZURErrorScreen";

const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);

// Each row holds the `ctaType`, the button's label, the events in their order and the links. An
// empty `ctaType` has no event for showing the screen, so only the press is tracked.
test.each([
  ["dismiss", "Close", ["rsl_video_service_unavailable", "rsl_error_service_close"], []],
  [
    "change_country",
    "Change country",
    ["rsl_video_change_country", "rsl_error_change_country"],
    ["zarn://www.zarn.example/account"],
  ],
  ["", "Close", ["rsl_error_service_close"], []],
])("with the way on %j, %s leaves the game", async (ctaType, button, events, links) => {
  // The spy is shared by all rows, so the calls of the row before must go first.
  track.mockClear();
  const opened: string[] = [];
  const subscription = EventEmitter.onDeepLink(({ link }) => void opened.push(link));
  const { phone } = await showScreen(ZURErrorScreen, { title: "Not here", ctaType });
  await press(button);
  await settle(400);
  subscription.remove();
  expect(phone.navigation.dismissAllModals).toHaveBeenCalledOnce();
  expect([track.mock.calls.map(([event]) => event), opened]).toEqual([events, links]);
});
