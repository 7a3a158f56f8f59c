/*
 * Draws one line of the savings summary for a marketplace. The total decides between two forms:
 * above zero it puts the formatted amount into the server's markup, otherwise it shows the text
 * for no savings and a button that switches to that marketplace. The page brings the words, the
 * info brings the icon and the switch target, and the store brings the currency.
 */
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { getFormattedPrice } from "../../i18n/getFormattedPrice";
import { Button } from "../../kit/Button";
import { HtmlView } from "../../kit/HtmlView";
import { Image } from "../../kit/Image";
import { Marketplace } from "../../marketplace/Marketplace";
import { useAppSelector } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";
import type { VIPSavingsPage } from "../TouchpointPages";

interface Props {
  page: VIPSavingsPage;
  info: { icon?: string; experience?: string };
  /**
   * The caller leaves out marketplaces without a total, so a zero here is a reported zero and
   * brings up the button.
   */
  total: number;
}

/** What one marketplace has saved in a month, or the way there. */
export function MarketplaceRow({ page, info: { icon, experience }, total }: Props) {
  const currency = useAppSelector(({ settings }) => settings.country.currencyName);
  const { savingsText = "", noSavingsText, savingsPushText } = page;
  const order = () => {
    AnalyticsZAT.track("zarnone_savings_ordernow", { mp: experience });
    // The press is tracked either way, but without an experience there is nowhere to switch to and
    // nothing more happens. The switch is not awaited.
    if (experience) void Marketplace.switchToMarketplace(experience, undefined, { type: "oneSavingsPage" });
  };
  // The price is put in by a function because a plain replacement string would give a "$" in it
  // special meaning: "$&", for one, would insert the placeholder itself. Only the first
  // placeholder is replaced, and the amount is formatted with 0 as its last argument, like the
  // whole numbers elsewhere on the screen.
  return (
    <View style={styles.row}>
      <Image source={icon} resizeMode="contain" style={styles.icon} />
      <View style={styles.text}>
        <HtmlView
          value={
            total > 0
              ? savingsText.replace("[placeholder]", () => getFormattedPrice(total, currency, 0))
              : noSavingsText
          }
          stylesheet={markup}
        />
      </View>
      {total > 0 ? null : (
        <Button title={savingsPushText} onPress={order} style={styles.order} textStyle={styles.link} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 48 },
  icon: { width: 36, height: 36 },
  text: { flex: 1 },
  order: { minHeight: 44, justifyContent: "center" },
  link: { fontSize: 14, textDecorationLine: "underline" },
});

const markup = StyleSheet.create({
  p: { fontSize: 16, lineHeight: 22 },
  b: { fontSize: 16, fontWeight: "bold" },
});
