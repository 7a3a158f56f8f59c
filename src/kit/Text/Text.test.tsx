/*
 * Checks that the customer's text size reaches a text within a text only where the outer one has
 * `allowFontScaling`.
 */
import { screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { show } from "../../../shell/testing/showScreen";
import { Text } from ".";

// The size that the customer has chosen, before anything asks for it.
vi.hoisted(() => {
  document.documentElement.style.fontSize = "32px";
});

test("words within a text grow with it, and no others do", async () => {
  const sizeOf = (text: string) => screen.getByText(text).style.fontSize;
  await show(
    <>
      <Text allowFontScaling>
        <Text style={{ fontSize: 20 }}>Four</Text>
      </Text>
      <Text>
        <Text style={{ fontSize: 20 }}>Five</Text>
      </Text>
    </>,
  );
  // A root size of 32px is twice the browser's usual 16px, so 20 becomes 40; inside a text that
  // doesn't scale it stays 20.
  expect([sizeOf("Four"), sizeOf("Five")]).toEqual(["40px", "20px"]);
});
