/*
 * Checks what text leaves the sheet in its two modes: handed in by a button, or kept when the
 * sheet closes. Each test renders the sheet with a fake navigator, writes or presses a key, and
 * waits for the callback, since the sheet closes and submits asynchronously. Buttons are found by
 * their translation key.
 */
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { TextSheet } from "./TextSheet";

beforeEach(() => providePlatform(fakePlatform()));

// The 413 characters include a space at each end and a line break. Without a maxLength nothing may
// be cut or trimmed.
test("a text that is handed in stays as it was typed", async () => {
  const onSubmit = vi.fn(async () => undefined);
  render(<TextSheet {...{ navigator: fakeNavigator(), onSubmit }} title="Note" placeholder="" />);
  const text = ` Second gate\n${"far ".repeat(100)}`;
  fireEvent.change(screen.getByRole("textbox"), { target: { value: text } });
  fireEvent.click(screen.getByRole("button", { name: "common_done" }));
  await waitFor(() => expect(onSubmit).toHaveBeenCalledExactlyOnceWith(text));
});

// The cast lets a number pass the types as it would at run time. The sheet must turn it into a
// string before handing it in, or trim would throw.
test("a text that the server made a number of can be handed in again", async () => {
  const onSubmit = vi.fn(async (text: string) => text.trim());
  const text = 1004 as unknown as string;
  render(<TextSheet {...{ navigator: fakeNavigator(), onSubmit, text }} title="Note" placeholder="" />);
  fireEvent.click(screen.getByRole("button", { name: "common_done" }));
  await waitFor(() => expect(onSubmit).toHaveBeenCalledExactlyOnceWith("1004"));
});

// The counter still includes the line feed, so five letters show as 6. Enter is pressed twice to
// prove that closing twice tells the text once.
test("a text that needs no button counts when return ends it, without the line feed", async () => {
  const onClose = vi.fn();
  const navigator = fakeNavigator();
  render(<TextSheet {...{ navigator, onClose }} title="Review" placeholder="" maxLength={200} />);
  const field = screen.getByRole("textbox");
  fireEvent.change(field, { target: { value: "Crisp\n" } });
  expect(screen.getByText("6/200")).toBeTruthy();
  expect(screen.queryByRole("button", { name: "common_done" })).toBeNull();
  fireEvent.keyDown(field, { key: "Enter" });
  fireEvent.keyDown(field, { key: "Enter" });
  await waitFor(() => expect(onClose).toHaveBeenCalledExactlyOnceWith("Crisp"));
});
