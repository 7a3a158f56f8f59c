/*
 * Checks the alerts and the back button together, since an open alert has to take a back press
 * before the screen behind it does. The alerts' queue and the back listeners outlive a single
 * test, so each test closes its dialogs and removes its listeners.
 */
import { fireEvent, screen } from "@testing-library/react";
import { Alert, BackHandler, Platform } from "react-native";
import { afterEach, describe, expect, test, vi } from "vitest";
import { pressBack } from "./backHandler";

const press = (name: string) => fireEvent.click(screen.getByRole("button", { name }));

describe("alerts", () => {
  // `Platform` is one shared object, so a changed system would carry over into the next test.
  afterEach(() => Object.assign(Platform, { OS: "ios" }));

  test("asks one question at a time, and answers before the next one's answer", () => {
    const answers: string[] = [];
    Alert.alert("Pay?", "AED 20", [
      { text: "No", style: "cancel", onPress: () => answers.push("no") },
      { text: "Yes", onPress: () => answers.push("yes") },
    ]);
    // Asked while the first is open, so it waits: one dialog is on the screen, and "Sure" appears
    // only after "Yes".
    Alert.alert("Sure?", undefined, [{ text: "Sure", onPress: () => answers.push("sure") }]);
    expect(screen.getAllByRole("alertdialog")).toHaveLength(1);
    press("Yes");
    press("Sure");
    expect(answers).toEqual(["yes", "sure"]);
    expect(screen.queryByRole("alertdialog")).toBeNull();
  });

  test("shows a question that an answer raises", () => {
    // The queue is already empty when the answer runs, so the second alert is shown at once
    // instead of waiting for a dialog that has gone.
    Alert.alert("First", "", [{ text: "Go on", onPress: () => Alert.alert("Second") }]);
    press("Go on");
    expect(screen.getByRole("alertdialog", { name: "Second" })).toBeTruthy();
    press("OK");
  });

  // Only Android with `cancelable` set lets go; leaving it undefined counts as false.
  test.each([
    ["ios", true, true],
    ["android", undefined, true],
    ["android", true, false],
  ])("on %s with cancelable %s, back leaves it open: %s", (OS, cancelable, stays) => {
    Object.assign(Platform, { OS });
    const onDismiss = vi.fn();
    // Would consume the press if it were asked, so a call shows that the press got past the
    // dialog.
    const behind = vi.fn(() => true);
    const subscription = BackHandler.addEventListener("hardwareBackPress", behind);
    Alert.alert("Pay?", "", [{ text: "Yes" }], { cancelable, onDismiss });
    // The press counts as handled even where the alert stays open.
    expect(pressBack()).toBe(true);
    expect(screen.queryAllByRole("alertdialog")).toHaveLength(stays ? 1 : 0);
    expect(onDismiss).toHaveBeenCalledTimes(stays ? 0 : 1);
    expect(behind).not.toHaveBeenCalled();
    // An alert left open would make those of later tests wait.
    if (stays) press("Yes");
    subscription.remove();
  });
});

test("Escape goes back from a sheet, and does nothing without one", () => {
  const back = vi.fn(() => true);
  const subscription = BackHandler.addEventListener("hardwareBackPress", back);
  fireEvent.keyDown(document.body, { key: "Escape" });
  expect(back).not.toHaveBeenCalled();
  const sheet = document.createElement("div");
  // This attribute is what makes the element a sheet for the Escape key.
  sheet.setAttribute("aria-modal", "true");
  document.body.append(sheet);
  fireEvent.keyDown(sheet, { key: "Escape" });
  expect(back).toHaveBeenCalledOnce();
  sheet.remove();
  subscription.remove();
});

test("hands a back press to the newest listener first, until one consumes it", () => {
  const asked: string[] = [];
  const listen = (name: string, consumes: boolean) =>
    BackHandler.addEventListener("hardwareBackPress", () => {
      asked.push(name);
      return consumes;
    });
  // "newest" declines and "middle" consumes, so "oldest" is never asked.
  const all = [listen("oldest", true), listen("middle", true), listen("newest", false)];
  expect(pressBack()).toBe(true);
  expect(asked).toEqual(["newest", "middle"]);
  for (const one of all) one.remove();
  expect(pressBack()).toBe(false);
});
