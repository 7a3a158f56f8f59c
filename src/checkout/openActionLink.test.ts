/*
 * Checks where openActionLink sends six links, one after the other: to the phone, to the web view
 * or to the app's own deep links. Both exits are replaced by spies, so nothing is really opened.
 */
import { Linking } from "react-native";
import { expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../shell/testing/fakes";
import { EventEmitter } from "../links/EventEmitter";
import { openActionLink } from "./openActionLink";

test("a phone number opens on the phone, another's page in the web view, the shop's in the app", () => {
  providePlatform(fakePlatform());
  const openURL = vi.spyOn(Linking, "openURL").mockResolvedValue(undefined);
  const raised = vi.spyOn(EventEmitter, "handleDeepLink").mockImplementation(() => undefined);
  const navigator = fakeNavigator();
  // The shop's links come in three forms: a bare path, the app's scheme and a web address on the
  // shop's host.
  const own = ["/terms", "zarn://cart", "https://www.zarn.example/deals"];
  for (const link of ["tel:+97180012345", "https://bank.example/a", "webview:https://bank.example/b", ...own])
    openActionLink(navigator, link, "order_summary");
  expect(openURL.mock.calls).toEqual([["tel:+97180012345"]]);
  // The second page is expected without its "webview:" prefix.
  expect(navigator.push.mock.calls).toMatchObject(
    ["a", "b"].map((page) => [
      { screen: "zarn.WebViewScreen", passProps: { uri: `https://bank.example/${page}` } },
    ]),
  );
  expect(raised.mock.calls.map(([{ link }]) => link)).toEqual(own);
});
