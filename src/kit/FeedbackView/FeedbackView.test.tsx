/*
 * Checks which parts FeedbackView shows in each state, with and without data, and that a failed
 * load can be tried again in several shops. Each row of the first table is drawn twice in one
 * mounted tree, full and then empty, so a part left over from the first drawing fails the second
 * check.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { Text } from "react-native";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakePlatform } from "../../../shell/testing/fakes";
import { configureStore } from "../../app/configureStore";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import { Marketplace } from "../../marketplace/Marketplace";
import type { MarketplaceKey } from "../../marketplace/MarketplaceContext";
import type { ScreenState } from "../../store/states";
import { FeedbackView } from "./FeedbackView";

beforeEach(async () => {
  providePlatform(fakePlatform());
  configureStore();
  I18n.configure(...texts);
  // The second table switches the shared Marketplace, so each test sets out from the same shop.
  await Marketplace.setMarketplace("zarn");
});

type Shown = "content" | "empty" | "loader" | "failure" | "resolution" | "banner";

/**
 * Names the visible parts in the order of this list, not in their order on the screen. The table
 * must keep to it: "banner" comes last, though it is drawn first.
 */
const look = (): Shown[] => {
  const parts: [Shown, unknown][] = [
    ["content", screen.queryByText("Orders")],
    ["empty", screen.queryByText(I18n.t("empty_view_orders_title"))],
    ["loader", screen.queryByTestId("loader")],
    ["failure", screen.queryByText("No connection")],
    ["resolution", screen.queryByText("Choose")],
    ["banner", screen.queryByText("Saved")],
  ];
  // A query gives null for what is missing, and the filter drops it. It throws when two elements
  // match, so a part that is drawn twice fails as well.
  return parts.filter(([, element]) => element).map(([part]) => part);
};

// The first list is with data, the second with emptyView.isVisible. RELOADING without data expects
// the banner alone, because the empty view waits until the load has ended.
test.each<[ScreenState | undefined, full: Shown[], empty: Shown[]]>([
  [undefined, ["content", "banner"], ["empty", "banner"]],
  ["DEFAULT", ["banner"], ["banner"]],
  ["LOADING", ["loader"], ["loader"]],
  ["RELOADING", ["content", "loader", "banner"], ["banner"]],
  ["REFRESHING", ["content", "banner"], ["banner"]],
  ["SUCCESS", ["content", "banner"], ["empty", "banner"]],
  ["ERROR", ["failure"], ["failure"]],
  ["RESOLUTION", ["resolution", "banner"], ["resolution", "banner"]],
])("in the state %s the screen shows %j, or %j without data", (state, full, empty) => {
  // Every part is supplied each time, so that state and isVisible alone decide what appears.
  const draw = (isVisible: boolean) => (
    <FeedbackView
      state={state}
      message="Saved"
      errorView={{ message: "No connection" }}
      emptyView={{ isVisible, type: "ORDERS" }}
      renderResolution={() => <Text>Choose</Text>}
    >
      {() => <Text>Orders</Text>}
    </FeedbackView>
  );
  const { rerender } = render(draw(false));
  expect(look()).toEqual(full);
  rerender(draw(true));
  expect(look()).toEqual(empty);
});

test.each<MarketplaceKey>(["zarn", "daily", "food", "zarninstant", "money", "rerududire"])(
  "a failure can be tried again in %s",
  async (key) => {
    // The shop is set on Marketplace, which FeedbackView asks directly, and again through the
    // context for whatever reads it from there.
    await Marketplace.setMarketplace(key);
    const retry = vi.fn();
    render(
      <Marketplace.context value={Marketplace.getContextObjForMarketplace(key)}>
        <FeedbackView state="ERROR" errorView={{ buttonAction: retry }} />
      </Marketplace.context>,
    );
    // No buttonText is passed, so this also proves that the button has a label without one.
    fireEvent.click(screen.getByRole("button", { name: I18n.t("retry") }));
    expect(retry).toHaveBeenCalledOnce();
  },
);
