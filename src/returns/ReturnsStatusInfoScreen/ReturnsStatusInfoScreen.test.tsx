/*
 * Checks which words explain a return's status: the server's, the app's own, or just the display
 * name.
 */
import { screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { showScreen } from "../../../shell/testing/showScreen";
import { ReturnsStatusInfoScreen } from "./ReturnsStatusInfoScreen";

/**
 * There is no openOrderDetails here, which is why no link to the order may appear.
 */
const ways = { openReturnPolicy: () => undefined, openTrackShipment: () => undefined };

test.each([
  ["as the server explains it", { code: "declined", description: "It was <b>used</b>." }, "It was used."],
  ["in our words", { code: "declined" }, "This return wasn't accepted. The product stays with you."],
  ["by its name alone, where nobody knows more", { code: "lost" }, "It is lost"],
])("a return's status is told %s", async (_, status, text) => {
  // The text is read from the whole document, so the tags around "used" don't get in the way.
  await showScreen(ReturnsStatusInfoScreen, {
    ...ways,
    status: { displayName: `It is ${status.code}`, ...status },
  });
  expect(document.body.textContent).toContain(text);
  expect(screen.queryByText("See the order")).toBeNull();
});
