/*
 * Drives a code input of four boxes by key presses and by text changes, and checks the reported
 * rows and the focus. Row plays the parent that hands each report back as the value. The tests
 * share one report mock, so begin has to clear it before each render.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { useState } from "react";
import { expect, test, vi } from "vitest";
import { SegmentedTextInput } from "./SegmentedTextInput";

const report = vi.fn();

function Row({ start }: { start: string }) {
  const [value, setValue] = useState(start);
  const change = (row: string) => {
    report(row);
    setValue(row);
  };
  return <SegmentedTextInput value={value} length={4} onChangeText={change} />;
}

function begin(start = "") {
  report.mockClear();
  render(<Row start={start} />);
}
const boxes = () => screen.getAllByRole<HTMLInputElement>("textbox");
const press = (...keys: (string | KeyboardEventInit)[]) => {
  for (const key of keys) {
    const event = typeof key === "string" ? { key } : key;
    // The browser writes the character only where nobody has taken the key.
    const isLeft = fireEvent.keyDown(document.activeElement as Element, event);
    // fireEvent gives false when the default was prevented: characters and Backspace must be
    // taken, while Tab, Shift and Ctrl+V must be left to the browser.
    expect(isLeft).toBe(typeof key !== "string" || (key.length > 1 && key !== "Backspace"));
  }
};

test("keys fill the boxes one by one, in western digits, and go back through them", () => {
  begin();
  expect(document.activeElement).toBe(boxes()[0]);
  press("1", "٢", "Tab", "Shift", { key: "v", ctrlKey: true }, "3");
  expect(report.mock.lastCall).toEqual(["123 "]);
  expect(document.activeElement).toBe(boxes()[3]);
  // The first Backspace finds the fourth box empty and only steps back; the second erases the 3
  // and stays there.
  press("Backspace", "Backspace");
  expect(report.mock.lastCall).toEqual(["12  "]);
  expect(document.activeElement).toBe(boxes()[2]);
});

test.each<[string, string, string, string[]]>([
  ["a pasted code", "", "12 34", ["1234"]],
  ["a code with a letter", "", "12a4", []],
  ["half a code", "", "12", []],
  ["a key of a keyboard that names none", "", "7", ["7   "]],
  ["such a key in a full box", "9", "97", ["7   "]],
])("%s", (_, start, text, reported) => {
  begin(start);
  // A change without a key press. With 9 in the box, "97" counts as an added 7, which replaces the
  // 9.
  fireEvent.change(boxes()[0] as Element, { target: { value: text } });
  expect(report.mock.calls.flat()).toEqual(reported);
});
