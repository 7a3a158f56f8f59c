/*
 * Checks that a question from the server shows just the text it came with, and a general apology
 * when it came with none.
 */
import { screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { show } from "../../../shell/testing/showScreen";
import { CartActions } from "../CartActions";
import { CartResolution } from "./CartResolution";

test.each([
  [{ message: "Prices have changed" }, ["Prices have changed"]],
  [{ title: "Another address?" }, ["Another address?"]],
  [{}, ["Something went wrong. Please try again."]],
])("a question that holds %j says no more than that", async (resolution, texts) => {
  const actions = [{ label: "Yes", action: "reload" }];
  const navigator = fakeNavigator();
  // The question is put into the store by its action, since the component reads it from there.
  const { container } = await show(
    <CartResolution navigator={navigator} load={vi.fn()} onCheckout={vi.fn()} />,
    { actions: [CartActions.setCartResolution({ screenType: "resolution", ...resolution, actions })] },
  );
  // Comparing the whole text, such as "Prices have changedYes", also catches anything shown in
  // excess.
  expect(container.textContent).toBe([...texts, "Yes"].join(""));
  expect(screen.getByRole("button", { name: "Yes" })).toBeTruthy();
});
