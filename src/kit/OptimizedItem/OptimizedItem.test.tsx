/*
 * Checks the timing of OptimizedItem under fake timers: how long a row stays drawn after it
 * leaves, and when an ad view is sent. The tests call the row's methods through its ref, as a list
 * would, and a spy stands in for the analytics call.
 */
import { act, render, screen } from "@testing-library/react";
import { createRef } from "react";
import { Text } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { AnalyticsAds } from "../../analytics/AnalyticsAds";
import { OptimizedItem, type OptimizedItemProps } from "./OptimizedItem";

const trackView = vi.spyOn(AnalyticsAds, "trackView").mockImplementation(() => {});

beforeEach(() => {
  vi.useFakeTimers();
  trackView.mockClear();
});
afterEach(() => vi.useRealTimers());

/**
 * Returns access to the mounted row and a way to change its props; both draws use the same ref, so
 * the row keeps its state.
 */
function show(props: Partial<OptimizedItemProps>) {
  const row = createRef<OptimizedItem>();
  const draw = (more: Partial<OptimizedItemProps> = {}) => (
    <OptimizedItem ref={row} index={0} {...props} {...more}>
      {() => <Text>tile</Text>}
    </OptimizedItem>
  );
  const { rerender } = render(draw());
  return {
    row: () => row.current as OptimizedItem,
    change: (more: Partial<OptimizedItemProps>) => rerender(draw(more)),
  };
}

const wait = (time: number) => act(() => vi.advanceTimersByTime(time));

test("a row that only flickers out of view stays drawn", () => {
  const onVisibilityChange = vi.fn();
  const { row } = show({ onVisibilityChange });
  row().onViewableChanged(false);
  wait(300);
  // Back after 300 of the 500 milliseconds, which cancels the pending hiding. The row was drawn
  // all along, so nothing is reported.
  row().onViewableChanged(true);
  wait(1000);
  expect(onVisibilityChange).not.toHaveBeenCalled();
  row().onViewableChanged(false);
  wait(500);
  expect(onVisibilityChange.mock.calls).toEqual([[false]]);
  expect(screen.queryByText("tile")).toBeNull();
});

test("an ad counts once for several reports, and late when its addresses or its list come late", () => {
  const item = { viewUrls: ["https://ads.example/view"] };
  const onTrackingChange = vi.fn();
  const { row, change } = show({ onTrackingChange });
  row().onTrackingChange(true);
  wait(1000);
  expect(trackView).not.toHaveBeenCalled();
  expect(onTrackingChange).not.toHaveBeenCalled();

  // The row was already marked as trackable, so this change of props alone starts the 500
  // milliseconds.
  change({ item, isParentTrackable: true });
  wait(200);
  // Starts the delay anew: the view is sent 500 after this report, not 500 after the props came.
  row().onTrackingChange(true);
  wait(499);
  expect(trackView).not.toHaveBeenCalled();
  wait(1);
  expect(trackView.mock.calls).toEqual([[[item]]]);
});
