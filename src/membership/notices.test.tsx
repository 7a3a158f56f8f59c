/*
 * Checks how news of the membership reaches the customer: by a toast where one is in front,
 * otherwise by an alert. The tests fire events through EventEmitter and step fake timers through
 * the second in which a notice stays fresh. That notice lives in module state which outlasts a
 * test, so time has to pass before the next one starts.
 */
import { act, screen } from "@testing-library/react";
import { Alert } from "react-native";
import { beforeEach, expect, test, vi } from "vitest";
import { settle, show } from "../../shell/testing/showScreen";
import { CustomerActions } from "../account/CustomerActions";
import { I18n } from "../i18n/I18n";
import { EventEmitter } from "../links/EventEmitter";
import { VIPToast } from "./VIPToast";

const alert = vi.spyOn(Alert, "alert");
const actions = [
  CustomerActions.getCustomerLoyaltySuccess({
    data: {},
    banners: { misc: { toastIcon: "https://cdn/i.png" } },
  }),
];

beforeEach(async () => {
  vi.useFakeTimers();
  // What an earlier test has told is no news any more.
  await vi.advanceTimersByTimeAsync(5000);
  alert.mockReset();
  return () => void vi.useRealTimers();
});

test("a screen that opens because of the news still shows it; a second one takes its words, not its time", async () => {
  EventEmitter.vipMembershipChanged("Welcome", "Enjoy");
  // 800 ms lie within the 1000 for which a notice is fresh, so a toast that mounts now still gets
  // it. The last look, at 1000 ms, then finds it in front.
  await vi.advanceTimersByTimeAsync(800);
  const { container } = await show(<VIPToast />, { actions });
  expect(screen.getByText("Enjoy")).toBeTruthy();
  const pictures = () => container.querySelectorAll("img").length;
  const withIcon = pictures();
  await settle(2000);
  await act(async () => EventEmitter.vipMembershipFailed("Your bank says no"));
  expect(screen.queryByText("Welcome")).toBeNull();
  expect(pictures()).toBeLessThan(withIcon);
  // 2000 + 5500 = 7500 ms after the first notice its 6000 are over, while those of the second,
  // counted from its own start, would not be.
  await settle(5500);
  expect(screen.queryByText("Your bank says no")).toBeNull();
  expect(alert).not.toHaveBeenCalled();
});

test("where no screen can show the news an alert does", async () => {
  EventEmitter.vipPaymentChanged();
  await vi.advanceTimersByTimeAsync(1500);
  expect(alert).toHaveBeenCalledExactlyOnceWith(
    I18n.t("vip_payment_changed_success_title"),
    I18n.t("vip_payment_changed_success_message"),
  );
  // The notice is older than 1000 ms by now, so a toast that mounts late stays empty.
  await show(<VIPToast />);
  expect(screen.queryByRole("alert")).toBeNull();
});

test("beneath another screen a toast counts as unseen, unless that one leaves at once", async () => {
  const { navigator } = await show(<VIPToast />, { actions });
  for (const isLeaving of [true, false]) {
    navigator.disappear();
    await act(async () => EventEmitter.vipMembershipFailed("Your bank says no"));
    await settle(400);
    // Back after 400 ms, the look at 500 finds the toast in front. Otherwise the four looks end at
    // 1000 ms and the alert comes.
    if (isLeaving) navigator.appear();
    await settle(1000);
    expect(alert).toHaveBeenCalledTimes(isLeaving ? 0 : 1);
  }
});
