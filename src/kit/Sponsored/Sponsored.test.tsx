/*
 * Checks which wishes of the server reach the drawn label and what stays when a wish is refused.
 */
import { render } from "@testing-library/react";
import { beforeAll, expect, test } from "vitest";
import { I18n } from "../../i18n/I18n";
import { texts } from "../texts";
import { type AdLabel, Sponsored } from "./Sponsored";

beforeAll(() => I18n.configure(texts));

// Size 6 is below the least of 8 and "900" is no known weight, so the caller's 11 and 500 stay. A
// padding of 0 is taken, but -1 leaves the label's own 2.
test.each<[AdLabel | undefined, text: string, style: Record<string, string>]>([
  [undefined, "Sponsored", { fontSize: "11px", color: "rgb(255, 0, 0)" }],
  [{ text: "Ad", visibility: "hidden" }, "", {}],
  [{ text: "Ad", fontSize: 6, fontWeight: "900" as never }, "Ad", { fontSize: "11px", fontWeight: "500" }],
  [
    { fontSize: 8, fontWeight: "bold", textColor: "blue", paddingVertical: 0, paddingHorizontal: -1 },
    "Sponsored",
    { fontSize: "8px", fontWeight: "bold", color: "rgb(0, 0, 255)", paddingTop: "0px", paddingLeft: "2px" },
  ],
])("label %j", (label, text, style) => {
  const caller = { fontSize: 11, color: "red", fontWeight: "500" } as const;
  const { container } = render(<Sponsored label={label} style={caller} />);
  expect(container.textContent).toBe(text);
  // A hidden label draws no element, so there is no style to read.
  const shown = text ? getComputedStyle(container.firstElementChild as Element) : undefined;
  for (const [name, value] of Object.entries(style)) expect(shown?.[name as "color"], name).toBe(value);
});
