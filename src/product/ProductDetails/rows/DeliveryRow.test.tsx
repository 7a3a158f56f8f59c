/*
 * Checks that a delivery estimate becomes visible again when another offer replaces the one on
 * screen. The test plays the part of the list: it reports through the row's ref that the row is
 * seen, once, and then renders a second offer.
 */
import { act, render, screen } from "@testing-library/react";
import { createRef } from "react";
import { Provider } from "react-redux";
import { expect, test } from "vitest";
import { providePlatform } from "../../../../platform";
import { fakePlatform } from "../../../../shell/testing/fakes";
import { configureStore } from "../../../app/configureStore";
import { texts } from "../../../app/texts";
import { I18n } from "../../../i18n/I18n";
import type { ViewableRow } from "../../../kit/ViewableItemsHandler";
import type { ProductPage } from "../page";
import { DeliveryRow } from "./DeliveryRow";

/**
 * Opacity isn't inherited in computed styles, so each ancestor is asked in turn; a single one at 0
 * hides the text.
 */
const isSeen = (text: string) => {
  for (let at: Element | null = screen.getByText(text); at; at = at.parentElement) {
    if (getComputedStyle(at).opacity === "0") return false;
  }
  return true;
};

test("the estimate of another offer comes in as well, though the row never left the screen", async () => {
  providePlatform(fakePlatform());
  I18n.configure(...texts);
  const page = { product: { sku: "Z1" }, canonicalUrl: "" } as ProductPage;
  const row = createRef<ViewableRow>();
  const store = configureStore();
  const content = (code: string) => (
    <Provider store={store}>
      <DeliveryRow
        ref={row}
        page={page}
        offer={{ offer_code: code, flags: ["dartex"], estimated_delivery: `Of ${code}` }}
      />
    </Provider>
  );
  const { rerender } = render(content("a"));
  // The text is in the document from the start, but hidden until the row hears that it is seen.
  expect(isSeen("Of a")).toBe(false);
  act(() => row.current?.onViewableChanged?.(true));
  await expect.poll(() => isSeen("Of a")).toBe(true);
  // No second onViewableChanged here: the row has to pass on what it heard before.
  rerender(content("b"));
  await expect.poll(() => isSeen("Of b")).toBe(true);
});
