/*
 * Renders the row for a variant with three offers, one of them chosen, and reads the count and the
 * price from its text.
 */
import { expect, test } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { show } from "../../../shell/testing/showScreen";
import type { CountrySettings } from "../../marketplace/settings";
import type { OfferData, ProductData } from "../ProductDetailData";
import { Offers } from ".";

test("the lowest price of the other sellers is named, whether the server sends numbers or texts", async () => {
  // The chosen offer is the cheapest, so counting it in would show 10. The texts have commas,
  // which a plain Number() turns into NaN.
  const prices = [10, "1,300", "1,250.50"];
  const offers = prices.map((price, index) => ({ offer_code: `o${index}`, price })) as OfferData[];
  const { container } = await show(
    <Offers
      navigator={fakeNavigator()}
      product={{ image_keys: [] } as unknown as ProductData}
      variant={{ sku: "S1", offers }}
      offer={offers[0]}
      onSelectOffer={() => undefined}
      country={{} as CountrySettings}
      reviews={{}}
    />,
  );
  // The \D* allows a currency or spaces before the amount.
  expect(container.textContent).toMatch(/2 other offers from\D*1,250\.50/);
});
