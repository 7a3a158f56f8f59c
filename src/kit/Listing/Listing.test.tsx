/*
 * Checks how the two lists filter, mark, report and scroll, mostly by pressing rendered rows and
 * buttons and reading what their callbacks received. Filtering and scrolling are also tested as
 * plain functions, without rendering. The rendered cases share one small list and find rows by
 * accessibility label, so a row's label has to equal its name. A fake platform is provided before
 * each test.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakePlatform } from "../../../shell/testing/fakes";
import { ListingMultiSelect } from "../ListingMultiSelect";
import { Listing } from "./Listing";
import { filterList } from "./SearchableList";
import { scrollToSelectedItem } from "./scrollToSelectedItem";

/**
 * Ids 3 and 4 are the edge cases: a disabled row that is shown but cannot be chosen, and an empty
 * name that keeps its item out of the rows.
 */
const list = [
  { id: 1, name: "Abu Dhabi" },
  { id: 2, name: "Dubai" },
  { id: 3, name: "Al Ain", isDisabled: true },
  { id: 4, name: "" },
];
const keys = { list, itemIdKey: "id", itemTextKey: "name" };
const shown = (role: string) => screen.queryAllByRole(role).map((row) => row.getAttribute("aria-label"));
const press = (name: string) => fireEvent.click(screen.getByLabelText(name));

beforeEach(() => providePlatform(fakePlatform()));

// The empty search gives three names out of four items, because id 4 has no text. "1" finds
// nothing although an id equals it, since ids are not searched.
test.each([
  ["", ["Abu Dhabi", "Dubai", "Al Ain"]],
  ["ab", ["Abu Dhabi"]],
  ["BA", ["Dubai"]],
  ["1", []],
])("the search %j finds %j", (searchText, names) => {
  expect(filterList(list, searchText, "name").map(({ name }) => name)).toEqual(names);
});

test("an accent counts", () => {
  // Lower-casing leaves the accent in place, so "málaga" does not contain "mala". The item is a
  // plain string, which needs no text key.
  expect(filterList(["Málaga"], "mala")).toEqual([]);
});

test("one choice: ids are equal as texts, a press reports at once, and a fruitless search says so", () => {
  const handleSelectItem = vi.fn();
  render(
    <Listing
      {...keys}
      selectedItem="2"
      addSearch
      emptyListError="Nothing"
      handleSelectItem={handleSelectItem}
    />,
  );
  expect(screen.getByLabelText("Dubai").getAttribute("aria-checked")).toBe("true");
  press("Al Ain");
  press("Abu Dhabi");
  // Two rows were pressed but one call is expected: "Al Ain" is disabled and reports nothing.
  expect(handleSelectItem).toHaveBeenCalledExactlyOnceWith(list[0]);
  fireEvent.change(screen.getByPlaceholderText("search"), { target: { value: "zz" } });
  expect(screen.getByText("Nothing")).toBeTruthy();
  press("search_clear");
  expect(shown("radio")).toHaveLength(3);
});

test("with buttons a press only marks; after clearing, apply reports no item", () => {
  const handleSelectItem = vi.fn();
  render(<Listing {...keys} showButtons handleSelectItem={handleSelectItem} />);
  press("Abu Dhabi");
  press("Dubai");
  expect(handleSelectItem).not.toHaveBeenCalled();
  press("apply");
  press("food_clear_all");
  press("apply");
  // The first apply reports Dubai, the later of the two marks; the second comes after clearing and
  // passes undefined.
  expect(handleSelectItem.mock.calls).toEqual([[list[1]], [undefined]]);
});

// In the last case the text "1" matches the numeric id 1, while id 99 matches no item and vanishes
// from the result.
test.each([
  ["chosen twice, an item is out", [], ["Abu Dhabi", "Dubai", "Abu Dhabi"], [2]],
  ["the order of choosing counts", [], ["Dubai", "Abu Dhabi"], [2, 1]],
  ["what is not in the list is dropped", ["1", { id: 99 }], [], [1]],
])("several choices: %s", (_name, selectedItems, pressed, expected) => {
  const handleDone = vi.fn();
  render(<ListingMultiSelect {...keys} selectedItems={selectedItems} handleDone={handleDone} />);
  for (const name of pressed) press(name);
  press("apply");
  expect(handleDone.mock.lastCall?.[0].map(({ id }: { id: number }) => id)).toEqual(expected);
});

// With 40 rows and 10 seen, row 30 has exactly 10 rows left from itself on, which is not more than
// 10, so the list goes to its end. Row 11 has 29 left and is scrolled to by index. Row 5 of 8 with
// 5 seen meets neither condition and nothing moves.
test.each([
  [30, 40, 10, "end"],
  [11, 40, 10, 11],
  [5, 40, 10, 5],
  [5, 8, 5, undefined],
  [-1, 40, 10, undefined],
])("row %i of %i, of which %i are seen, scrolls to %s", (position, count, visible, expected) => {
  const calls: unknown[] = [];
  const view = {
    scrollToIndex: ({ index }: { index: number }) => calls.push(index),
    scrollToEnd: () => calls.push("end"),
  };
  scrollToSelectedItem(view as never, { position, count, visible });
  expect(calls[0]).toBe(expected);
});
