/*
 * Plays a failed cart, a retry and a change of address against a fake server, and counts the page
 * requests on the way.
 */
import { act, screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { later } from "../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { EventEmitter } from "../../links/EventEmitter";
import "../../app/modules";
import { HomeScreen } from "./HomeScreen";

const pageOf = (text: string) => ({
  type: "static",
  data: [{ modules: [{ type: "textLinks", links: [{ linkText: text }] }] }],
});
const cart = { count: 0, items: [] };

test("the groceries' page is asked for together with the cart, and shows once that is there", async () => {
  // Two answers held back by hand, so the test decides when each cart request ends.
  const [first, second] = [later(), later()];
  const answers = { "cart/get": first.reply, "/catalog/": pageOf("Fresh today") };
  const { server } = await showScreen(HomeScreen, {}, { marketplace: "daily", answers });
  const pages = () => server.asked.filter((path) => path === "get /catalog/").length;
  // The page is requested while the cart is still pending, but not shown yet.
  expect(pages()).toBe(1);
  expect(screen.queryByText("Fresh today")).toBeNull();

  server.replies["cart/get"] = second.reply;
  // A string of HTML is no cart, so the load fails and the screen offers a retry.
  await act(async () => first.answer("<html>"));
  await press("Try again");
  expect(pages()).toBe(2);
  // It would be that of the address before.
  server.replies["/catalog/"] = pageOf("Fresh at your new address");
  EventEmitter.catalogReload();
  await act(async () => second.answer(cart));
  await settle();
  await screen.findByText("Fresh at your new address");
  // One request each for the first load, the retry and the reload.
  expect(pages()).toBe(3);
});
