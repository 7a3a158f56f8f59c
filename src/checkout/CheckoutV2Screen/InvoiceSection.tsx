/*
 * Renders the checkout's summary card: a header, one block of rows for each invoice section, and
 * the coupon's error or message underneath. Titles and amounts go through HtmlView, and a link
 * pressed in either ends up in the same handler, which opens it with the navigator. A row whose
 * breakdown has at least one key also gets an info button, which hands the breakdown and the
 * amount to an overlay. With neither sections nor coupon text the component renders nothing at
 * all.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { HtmlView } from "../../kit/HtmlView";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import type { CheckoutSessionData, InvoiceEntry } from "../CheckoutSessionData";
import { openActionLink } from "../openActionLink";
import { styles as shared } from "../styles";

interface Props {
  session: CheckoutSessionData;
  navigator: ScreenNavigator;
}

/**
 * A missing or empty uri gives null rather than an empty 16 by 16 box, so the row spends no gap on
 * it.
 */
const Icon = ({ uri }: { uri: string | undefined }) =>
  uri ? <Image source={{ uri }} resizeMode="contain" style={styles.icon} /> : null;

/** What the order comes to, in the server's own words. */
export function InvoiceSection({ session: { invoice, coupon }, navigator }: Props) {
  // The result is used as an array even where the session has no invoice, so the length check and
  // the map below need no guard of their own.
  const sections = present(invoice?.sections);
  const { icons } = ThemeManager;
  const openLink = (link: string) => openActionLink(navigator, link, "order_summary");
  const explain = ({ breakdown, amount }: InvoiceEntry) => {
    // The info button is only drawn for a breakdown with keys, so this return mainly narrows the
    // type for the overlay's props.
    if (!breakdown) return;
    void navigator.showOverlay({
      screen: "zarn.FeeBreakdownOverlayScreen",
      passProps: { breakdown, feeAmount: amount },
    });
  };
  // An empty error falls through to the message, which ?? would not allow. Where both are set the
  // error wins, and the icon and colour below test the same error: "Expired" beside "10% off"
  // shows "Expired" with the error's icon and colour.
  const couponText = coupon?.error || coupon?.message;
  // A coupon's text alone still gets a card, then without the header.
  if (sections.length === 0 && !couponText) return null;
  return (
    <View style={shared.card}>
      {sections.length > 0 ? (
        <Text accessibilityRole="header" style={shared.title}>
          {I18n.t("checkout_summary")}
        </Text>
      ) : null}
      {sections.map(({ title, entries }, index) => (
        <View key={index} style={styles.entries}>
          {title ? <Text style={styles.heading}>{title}</Text> : null}
          {present(entries).map((entry, place) => (
            <View key={place} style={styles.entry}>
              <HtmlView value={entry.title} onLinkPress={openLink} style={styles.name} />
              <Icon uri={entry.titleIcon} />
              <View style={shared.grow} />
              <Icon uri={entry.amountIcon} />
              {Object.keys(entry.breakdown ?? {}).length > 0 ? (
                <Touchable
                  accessibilityLabel={I18n.t("checkout_fee_parts")}
                  onPress={() => explain(entry)}
                  style={styles.info}
                >
                  <Image source={icons.checkoutInfoIcon()} style={styles.icon} />
                </Touchable>
              ) : null}
              <HtmlView value={entry.amount} onLinkPress={openLink} />
            </View>
          ))}
        </View>
      ))}
      {couponText ? (
        <View style={styles.coupon}>
          <Image source={(coupon?.error ? icons.couponError : icons.couponValid)()} style={styles.icon} />
          <Text style={[shared.text, shared.grow, coupon?.error ? styles.error : styles.valid]}>
            {couponText}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  entries: { gap: 4 },
  heading: { marginTop: 4, fontSize: 14, fontWeight: "bold" },
  entry: { flexDirection: "row", alignItems: "center", gap: 6, minHeight: 28 },
  name: { flexShrink: 1 },
  icon: { width: 16, height: 16 },
  info: { width: 28, height: 28, alignItems: "center", justifyContent: "center" },
  coupon: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 28 },
  error: { color: "$redColor" },
  valid: { color: "$greenColor" },
});
