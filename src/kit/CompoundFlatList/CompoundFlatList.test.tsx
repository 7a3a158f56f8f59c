/*
 * Checks the compound list from outside: which rows its sections turn into, and where it scrolls
 * for a key. Scrolling is watched through a mock on Element, and fake timers drive the waits
 * between two tries.
 */
import { act, render, screen } from "@testing-library/react";
import { createRef } from "react";
import { Text } from "react-native";
import { afterEach, expect, test, vi } from "vitest";
import { CompoundFlatList, type CompoundFlatListHandle } from "./CompoundFlatList";
import { section } from "./sections";

const scrolls = vi.fn();
// Records where the list asks to go instead of moving it.
Element.prototype.scroll = function scroll(this: Element, options?: ScrollToOptions | number) {
  scrolls(typeof options === "object" ? options.top : options);
};

afterEach(() => vi.useRealTimers());

test("sections become rows in order, each told its place in the list and in its section", () => {
  const product = (name: string, index: number, indexInSection: number) => (
    <Text>{`${name} ${index} ${indexInSection}`}</Text>
  );
  const text = (words: string) => () => <Text>{words}</Text>;
  const { container } = render(
    <CompoundFlatList
      offsetHeader="none"
      compoundData={[
        { renderItem: text("banner") },
        section({ data: ["tea", "milk"], renderItem: product, renderHeader: text("head") }),
        { data: [], renderItem: text("never"), emptyView: text("none"), renderFooter: text("foot") },
        { data: [], renderItem: text("never") },
        section({ data: ["soap"], renderItem: product }),
      ]}
    />,
  );
  // Row numbers count headers, footers and empty rows too, so tea is row 2 but item 0. The fourth
  // section has neither items nor an emptyView and adds no row, which makes soap row 6.
  const rows = [...container.querySelectorAll("[dir=auto]")].map((row) => row.textContent);
  expect(rows).toEqual(["banner", "head", "tea 2 0", "milk 3 1", "none", "foot", "soap 6 0"]);
});

test("known heights place a row that was never drawn; a row still to come is sought at the end", () => {
  vi.useFakeTimers();
  const list = createRef<CompoundFlatListHandle>();
  const draw = (count: number) => (
    <CompoundFlatList
      ref={list}
      fixedItemsHeight
      scrollExtraOffset={10}
      offsetHeader="none"
      compoundData={[
        section({
          data: Array.from({ length: count }, (_, index) => index),
          renderItem: (item) => <Text>{item}</Text>,
          keyExtractor: (item) => `dish-${item}`,
          height: () => 50,
        }),
      ]}
    />
  );
  const { rerender } = render(draw(100));
  expect(screen.queryByText("90")).toBeNull();
  // 90 rows of 50 make 4500, less the 10 of scrollExtraOffset. An unknown key yields the end of
  // the list, 100 × 50 − 10 = 4990, and no height.
  expect(list.current?.getItemPosition("dish-90")).toEqual({ itemPosition: 4490, itemHeight: 50 });
  expect(list.current?.getItemPosition("unknown")).toEqual({ itemPosition: 4990, itemHeight: 0 });

  list.current?.scrollToItemKey("dish-90");
  expect(scrolls).toHaveBeenLastCalledWith(4490);
  list.current?.scrollToItemKey("dish-120");
  expect(scrolls).toHaveBeenCalledTimes(1);

  list.current?.scrollToItemKey("dish-120", { shouldSeekIt: true });
  // 40 ms is short of the first retry at 50 ms, so the longer list is there when it runs and finds
  // row 120 at 120 × 50 − 10 = 5990.
  act(() => vi.advanceTimersByTime(40));
  rerender(draw(200));
  act(() => vi.advanceTimersByTime(60));
  expect(scrolls).toHaveBeenLastCalledWith(5990);
});
