/*
 * Replaces the phone's WebView with one that only keeps its props, then calls the load callback by
 * hand: the page's own address may load, while a mailto address is refused and goes to `Linking`
 * once.
 */
import { Linking } from "react-native";
import { expect, test, vi } from "vitest";
import type { WebViewProps } from "../../../platform";
import { fakePlatform } from "../../../shell/testing/fakes";
import { showScreen } from "../../../shell/testing/showScreen";
import { SpinTheWheelStaticScreen } from "./SpinTheWheelStaticScreen";

test("a mailbox in the terms opens on the phone, and the terms stay", async () => {
  const openURL = vi.spyOn(Linking, "openURL").mockResolvedValue(true);
  const phone = fakePlatform();
  let web: WebViewProps | undefined;
  // Set before the screen is shown, as the screen reads `WebView` while it renders.
  phone.views.WebView = (props) => {
    web = props;
    return null;
  };
  const url = "https://www.zarn.example/terms";
  await showScreen(SpinTheWheelStaticScreen, { url, onBackPress: vi.fn() }, { phone });
  expect(web?.onShouldStartLoadWithRequest?.({ url })).toBe(true);
  expect(web?.onShouldStartLoadWithRequest?.({ url: "mailto:care@zarn.example" })).toBe(false);
  expect(openURL.mock.calls).toEqual([["mailto:care@zarn.example"]]);
});
