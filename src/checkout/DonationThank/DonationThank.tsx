/*
 * Shows a card that thanks the customer for a donation, with the amount in the shop's currency and
 * the charity's message. The currency comes from the settings in the store, so the component must
 * be rendered under a store provider. The link to learn more gets its press handler from
 * showCharity, which is called during rendering with the charity and the optional navigator.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { getFormattedPrice } from "../../i18n/getFormattedPrice";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { HtmlView } from "../../kit/HtmlView";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppSelector } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import type { CharityData } from "../CheckoutData";
import { showCharity } from "../showCharity";

export interface DonationThankProps {
  charity?: CharityData | null;
  amount?: number;
  navigator?: ScreenNavigator;
  style?: StyleProp<ViewStyle>;
}

/** Thanks for what was given along with an order. */
export function DonationThank({ charity, amount = 0, navigator, style }: DonationThankProps) {
  // The hook stands before the early return because hooks must run in the same order on each
  // render.
  const currency = useAppSelector(({ settings }) => settings.country.currencyName);
  // Here the message is required, while a name alone does not suffice as it does in Donation. A
  // missing amount defaults to 0 and so draws nothing.
  if (!charity?.message || amount <= 0) return null;
  // The amount is formatted with 0 decimals, so a donation of 10.4 reads "AED 10". The icon is
  // flipped for right-to-left languages.
  return (
    <View style={style}>
      <Text allowFontScaling accessibilityRole="header" style={styles.title}>
        {I18n.t("donation")}
      </Text>
      <View style={styles.card}>
        <View style={styles.badge}>
          <Image
            source={ThemeManager.icons.donation()}
            style={[styles.icon, I18n.isRTL() && styles.mirrored]}
          />
        </View>
        <Text allowFontScaling style={styles.thanks}>
          {I18n.t("donation_thank_amount", { amount: getFormattedPrice(amount, currency, 0) })}
        </Text>
        <HtmlView value={charity.message} stylesheet={{ p: styles.message }} />
        <Button
          title={I18n.t("learn_more")}
          onPress={showCharity(charity, navigator)}
          textStyle={styles.link}
        />
      </View>
    </View>
  );
}

/**
 * The shadow is spread in while the module loads, so ThemeManager.styles must be usable by then;
 * the icon above is asked for on each render instead. The badge's radius of 28 is half its side of
 * 56, which makes it a circle.
 */
const styles = StyleSheet.create({
  title: { margin: "$edgeSpacing", marginBottom: 10, fontSize: 19, fontWeight: "bold" },
  card: {
    alignItems: "center",
    gap: 10,
    marginHorizontal: "$edgeSpacing",
    padding: 20,
    borderRadius: 8,
    backgroundColor: "$whiteColor",
    ...ThemeManager.styles.shadow2(),
  },
  badge: {
    width: 56,
    height: 56,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 28,
    backgroundColor: "$greenColor",
  },
  icon: { width: 32, height: 32, tintColor: "$whiteColor" },
  mirrored: { transform: [{ scaleX: -1 }] },
  thanks: { fontSize: 16, lineHeight: 22, fontWeight: "bold", textAlign: "center" },
  message: { fontSize: 14, lineHeight: 20, textAlign: "center", color: "$steelColor" },
  link: { fontSize: 14, fontWeight: "bold", color: "$accentColor" },
});
