/*
 * Fills the shared instalment callout with Tamara's look and a widget address made of the
 * language, the store's country, the widget key and the amount. The amount is taken out of the
 * props first, so it goes into the address and not on to the callout.
 */
import config from "../../api/altConfig";
import { I18n } from "../../i18n/I18n";
import { useAppSelector } from "../../store/AppHooks";
import { ThemeManager } from "../../theme/ThemeManager";
import { InstalmentCallout, type InstalmentCalloutProps } from "../InstalmentCallout";

export interface TamaraCalloutSnippetProps extends InstalmentCalloutProps {
  amount?: number;
}

/** Splits the price with Tamara. */
export function TamaraCalloutSnippet({ amount = 0, ...callout }: TamaraCalloutSnippetProps) {
  const country = useAppSelector(({ settings }) => settings.country.code);
  // Encodes the values for the address. An amount of 250 ends up as "amount=250", a missing one as
  // "amount=0".
  const query = new URLSearchParams({
    lang: I18n.isRTL() ? "ar" : "en",
    public_key: config.tamaraWidgetKey,
    country,
    amount: String(amount),
  });
  return (
    <InstalmentCallout
      {...callout}
      provider="tamara"
      name="Tamara"
      color="#D47C84"
      logo={ThemeManager.icons.tamaraPaymentMethodCallout()}
      uri={`${config.tamaraWidgetUrl}/widget-v2/tamara-widget.html?${query}`}
    />
  );
}
