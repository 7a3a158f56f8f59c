/*
 * Covers how a search is put into the list of recent ones and how the list is read back. Each case
 * compares what `onChange` is told with what the fake phone has stored, as the two must agree.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { type FakePlatform, fakePlatform } from "../../shell/testing/fakes";
import { type RecentSearch, RecentSearches } from "./RecentSearches";

let phone: FakePlatform;
beforeEach(() => {
  phone = fakePlatform();
  providePlatform(phone);
});

const mobiles = { url: "mobiles", name: "Mobiles" };
const toys = { url: "toys", name: "Toys" };
/**
 * Without a category the list is empty, not missing.
 */
const entry = (query: string, ...categories: (typeof toys)[]) => ({ query, categories });

/**
 * Reads the first call of `onChange` straight away, so it has to come before `setRecentSearches`
 * returns.
 */
function record(list: readonly RecentSearch[], text: string, category?: typeof toys) {
  const onChange = vi.fn();
  RecentSearches.setRecentSearches(list, text, onChange, category);
  return onChange.mock.calls[0]?.[0];
}

// Text and category together make a search the same. Only the one searched again is turned into a
// record, and a seventh pushes out the last.
test.each([
  [
    "a new text goes in front, without its blanks",
    [entry("a")],
    " tv ",
    undefined,
    [entry("tv"), entry("a")],
  ],
  ["a known one moves there", [entry("a"), entry("tv")], "tv", undefined, [entry("tv"), entry("a")]],
  [
    "in another category it is another search",
    [entry("car", toys)],
    "car",
    mobiles,
    [entry("car", mobiles), entry("car", toys)],
  ],
  ["an old plain text becomes a record", ["a", "tv"], "tv", undefined, [entry("tv"), "a"]],
  ["six are kept", ["1", "2", "3", "4", "5", "6"], "7", undefined, [entry("7"), "1", "2", "3", "4", "5"]],
  ["an empty text adds nothing", ["a"], "  ", undefined, ["a"]],
])("%s", async (_, list, text, category, expected) => {
  expect(record(list, text, category)).toEqual(expected);
  expect(await RecentSearches.getRecentSearches()).toEqual(expected);
});

test("nothing stored is an empty list, and what can't be read is a failure", async () => {
  expect(await RecentSearches.getRecentSearches()).toEqual([]);
  // Broken JSON rejects, so a caller can tell it from an empty list.
  phone.storage.getItem.mockResolvedValueOnce("{broken");
  await expect(RecentSearches.getRecentSearches()).rejects.toThrow();
});
