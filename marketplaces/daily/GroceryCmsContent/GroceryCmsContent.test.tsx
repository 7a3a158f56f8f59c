/*
 * Checks the embedded page where answers come in the wrong order and where the page doesn't load.
 * The server's replies are keyed by path, and the one registered module writes its `widgetCode` as
 * text, so the words on the screen tell which page was drawn.
 */
import { screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { later, Refused } from "../../../shell/testing/fakeServer";
import { press, settle, show } from "../../../shell/testing/showScreen";
import { registerModules } from "../../../src/cms/moduleTable";
import { GroceryCmsContent } from ".";

const navigator = fakeNavigator();
registerModules({ textLinks: ({ item }) => item.widgetCode });
/**
 * Has neither `cms` nor `data`, so the component takes its sections from `results`.
 */
const pageOf = (text: string) => ({
  type: "static",
  canonical_url: "/page/a",
  results: [{ modules: [{ type: "textLinks", widgetCode: text }] }],
});

test("another address brings another page, whichever answer comes first", async () => {
  const slow = later();
  const answers = { "page/on": slow.reply, "page/off": pageOf("Off") };
  const { rerender } = await show(<GroceryCmsContent url="/page/on" navigator={navigator} />, {
    marketplace: "daily",
    answers,
  });
  rerender(<GroceryCmsContent url="/page/off" navigator={navigator} />);
  await settle();
  // The first page answers when the second is already there. Were late answers taken, "On" would
  // replace "Off" here.
  slow.answer(pageOf("On"));
  await settle();
  expect(screen.queryAllByText("Off").length).toBeGreaterThan(0);
  expect(screen.queryByText("On")).toBeNull();
  // No `onClose` was given, so there is no button for it.
  expect(screen.queryByText("Cancel")).toBeNull();
});

test("a page that doesn't load leaves no trace, unless its host wants to say so", async () => {
  const answers = { "page/on": new Refused("Gone", 500) };
  const quiet = await show(<GroceryCmsContent url="/page/on" navigator={navigator} onClose={vi.fn()} />, {
    marketplace: "daily",
    answers,
  });
  // The button for closing is gone as well, although `onClose` was given.
  expect(quiet.container.textContent).toBe("");
  // Otherwise the queries below would search both renderings.
  quiet.unmount();
  const onClose = vi.fn();
  const { server } = await show(
    <GroceryCmsContent url="/page/on" navigator={navigator} onClose={onClose} hideErrorFeedback={false} />,
    { marketplace: "daily", answers },
  );
  expect(screen.getByText("Gone")).toBeTruthy();
  await press("Cancel");
  expect(onClose).toHaveBeenCalledOnce();
  // The next request finds this reply, so the button for another try is enough to bring the page,
  // without a new rendering from outside.
  server.replies["page/on"] = pageOf("On");
  await press(/retry|try again/i);
  expect(screen.queryByText("Gone")).toBeNull();
});
