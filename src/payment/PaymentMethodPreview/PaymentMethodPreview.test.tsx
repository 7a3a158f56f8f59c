/*
 * Checks the whole text of the payment preview for different orders. Each case renders the
 * component with a fresh store made from the app's real reducer, over a fake platform and the
 * app's own texts, so a changed translation can fail these tests too.
 */
import { render } from "@testing-library/react";
import { Provider } from "react-redux";
import { legacy_createStore } from "redux";
import { beforeEach, expect, test } from "vitest";
import { providePlatform } from "../../../platform";
import { fakePlatform } from "../../../shell/testing/fakes";
import { rootReducer } from "../../app/configureStore";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import { PaymentMethodPreview, type PaymentMethodPreviewProps } from "./PaymentMethodPreview";

beforeEach(() => {
  providePlatform(fakePlatform());
  I18n.configure(...texts);
});

/**
 * The cases spread this card and override single fields.
 */
const card = { paymentMethodCode: "cc_zarnpay", cardType: "VISA", cardMask: "4111 **** 4242" };

// Each case holds a name, the props and the expected text. A brand in small letters finds no text,
// which shows that the lookup depends on capitals.
test.each<[string, PaymentMethodPreviewProps, string]>([
  ["a card", card, "PaymentVISACard ending in 4242"],
  ["a card and credits", { ...card, isZarnCredit: true }, "PaymentVISACard ending in 4242Credits"],
  ["credits alone", { paymentMethodCode: "nopayment", isZarnCredit: true }, "PaymentCredits"],
  ["a card without a brand", { ...card, cardType: "", cardMask: null }, "PaymentCard"],
  ["a brand that is not known", { ...card, cardType: "visa" }, "Payment"],
  [
    "instalments",
    { ...card, emi: { installment: 176.67 } },
    "PaymentVISACard ending in 4242You pay this order monthly:  176.67 each.",
  ],
  ["nothing", { cardType: "VISA" }, ""],
])("an order paid by %s", (_, props, text) => {
  const { container } = render(
    <Provider store={legacy_createStore(rootReducer)}>
      <PaymentMethodPreview {...props} />
    </Provider>,
  );
  // textContent joins neighbouring elements without a space, hence "PaymentVISACard". Non-breaking
  // spaces become plain ones so that they match the expected text.
  expect(container.textContent?.replaceAll("\u00a0", " ")).toBe(text);
});
