/*
 * Shows, without any way to change them, the delivery preferences that belong to a placed order.
 * The list is first cleared of gaps and filtered by marketplace and status, and nothing is drawn
 * if none remain. Each one left becomes a row: daily has its own layout with a round icon holder,
 * while other marketplaces use the shared flag row.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { platform } from "../../../platform";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Marketplace } from "../../marketplace/Marketplace";
import { ShippingPreferencesCodes } from "../../store/ShippingPreferencesCodes";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import type { ShippingPreference } from "../CheckoutData";
import { FlagRow } from "../FlagRow";
import { ShippingPreferencesUtil } from "../ShippingPreferencesUtil";

export interface ShippingPreferencesFlagsProps {
  preferences?: readonly ShippingPreference[] | null;
  style?: StyleProp<ViewStyle>;
  /**
   * Adds a white background along with the shadow; the caller's style comes later and can override
   * both.
   */
  showShadow?: boolean;
}

/**
 * Takes the preference's fields as props, so it can be spread straight in. The name takes the
 * width that is left beside the fixed holder of 40.
 */
function DailyRow({ code, name }: ShippingPreference) {
  const { icons } = ThemeManager;
  const { VectorAnimation } = platform.views;
  // Chooses both the looping animation and the yellow holder, so the two go together.
  const isInstant = code === ShippingPreferencesCodes.INSTANT;
  return (
    <View style={styles.row}>
      <View style={[styles.holder, isInstant && styles.instantHolder]}>
        {isInstant ? (
          <VectorAnimation source={icons.dailyInstantAnimation()} autoPlay loop style={styles.icon} />
        ) : (
          <Image source={icons.shippingMethod(code)} resizeMode="contain" style={styles.icon} />
        )}
      </View>
      <Text allowFontScaling style={styles.name}>
        {name}
      </Text>
    </View>
  );
}

/** The wishes for the delivery of a placed order. */
export function ShippingPreferencesFlags({ preferences, style, showShadow }: ShippingPreferencesFlagsProps) {
  const { active } = ShippingPreferencesUtil.status;
  // Zarn names each preference it is given, whatever its status; elsewhere just the active ones
  // count. An active "door" and an available "once" give two rows in zarn and one in daily.
  const shown = present(preferences).filter(({ status }) => Marketplace.isZarn() || status === active);
  if (shown.length === 0) return null;
  return (
    <View style={[showShadow && styles.raised, style]}>
      {shown.map((preference) =>
        Marketplace.isDaily() ? (
          <DailyRow key={preference.code} {...preference} />
        ) : (
          <FlagRow key={preference.code} flag={preference} />
        ),
      )}
    </View>
  );
}

/**
 * Stands below the components that use it, which works because they read it when they render,
 * after the module has loaded. The shadow is different: it is called and spread in during loading,
 * so ThemeManager must be able to answer by then.
 */
const styles = StyleSheet.create({
  raised: { backgroundColor: "$whiteColor", ...ThemeManager.styles.shadow() },
  row: { flexDirection: "row", alignItems: "center", gap: 12, paddingVertical: 8 },
  holder: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "$lightGrayColor",
  },
  instantHolder: { backgroundColor: "$yellowColor" },
  icon: { width: 24, height: 24 },
  name: { flex: 1, fontSize: 14 },
});
