/*
 * Renders prices with a real store and compares the text they leave on the page. The currency and
 * the one test sentence are set once before all tests. Locale and marketplace are shared static
 * state, so they are put back after each test.
 */
import { render } from "@testing-library/react";
import type { ReactElement } from "react";
import { Provider } from "react-redux";
import { afterEach, beforeAll, expect, test } from "vitest";
import { configureStore } from "../../app/configureStore";
import { I18n } from "../../i18n/I18n";
import { Marketplace } from "../../marketplace/Marketplace";
import { SettingsActions } from "../../marketplace/settings";
import { texts } from "../texts";
import { Price } from "./Price";
import { PriceDiscounted } from "./PriceDiscounted";

const store = configureStore();
/**
 * The no-break space becomes "_" so that it can be seen in the expected texts. The parts are
 * joined without a gap: "AED_71.00AED_100.0029%" is the sale price, the price before and the
 * percentage.
 */
const written = (element: ReactElement) =>
  render(<Provider store={store}>{element}</Provider>).container.textContent?.replaceAll("\u00a0", "_");

// Price reads the currency from the store, so this has to run before the first render.
beforeAll(() => {
  I18n.configure(texts, { total: ["Total: %{price}", "الإجمالي: %{price}"] });
  store.dispatch(SettingsActions.getSettingsSuccess({ country: { code: "AE", currency_name: "AED" } }));
});
afterEach(() => {
  I18n._selectedLocale = null;
  Marketplace._selectedMarketplace = "zarn";
});

// The limits for the saving on zarn: 4.50 to 4.32 is 4% and is shown, 100 to 96.50 is 3.5% and is
// not. An empty sale price counts as none, so 250 is paid, but a sale price of 0 is a real one. A
// sale price above the price is paid without a struck amount.
test.each([
  [<Price key="1" price={-5} />, "- AED_5.00"],
  [<Price key="2" price="12.5" isCompact />, "AED_12.50"],
  [<Price key="3" price={12} isCompact />, "AED_12"],
  [<Price key="4" price={1299} hideCurrency localizationId="" />, "1,299.00"],
  [<Price key="5" price={-5} localizationId="total" />, "Total: - AED_5.00"],
  [
    <PriceDiscounted key="6" price={100} salePrice={71} showDiscountInline hideOffText />,
    "AED_71.00AED_100.0029%",
  ],
  [<PriceDiscounted key="7" price={4.5} salePrice={4.32} showDiscountInline />, "AED_4.32AED_4.504% off"],
  [<PriceDiscounted key="8" price={100} salePrice={96.5} showVATMessage />, "AED_96.50"],
  [<PriceDiscounted key="9" price={80} salePrice={90} />, "AED_90.00"],
  [<PriceDiscounted key="empty" price={250} salePrice={"" as never} />, "AED_250.00"],
  [<PriceDiscounted key="free" price={250} salePrice={0} />, "AED_0.00AED_250.00"],
  [<Price key="unsaid" price={null} />, "–"],
  [<Price key="no number" price="" />, "–"],
  [<Price key="no sentence" price="soon" localizationId="total" />, ""],
  [<PriceDiscounted key="10" price={80} alwaysShowDiscount showDiscountInline />, "AED_80.00AED_80.00"],
])("price %#", (element, expected) => {
  expect(written(element)).toBe(expected);
});

// The no-break space moves with the currency, so it still stands between the two.
test("where the text runs right to left the currency follows the number", () => {
  I18n._selectedLocale = "ar-ae";
  expect(written(<Price price={5} />)).toBe("5.00_AED");
});

test("daily shows savings from one per cent", () => {
  // The same 3.5% that zarn leaves out is shown here. There is no percentage, since the discount
  // isn't asked for inline.
  Marketplace._selectedMarketplace = "daily";
  expect(written(<PriceDiscounted price={100} salePrice={96.5} />)).toBe("AED_96.50AED_100.00");
});
