import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { HtmlView } from "../../kit/HtmlView";
import { Text } from "../../kit/Text";
import { present } from "../../utils/present";
import type { CheckoutSessionData } from "../CheckoutSessionData";
import { styles } from "../styles";

/** What the order comes to, in the server's own words. */
export function InvoiceSection({ session }: { session: CheckoutSessionData | undefined }) {
  const sections = present(session?.invoice?.sections);
  const { message, error } = session?.coupon ?? {};
  if (sections.length === 0 && !message && !error) return null;
  return (
    <View style={styles.card}>
      <Text accessibilityRole="header" style={styles.title}>
        {I18n.t("checkout_summary")}
      </Text>
      {sections.map(({ title, entries }, index) => (
        <View key={index} style={styles.entries}>
          {title ? <Text style={styles.text}>{title}</Text> : null}
          {present(entries).map((entry, place) => (
            <View key={place} style={styles.row}>
              <HtmlView value={entry.title} style={styles.grow} />
              <HtmlView value={entry.amount} />
            </View>
          ))}
        </View>
      ))}
      {error || message ? <Text style={error ? styles.error : styles.good}>{error || message}</Text> : null}
    </View>
  );
}
