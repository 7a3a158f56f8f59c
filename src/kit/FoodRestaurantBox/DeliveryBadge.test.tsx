/*
 * Checks the precedence in DeliveryBadge: closed hides everything, a picture beats a time, and
 * without either nothing is drawn.
 */
import { render } from "@testing-library/react";
import { expect, test } from "vitest";
import { I18n } from "../../i18n/I18n";
import { texts } from "../texts";
import { DeliveryBadge } from "./DeliveryBadge";

// Each row has the props, the whole text and the number of pictures; the second row has both
// picture and time.
test.each([
  [{ isOperating: false, iconUrl: "https://a.example/i.png", time: 20 }, "", 0],
  [{ isOperating: true, iconUrl: "https://a.example/i.png", time: 20 }, "", 1],
  [{ isOperating: true, time: "20-30" }, "20-30 mins", 0],
  [{ isOperating: true }, "", 0],
])("%j", (props, text, pictures) => {
  I18n.configure(texts);
  const { container } = render(<DeliveryBadge {...props} />);
  expect(container.textContent).toBe(text);
  expect(container.querySelectorAll("img")).toHaveLength(pictures);
});
