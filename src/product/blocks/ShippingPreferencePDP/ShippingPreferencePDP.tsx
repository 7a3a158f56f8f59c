/*
 * Shows how an offer is shipped, as an icon or badge beside a marked-up description whose links
 * are opened through ModuleHelper. The offer's preference object feeds both parts: its fields are
 * spread into the icon, and its description goes to the HTML view. The frame, the text style and
 * the fallback for a missing icon depend on whether the daily marketplace is active.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { platform } from "../../../../platform";
import { ModuleHelper } from "../../../cms/ModuleHelper";
import { HtmlView } from "../../../kit/HtmlView";
import { Image } from "../../../kit/Image";
import { Marketplace } from "../../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import { ShippingPreferencesCodes } from "../../../store/ShippingPreferencesCodes";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import type { OfferData, ShippingPreference } from "../../ProductDetailData";

export interface ShippingPreferencePDPProps {
  offer: OfferData;
  navigator: ScreenNavigator;
  style?: StyleProp<ViewStyle>;
}

/** How the offer is sent. */
export function ShippingPreferencePDP({ offer, navigator, style }: ShippingPreferencePDPProps) {
  const preference = offer.shipping_preference;
  // An empty object counts as no preference, just like a missing one. Without the count of keys,
  // `{}` would pass as truthy and draw an empty row.
  if (!preference || Object.keys(preference).length === 0) return null;
  const isDaily = Marketplace.isDaily();
  return (
    <View style={[styles.row, isDaily ? styles.box : styles.ruled, style]}>
      <PreferenceIcon {...preference} />
      <HtmlView
        value={preference.description}
        stylesheet={isDaily ? undefined : textStyle}
        onLinkPress={(linkUrl) =>
          ModuleHelper.handlePress({ item: {}, linkUrl, navigator, canonicalUrl: "" })
        }
        style={styles.text}
      />
    </View>
  );
}

function PreferenceIcon({ code, icon }: ShippingPreference) {
  // The preference's own icon wins in every marketplace. Without one, only daily goes on to draw a
  // badge; elsewhere the description stands alone.
  if (icon) return <Image source={icon} resizeMode="contain" style={styles.icon} />;
  if (!Marketplace.isDaily()) return null;
  const { icons } = ThemeManager;
  const { VectorAnimation } = platform.views;
  // The instant code gets a looping animation on a yellow badge. Other codes get a still image
  // chosen by `shippingMethod(code)` on the grey one.
  const isInstant = code === ShippingPreferencesCodes.INSTANT;
  return (
    <View style={[styles.badge, isInstant && styles.instantBadge]}>
      {isInstant ? (
        <VectorAnimation source={icons.dailyInstantAnimation()} autoPlay loop style={styles.badgeIcon} />
      ) : (
        <Image source={icons.shippingMethod(code)} resizeMode="contain" style={styles.badgeIcon} />
      )}
    </View>
  );
}

/**
 * Worked out once, as the module loads, and shared: `b` uses it as it is, `highlight` adds a
 * colour to it.
 */
const semibold = ThemeManager.styles.semiboldTextStyle();
const textStyle = StyleSheet.create({
  p: { fontSize: 14, lineHeight: 18 },
  highlight: { ...semibold, color: "$zarnSystemOrange" },
  b: semibold,
});

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8, paddingVertical: 12 },
  ruled: { borderTopWidth: 1, borderColor: "$borderColor" },
  box: { marginTop: 12, paddingHorizontal: 12, borderWidth: 1, borderRadius: 8, borderColor: "$borderColor" },
  text: { flex: 1 },
  icon: { width: 26, height: 20 },
  badge: {
    width: 40,
    height: 40,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 20,
    backgroundColor: "$lightGrayColor",
  },
  instantBadge: { backgroundColor: "$yellowColor" },
  badgeIcon: { width: 24, height: 24 },
});
