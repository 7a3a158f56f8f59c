/*
 * Checks the small text, colour and search helpers side by side, mostly as tables of input and
 * expected result.
 */
import { expect, test } from "vitest";
import { ColorUtils } from "./ColorUtils";
import { contactText } from "./contactText";
import { getScoreRating } from "./getScoreRating";
import { getStringValueForKey } from "./getStringValueForKey";
import { searchProperty } from "./searchProperty";
import { secondsToFormattedTime } from "./secondsToFormattedTime";

test.each([
  [contactText("+966-50-2345678"), "\u2066+966 50 2345678\u2069"],
  [contactText("al-amal@mail.example"), "\u2066al-amal@mail.example\u2069"],
  [getScoreRating(), "0.0"],
  [getScoreRating(4), "4.0"],
  [getScoreRating(4.25), "4.3"],
  [getScoreRating(1.15), "1.2"],
  [secondsToFormattedTime(75), "01:15"],
  [secondsToFormattedTime(3725), "02:05"],
  [secondsToFormattedTime(3725, "H:mm:ss"), "1:02:05"],
  [getStringValueForKey("Dubai"), "Dubai"],
  [getStringValueForKey({ id: 7 }, "id"), "7"],
  [getStringValueForKey({ id: 7 }, ({ id }) => `No. ${id}`), "No. 7"],
  [getStringValueForKey({ id: 0 }, "id"), ""],
  [getStringValueForKey(undefined, "id"), ""],
])("case %#: %j", (text, expected) => expect(text).toBe(expected));

// "#FD3" is read as "#FFDD33" and weighs about 216, above the limit of 190; "#f36c32" comes to
// about 133.
test.each([
  ["#fff", true],
  ["#FD3", true],
  ["#ffffff", true],
  ["#f36c32", false],
  ["#000", false],
  ["white", false],
  ["#ffff", false],
])("%s is bright: %s", (color, isBright) => expect(ColorUtils.isBrightColor(color)).toBe(isBright));

test("a search through nested data does not look inside what it found", () => {
  const data = { gapt: { gapt: 1 }, rows: [{ gapt: null }, [{ title: { gapt: [2] } }]], text: "gapt" };
  // A null under the key is a find as well, while "gapt" as a value is not.
  expect(searchProperty(data, "gapt")).toEqual([{ gapt: 1 }, null, [2]]);
  expect(searchProperty(undefined, "gapt")).toEqual([]);
});
