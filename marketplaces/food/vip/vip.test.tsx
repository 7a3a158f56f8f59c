/*
 * Renders the membership sheet and the progress bar against a fake platform. The first test
 * follows a button press through to the link and the dismiss callback, the second reads the bar's
 * shares from the rendered styles.
 */
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { texts } from "../../../src/app/texts";
import { I18n } from "../../../src/i18n/I18n";
import { EventEmitter } from "../../../src/links/EventEmitter";
import FoodVIPCartOverlayScreen from "./FoodVIPCartOverlayScreen";
import { FoodVipProgressBar } from "./FoodVipProgressBar";

beforeEach(() => {
  // Must come before rendering, because the components take views from the platform.
  providePlatform(fakePlatform());
  I18n.configure(...texts);
});

test.each([
  ["Try it", ["/join"]],
  ["Not now", []],
])("%s closes the membership's sheet, and only then leads on", async (button, links) => {
  const navigator = fakeNavigator();
  const opened: string[] = [];
  // The check inside the mock proves the order: it fails if a link is followed before the overlay
  // was dismissed.
  const follow = vi.spyOn(EventEmitter, "handleDeepLink").mockImplementation(({ link }) => {
    expect(navigator.dismissOverlay).toHaveBeenCalledOnce();
    opened.push(link);
  });
  const onDismiss = vi.fn();
  const modalDetails = { title: "Save", buttonText: "Try it", buttonLink: "/join" };
  const props = { componentId: "sheet", navigator, modalDetails, onDismiss };
  const { unmount } = render(<FoodVIPCartOverlayScreen {...props} />);
  fireEvent.click(screen.getByRole("button", { name: button }));
  await waitFor(() => expect(navigator.dismissOverlay).toHaveBeenCalledOnce());
  // Gives a link that follows the dismissal a turn to arrive, so that its absence after "Not now"
  // means something.
  await Promise.resolve();
  expect(opened).toEqual(links);
  unmount();
  // The callback hangs on unmounting, not on the press.
  expect(onDismiss).toHaveBeenCalledOnce();
  follow.mockRestore();
});

test.each([
  [{ message: "Nearly there", progress: 0.4 }, "icon.png", "Nearly there", [0.4, 0.6]],
  [{ message: "There", progress: 1 }, "icon.png", "There", [1]],
  [{ message: "Nearly there", progress: 0 }, undefined, "", []],
])("the way to the membership's next benefit: %j with the icon %s", (vipProgressBar, icon, text, shares) => {
  const { container } = render(<FoodVipProgressBar vipProgressBar={vipProgressBar} vipIcon={icon} />);
  expect(container.textContent).toBe(text);
  const parts = [...container.querySelectorAll<HTMLElement>("[style*=flex]")];
  // Parts without a flexGrow parse to NaN, which the filter drops along with zeros.
  expect(parts.map((part) => Number.parseFloat(part.style.flexGrow)).filter(Boolean)).toEqual(shares);
});
