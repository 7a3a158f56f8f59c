/*
 * Runs both tab modules through one scenario: tabs opened off the screen, then on it, then a fresh
 * mount. Stub modules take the place of real banners and record whether they were last drawn as
 * viewable, while a spy on Analytics collects the names reported by the tabs.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../../platform";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../../shell/testing/fakes";
import { Analytics } from "../../../analytics/Analytics";
import { type ModuleInputs, registerModules } from "../../moduleTable";
import { CustomTabsModule, TabsModules } from ".";

const trackGapt = vi.spyOn(Analytics, "trackGapt").mockImplementation(() => undefined);
/**
 * The names reported so far, in order and parted by spaces, such as "A C".
 */
const reported = () => trackGapt.mock.calls.map(([{ data }]) => (data as { name: string }).name).join(" ");

/**
 * Holds the last isViewable each module was drawn with, by name.
 */
const active = new Map<unknown, boolean>();
const draw = ({ item, isViewable }: ModuleInputs) => {
  active.set((item as { name?: string }).name, isViewable);
  return null;
};
registerModules({ bannerModule: draw, bannerModuleCarousel: draw });

beforeEach(() => {
  providePlatform(fakePlatform());
  trackGapt.mockClear();
  active.clear();
});

const module = (name: string, type = "bannerModule") => ({ type, name, tabTitle: name });
/**
 * A type that tracks itself, so B and A2 must not appear among the reported names.
 */
const own = "bannerModuleCarousel";
/**
 * Functions, so that each case gets a new item and no row memory from the case before.
 */
const kinds = {
  tabs: () => ({ modules: [module("A"), module("B", own), module("C")] }),
  customTabs: () => ({
    tabs: [
      { title: "A", modules: [module("A"), module("A2", own), module("A3")] },
      { title: "B", modules: [module("B", own)] },
      { title: "C", modules: [module("C"), module("C2")] },
    ],
  }),
};

test.each([
  ["tabs", "A", "A C", "C"],
  ["customTabs", "A A3", "A A3 C C2", "C C2"],
] as const)("the modules of %s are reported when their tab is first shown", (kind, first, all, last) => {
  const Tabs = kind === "tabs" ? TabsModules : CustomTabsModule;
  const navigator = fakeNavigator();
  const item = kinds[kind]();
  const at = (isViewable: boolean) => <Tabs item={item} navigator={navigator} isViewable={isViewable} />;
  const view = render(at(false));
  const open = (title: string) => fireEvent.click(screen.getByRole("tab", { name: title }));
  // Off the screen, opening a tab reports nothing.
  open("B");
  expect(reported()).toBe("");
  view.rerender(at(true));
  expect(reported()).toBe(first);
  // C reports its modules; going back to A, B and C adds nothing, since A and C are known by then
  // and B tracks itself.
  for (const title of ["C", "A", "B", "C"]) open(title);
  // Leaving the screen and coming back must not report the first tab again.
  view.rerender(at(false));
  view.rerender(at(true));
  expect(reported()).toBe(all);
  // Only the modules of the open tab, C, may count as viewable.
  const shown = [...active].filter(([, isViewable]) => isViewable).map(([name]) => name);
  expect(shown.join(" ")).toBe(last);

  // Taken down and mounted again, it is where the customer left it.
  view.unmount();
  // The same item is drawn again, which is what the remembered tab and impressions hang on.
  render(at(true));
  expect(screen.getByRole("tab", { name: "C" }).getAttribute("aria-selected")).toBe("true");
  expect(reported()).toBe(all);
});
