/*
 * Checks the instalment screen against a fake server and a real store. One test hands it banks and
 * expects no request; the other hands it none and expects one request and the empty view. Both go
 * through show, which returns a reader for the text on screen.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { Linking } from "react-native";
import { Provider } from "react-redux";
import { legacy_createStore } from "redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakeServer } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { rootReducer } from "../../app/configureStore";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import type { BankEmiPlanGroup } from "../BankEmiPlan";
import { EMILearnMoreScreen } from "./EMILearnMoreScreen";

// Platform and texts are set anew for each test, before anything is drawn.
beforeEach(() => {
  providePlatform(fakePlatform());
  I18n.configure(...texts);
});
// Puts back Linking.openURL, which the first test replaces.
afterEach(() => vi.restoreAllMocks());

/**
 * Covers both kinds of fee: a percentage of 0, which falls back to the flat amount, and one of 3,
 * which is shown as it is.
 */
const palm: BankEmiPlanGroup = {
  bankName: "Palm Bank",
  minimumOrder: 500,
  bankEmiPlans: [
    { tenure: 3, interestPercentage: 0, bankProcessingFeePercentage: 0, bankProcessingFeeFlat: 0 },
    { tenure: 12, interestPercentage: 1.5, bankProcessingFeePercentage: 3 },
  ],
};

function show(emiPlans: BankEmiPlanGroup[]) {
  const { container } = render(
    <Provider store={legacy_createStore(rootReducer)}>
      <EMILearnMoreScreen
        componentId="screen"
        navigator={fakeNavigator()}
        currencyName="AED"
        emiPlans={emiPlans}
        filterKeys={["a"]}
      />
    </Provider>,
  );
  // A function rather than a string, so that a call after a click reads the new text. Non-breaking
  // spaces become plain ones to match the expected strings.
  return () => container.textContent?.replaceAll("\u00a0", " ") ?? "";
}

// Cells run together in the text: 3, 0% and AED 0 read "30%AED 0", then 12, 1.5% and 3% follow.
// Pearl Bank has neither plans nor a smallest order, so it shows AED 0, and its terms link opens
// nothing.
test("plans that are known are shown at once, bank by bank", () => {
  const server = fakeServer({});
  const open = vi.spyOn(Linking, "openURL").mockResolvedValue(undefined);
  const text = show([palm, { bankName: "Pearl Bank", bankEmiPlans: null }]);
  expect(server.asked).toEqual([]);
  expect(text()).toContain("Bank's fee30%AED 0121.5%3%");
  expect(text()).toContain("AED 500 or more");

  fireEvent.click(screen.getByRole("tab", { name: "Pearl Bank" }));
  expect(text()).toContain("AED 0 or more");
  fireEvent.click(screen.getByRole("link"));
  expect(open).not.toHaveBeenCalled();
});

// An empty list does not count as known: it leads to a request that carries the filter keys.
test("an empty list is loaded, and may stay empty", async () => {
  const server = fakeServer({ emiplans: { data: [] } });
  show([]);
  expect(await screen.findByText("No plans now")).toBeTruthy();
  expect(server.bodies).toEqual([{ filterKeys: ["a"] }]);
});
