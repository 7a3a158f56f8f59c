/*
 * Tests the banner that changes when its countdown ends, with a faked clock and a spy in place of
 * real link presses. Two tests draw the component directly; the one about a row that comes again
 * goes through the module table, because the key that starts the component anew is set there.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../../platform";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../../shell/testing/fakes";
import { Module } from "../../Module";
import { type LinkPress, ModuleHelper } from "../../ModuleHelper";
import { registerModules } from "../../moduleTable";
import { modules } from "../modules";
import { SwitchTimerBannerModule, type SwitchTimerRow } from ".";

/**
 * The cast narrows the helper to the one method that is spied on.
 */
const handlePress = vi.spyOn(ModuleHelper as { handlePress: (press: LinkPress) => void }, "handlePress");

beforeEach(() => {
  // Two seconds before the end that `row` sets. Both are built from local time, so the expected
  // "09:30 PM" doesn't depend on the time zone of the machine.
  vi.useFakeTimers({ now: new Date(2026, 0, 1, 21, 29, 58) });
  providePlatform(fakePlatform());
  handlePress.mockReset();
});
afterEach(() => vi.useRealTimers());

/**
 * A new record on each call. The title holds the placeholder twice to show that only the first is
 * filled in.
 */
const row = (): SwitchTimerRow => ({
  timer: { expiry: new Date(2026, 0, 1, 21, 30).toISOString() },
  banners: [{ title: "Ends at {expiry}, not {expiry}", linkUrl: "/sale" }],
  postExpiryBanners: [{ title: "Next sale", linkUrl: "/next" }],
});
const show = (data: SwitchTimerRow) =>
  render(<SwitchTimerBannerModule data={data} navigator={fakeNavigator()} />);

test("gives way to the next banner when the time is up, also for who comes later", () => {
  const data = row();
  const { unmount } = show(data);
  expect(screen.getByText("Ends at 09:30 PM, not {expiry}")).toBeTruthy();
  // Moves the clock to 21:30:01, one second past the end.
  act(() => vi.advanceTimersByTime(3000));
  fireEvent.click(screen.getByText("Next sale"));
  // The item is still the first banner, while the address is that of the banner now shown.
  expect(handlePress).toHaveBeenCalledWith(
    expect.objectContaining({ item: data.banners?.[0], linkUrl: "/next" }),
  );
  unmount();
  // A new mount with the same data begins as expired, so no timer is drawn.
  show(data);
  expect(screen.getByText("Next sale")).toBeTruthy();
  expect(screen.queryByRole("timer")).toBeNull();
});

test("counts again when its row comes again with a later end", () => {
  registerModules(modules);
  const draw = (data: SwitchTimerRow) => (
    <Module item={{ ...data, type: "bannerModuleStripSwitchTimer" }} index={0} navigator={fakeNavigator()} />
  );
  const { rerender } = render(draw(row()));
  act(() => vi.advanceTimersByTime(3000));
  // The later end changes the key, so the expired state of the first mount is dropped.
  rerender(draw({ ...row(), timer: { expiry: new Date(2026, 0, 1, 22, 30).toISOString() } }));
  expect(screen.getByText("Ends at 10:30 PM, not {expiry}")).toBeTruthy();
  expect(screen.getByRole("timer")).toBeTruthy();
});

test("disappears when there is no next banner, and never shows without a countdown", () => {
  const { container } = show({ ...row(), postExpiryBanners: [] });
  act(() => vi.advanceTimersByTime(3000));
  expect(container.textContent).toBe("");
  // An empty timer record counts as no countdown, even with banners there.
  expect(show({ ...row(), timer: {} }).container.textContent).toBe("");
});
