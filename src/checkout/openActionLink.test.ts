import { Linking } from "react-native";
import { expect, test, vi } from "vitest";
import { EventEmitter } from "../links/EventEmitter";
import { openActionLink } from "./openActionLink";

test("a phone number opens on the phone, a page in the app", () => {
  const openURL = vi.spyOn(Linking, "openURL").mockResolvedValue(undefined);
  const raised = vi.spyOn(EventEmitter, "handleDeepLink").mockImplementation(() => undefined);
  for (const link of ["tel:+97180012345", "/terms"]) openActionLink(link, "order_summary");
  expect(openURL.mock.calls).toEqual([["tel:+97180012345"]]);
  expect(raised.mock.calls).toMatchObject([[{ link: "/terms" }]]);
});
