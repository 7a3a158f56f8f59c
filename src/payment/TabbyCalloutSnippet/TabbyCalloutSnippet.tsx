/*
 * Fills the shared instalment callout with Tabby's name, colour, logo and promo page in the
 * current language. The fixed props come after the spread, so a caller can't replace them.
 */
import config from "../../api/altConfig";
import { I18n } from "../../i18n/I18n";
import { ThemeManager } from "../../theme/ThemeManager";
import { InstalmentCallout, type InstalmentCalloutProps } from "../InstalmentCallout";

export type TabbyCalloutSnippetProps = InstalmentCalloutProps;

/** Splits the price with Tabby. */
export function TabbyCalloutSnippet(props: TabbyCalloutSnippetProps) {
  const language = I18n.isRTL() ? "ar" : "en";
  return (
    <InstalmentCallout
      {...props}
      provider="tabby"
      name="Tabby"
      color="#31E8A8"
      logo={ThemeManager.icons.tabbyPaymentMethodCallout()}
      uri={`${config.tabbyPromoUrl}/promos/product-page/installments/${language}/`}
    />
  );
}
