/*
 * Checks which environment is marked, what a choice stores and when the app restarts, and who sees
 * the recorded requests. The tests change the shared `config` in place and run on fake timers, so
 * both are set up anew before each test.
 */
import { fireEvent, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { settle, showScreen } from "../../../shell/testing/showScreen";
import { DebugLogsUtil } from "../../analytics/DebugLogsUtil";
import { HTTPLogger } from "../../analytics/HTTPLogger";
import config, { altConfig } from "../../api/altConfig";
import { SettingsDeepLink } from "../../api/SettingsDeepLink";
import { ConfigScreen } from "./ConfigScreen";

/**
 * Copied before a test can change `config`, which the screen reads directly.
 */
const shipped = { ...config };

beforeEach(() => {
  vi.useFakeTimers();
  Object.assign(config, shipped);
});
afterEach(() => void vi.useRealTimers());

const open = () => showScreen(ConfigScreen, {});

test.each([
  ["Production", {}],
  ["Staging", { env: "staging" }],
  ["Alt", altConfig],
])("%s is marked while the app runs on it", async (label, settings) => {
  Object.assign(config, settings);
  await open();
  // The list must hold one label only: Staging and Alt both run on "staging", and marking by `env`
  // alone would check both.
  expect(screen.getAllByRole("radio", { checked: true }).map(({ textContent }) => textContent)).toEqual([
    label,
  ]);
});

test("another choice is stored and restarts the app; one that can't be stored does nothing", async () => {
  const { phone } = await open();
  // Only the next write fails, so the choice of Alt below is stored.
  phone.storage.setItem.mockRejectedValueOnce(new Error("full"));
  fireEvent.click(screen.getByText("Staging"));
  await settle(500);
  expect(phone.application.restart).not.toHaveBeenCalled();

  fireEvent.click(screen.getByText("Alt"));
  // 499 ms and then 1 more pin the delay at exactly 500.
  await settle(499);
  expect(phone.application.restart).not.toHaveBeenCalled();
  await settle(1);
  expect(phone.application.restart).toHaveBeenCalledOnce();
  expect(phone.storage.items.get(SettingsDeepLink.KEY)).toBe("staging");
  expect(JSON.parse(phone.storage.items.get(SettingsDeepLink.CUSTOM_CONFIG_KEY) ?? "")).toEqual(altConfig);
});

test.each([
  ["staff.member@zarn.example", true],
  ["layla@mail.example", false],
])("%s sees what was recorded of the requests: %s", async (email, isShown) => {
  // Comes before the screen opens, since the screen looks at `HTTPLogger.isEnabled` when it is
  // drawn.
  HTTPLogger.recordFor(email);
  await open();
  // Pushed while the screen is open, so the logs have to take up new entries by themselves.
  DebugLogsUtil.push("--> REQ");
  await settle();
  expect(screen.queryByText('"--> REQ"') !== null).toBe(isShown);
});
