/*
 * Checks when the carousel turns its pages and which pages it reports, with fake timers and a
 * scroll that sets scrollLeft and sends the event at once. The carousel learns where it stands
 * only from scroll events, so that replacement is what lets a turn finish here. `show` renders it
 * and collects the reported pages, and `wait` moves the clock.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { AccessibilityInfo, Text } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { bringToForeground, sendToBackground } from "../../../shell/react-native/AppState";
import { Slider, type SliderProps } from "./Slider";

/** A carousel 390 wide that really moves. */
Element.prototype.scroll = function scroll(this: Element, options?: ScrollToOptions | number) {
  const left = typeof options === "object" ? (options.left ?? 0) : 0;
  // No event comes from a scroll that changes nothing.
  if (left === this.scrollLeft) return;
  this.scrollLeft = left;
  this.dispatchEvent(new Event("scroll", { bubbles: true }));
};

beforeEach(() => {
  vi.useFakeTimers();
  // Reduced motion would keep the carousel still, and nearly all tests here wait for it to move.
  vi.spyOn(AccessibilityInfo, "isReduceMotionEnabled").mockResolvedValue(false);
});
// One test sends the app to the background; the next must start in the foreground.
afterEach(() => {
  bringToForeground();
  vi.useRealTimers();
});

const views = ["one", "two", "three"].map((name) => <Text key={name}>{name}</Text>);

async function show(props: Partial<SliderProps>) {
  const pages: number[] = [];
  const draw = (more: Partial<SliderProps> = {}) => (
    <Slider
      views={views}
      autoScroll
      isViewable
      onVisibleSlideChange={(page) => pages.push(page)}
      {...props}
      {...more}
    />
  );
  const { rerender } = render(draw());
  // Lets the answer about reduced motion arrive before a test goes on.
  await wait(0);
  return { pages, change: (more: Partial<SliderProps>) => rerender(draw(more)) };
}

const wait = (time: number) => act(() => vi.advanceTimersByTimeAsync(time));

test("turns a page after three seconds and stops at the last", async () => {
  const { pages } = await show({});
  await wait(2990);
  expect(pages).toEqual([]);
  await wait(10);
  expect(pages).toEqual([1]);
  // The next turn is counted only after 250 ms at rest, so it can't come before 3000 + 250 + 3000
  // = 6250 ms. At 6200 it is still too early.
  await wait(3200);
  expect(pages).toEqual([1]);
  await wait(200);
  expect(pages).toEqual([1, 2]);
  await wait(20_000);
  expect(pages).toEqual([1, 2]);
});

test("goes on without end, by pages over a copy of the first", async () => {
  const { pages } = await show({ infinite: true });
  await wait(3000 + 3 * 3400);
  // The list is 0, 1, 2, 0. Reaching the last entry jumps to the first, which reports page 0.
  expect(pages).toEqual([1, 2, 0, 1]);
});

test("goes on without end, slide by slide", async () => {
  const { pages } = await show({ infinite: true, isHighlighted: true, itemWidth: 300 });
  // This loop starts on its third entry and reports page 0 once the scroll to it has arrived.
  expect(pages).toEqual([0]);
  await wait(3000 + 3 * 3600);
  expect(pages).toEqual([0, 1, 2, 0, 1]);
});

test("stands on its first slide also where it was hidden at first", async () => {
  // A scroll without effect stands for a hidden list: no event comes, so the current slide stays
  // unknown until `isViewable` turns true.
  const scroll = vi.spyOn(Element.prototype, "scroll").mockImplementation(() => undefined);
  const { pages, change } = await show({ infinite: true, isSlideSizeScrolling: true, isViewable: false });
  scroll.mockRestore();
  change({ isViewable: true });
  expect(pages).toEqual([0]);
  await wait(3600);
  expect(pages).toEqual([0, 1]);
});

test("stands still off the screen and in the background, and goes on after", async () => {
  const { pages, change } = await show({ isViewable: false });
  await wait(10_000);
  change({ isViewable: true });
  await wait(2000);
  act(sendToBackground);
  await wait(10_000);
  expect(pages).toEqual([]);
  act(bringToForeground);
  // The 2000 ms from before the pause don't count; a full 3000 are needed again.
  await wait(3000);
  expect(pages).toEqual([1]);
});

test("stays with who is on a slide with the keyboard", async () => {
  const { pages } = await show({});
  fireEvent.focus(screen.getByText("one"));
  await wait(10_000);
  expect(pages).toEqual([]);
  fireEvent.blur(screen.getByText("one"));
  await wait(3000);
  expect(pages).toEqual([1]);
});
