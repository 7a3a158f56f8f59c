/*
 * Renders the header and checks what it leaves out when a scroller draws the title itself, and
 * which colour a title gets.
 */
import { screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { show } from "../../../shell/testing/showScreen";
import { ModuleHeader } from ".";

const brands = { titleText: "Brands" };
const link = { linkText: "See all", linkUrl: "/brands" };

test.each([
  ["nothing where there is only a title", brands, 0, []],
  ["the link alone", { ...brands, ...link }, 0, ["See all, Brands"]],
  ["a picture for a title", { ...brands, titleImageUrl: "https://cdn.example/b" }, 1, []],
])("over a scroller that draws its own title stands %s", async (_, data, headings, buttons) => {
  const header = (
    <ModuleHeader {...{ data, navigator: fakeNavigator() }} type="bannerModuleScroller" showScrollerArrow />
  );
  const { container } = await show(header, { marketplace: "zarninstant" });
  expect(screen.queryAllByRole("heading")).toHaveLength(headings);
  expect(screen.queryAllByRole("button").map((button) => button.getAttribute("aria-label"))).toEqual(buttons);
  // Each case has at most one heading or button, so this sum is also the number of root elements:
  // 0 shows that not even an empty frame is left, which would take up padding.
  expect(container.childElementCount).toBe(headings + buttons.length);
});

test("a title without a colour of its own has that of the module's texts", async () => {
  // An empty string counts as no colour, just as a missing one does.
  const data = { ...brands, titleColor: "" };
  await show(<ModuleHeader {...{ data, navigator: fakeNavigator() }} textColor="#FFFFFF" />);
  expect(getComputedStyle(screen.getByText("Brands")).color).toBe("rgb(255, 255, 255)");
});
