/*
 * Checks the ways in which Overlay closes, and who gets a back press meanwhile. Each test mounts a
 * sheet with a fake navigator and a short animation, then watches dismissOverlay and onDismiss.
 * Back presses go to the newest listener first and on to older ones while the answer is false, so
 * a listener added before the sheet stands for the screen below.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { createRef } from "react";
import { BackHandler, Text } from "react-native";
import { expect, test, vi } from "vitest";
import { leaveSheet, pressBack } from "../../../shell/react-native/backHandler";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { Overlay, type OverlayHandle, type OverlayProps } from "./Overlay";

function open(props?: Partial<OverlayProps>) {
  const navigator = fakeNavigator();
  // The inner check keeps the order: the overlay must be dismissed before the customer's closing
  // is reported.
  const onDismiss = vi.fn(() => expect(navigator.dismissOverlay).toHaveBeenCalledOnce());
  const sheet = createRef<OverlayHandle>();
  render(
    <Overlay ref={sheet} navigator={navigator} onDismiss={onDismiss} animationDuration={10} {...props}>
      {() => <Text>Content</Text>}
    </Overlay>,
  );
  return { navigator, onDismiss, sheet };
}

/**
 * The first two ways must stay in front and must not use the sheet: a later test takes just these
 * and passes null.
 */
const ways: [string, (sheet: OverlayHandle | null) => void, { isDismissal: boolean }][] = [
  [
    "the close button",
    () => fireEvent.click(screen.getByRole("button", { name: "close" })),
    { isDismissal: true },
  ],
  ["the back button", () => pressBack(), { isDismissal: true }],
  ["an OK", (sheet) => sheet?.close(true), { isDismissal: true }],
  ["an answer", (sheet) => sheet?.close(), { isDismissal: false }],
];

test.each(ways)("%s closes the sheet once", async (_name, close, { isDismissal }) => {
  const { navigator, onDismiss, sheet } = open();
  close(sheet.current);
  // A second attempt while the sheet is already leaving, which must not dismiss it again.
  pressBack();
  await waitFor(() => expect(navigator.dismissOverlay).toHaveBeenCalled());
  // Gives the code behind the awaited dismissal a further turn, so that a call of onDismiss would
  // be counted.
  await Promise.resolve();
  expect(navigator.dismissOverlay).toHaveBeenCalledOnce();
  expect(onDismiss).toHaveBeenCalledTimes(isDismissal ? 1 : 0);
});

test("a back press while a sheet leaves is for what it has covered", async () => {
  const below = vi.fn(() => true);
  const subscription = BackHandler.addEventListener("hardwareBackPress", below);
  const { navigator, sheet } = open();
  // From here on the sheet's own listener answers false, and the press reaches the one below.
  act(() => sheet.current?.close());
  expect(leaveSheet()).toBe(false);
  pressBack();
  expect(below).toHaveBeenCalledOnce();
  await waitFor(() => expect(navigator.dismissOverlay).toHaveBeenCalledOnce());
  subscription.remove();
});

test("only the content closes a sheet that demands an answer, and the screen below hears no back button", async () => {
  const below = vi.fn(() => true);
  const subscription = BackHandler.addEventListener("hardwareBackPress", below);
  const { navigator, sheet } = open({ canBeClosed: false });
  for (const [, close] of ways.slice(0, 2)) close(null);
  // Well beyond the animation of 10 milliseconds, so a sheet that did close would have been
  // dismissed by now.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(navigator.dismissOverlay).not.toHaveBeenCalled();
  expect(below).not.toHaveBeenCalled();
  // The handle ignores canBeClosed, which holds back just the customer's own ways out.
  sheet.current?.close();
  await waitFor(() => expect(navigator.dismissOverlay).toHaveBeenCalledOnce());
  subscription.remove();
});

test("a press beside the sheet closes it, unless it is the second tap on what opened it", async () => {
  const opened = Date.now();
  // Fixed before the sheet mounts, as that is when it notes its opening time.
  const clock = vi.spyOn(Date, "now").mockReturnValue(opened);
  const { navigator } = open({ hideCloseButton: true });
  // With the close button hidden, the area beside the sheet is the one button of this name.
  const beside = screen.getByRole("button", { name: "close" });
  fireEvent.click(beside);
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(navigator.dismissOverlay).not.toHaveBeenCalled();
  // The limit is 300 and must be exceeded: 0 was too early, 301 is enough.
  clock.mockReturnValue(opened + 301);
  fireEvent.click(beside);
  clock.mockRestore();
  await waitFor(() => expect(navigator.dismissOverlay).toHaveBeenCalledOnce());
});
