/*
 * Checks how a row's wishes become styles: what is unset or makes no sense is left out, and a
 * text's own colour goes before the row's.
 */
import { expect, test } from "vitest";
import { ThemeManager } from "../../../theme/ThemeManager";
import { linkStyle, linkTextStyle, summaryStyle, titleStyle } from "./looks";

// The styles are worked out while this table is built, before its tests run.
test.each([
  ["nothing set", titleStyle({ titleFontSize: 0 }), {}],
  [
    "what makes no sense",
    titleStyle({ titleTextAlign: "justify" as never, titleFontWeight: "600" as never }),
    {},
  ],
  ["the row's colour", summaryStyle({ textColor: "red" }), { color: "red" }],
  ["its own colour", titleStyle({ textColor: "red", titleColor: "blue" }), { color: "blue" }],
  ["semibold", linkTextStyle({ linkTextFontWeight: "semibold" }), ThemeManager.styles.semiboldTextStyle()],
  [
    "room",
    titleStyle({ titlePaddingVertical: 6, titlePaddingHorizontal: 20 }),
    { paddingVertical: 6, paddingHorizontal: 20 },
  ],
  ["a border", linkStyle({ textColor: "red", linkBorderWidth: 0 }), { borderColor: "red" }],
])("%s", (_name, style, expected) => {
  // `toEqual` ignores keys whose value is undefined.
  expect(style).toEqual(expected);
});
