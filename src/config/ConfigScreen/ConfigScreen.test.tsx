import { fireEvent, render, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakePlatform } from "../../../shell/testing/fakes";
import config, { altConfig } from "../../api/altConfig";
import { SettingsDeepLink } from "../../api/SettingsDeepLink";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ConfigScreen } from "./ConfigScreen";

const shipped = { ...config };
let phone = fakePlatform();

beforeEach(() => {
  vi.useFakeTimers();
  phone = fakePlatform();
  providePlatform(phone);
  Object.assign(config, shipped);
});
afterEach(() => vi.useRealTimers());

const open = () => render(<ConfigScreen componentId="1" navigator={{} as ScreenNavigator} />);

test.each([
  ["Production", {}],
  ["Staging", { env: "staging" }],
  ["Alt", altConfig],
])("%s is marked while the app runs on it", (label, settings) => {
  Object.assign(config, settings);
  open();
  expect(screen.getAllByRole("radio", { checked: true }).map(({ textContent }) => textContent)).toEqual([
    label,
  ]);
});

test("another choice is stored and restarts the app; one that can't be stored does nothing", async () => {
  open();
  phone.storage.setItem.mockRejectedValueOnce(new Error("full"));
  fireEvent.click(screen.getByText("Staging"));
  await vi.advanceTimersByTimeAsync(500);
  expect(phone.application.restart).not.toHaveBeenCalled();

  fireEvent.click(screen.getByText("Alt"));
  await vi.advanceTimersByTimeAsync(499);
  expect(phone.application.restart).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1);
  expect(phone.application.restart).toHaveBeenCalledOnce();
  expect(phone.storage.items.get(SettingsDeepLink.KEY)).toBe("staging");
  expect(JSON.parse(phone.storage.items.get(SettingsDeepLink.CUSTOM_CONFIG_KEY) ?? "")).toEqual(altConfig);
});
