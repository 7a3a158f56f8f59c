import { useState } from "react";
import { type ImageStyle, type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { Button } from "../Button";
import { Image } from "../Image";
import { Text } from "../Text";

type Flags = readonly string[] | null | undefined;

const has =
  (flag: string) =>
  (flags?: Flags): boolean =>
    flags?.includes(flag) ?? false;

/** The flags that a customer is told about, the strongest promise first. */
const badges = [
  { flag: "dartex", title: "flag_dartex", text: "flag_dartex_info", icon: "dartexFlyoutIcon" },
  { flag: "fbz", title: "flag_express", text: "flag_express_info", icon: "foodBolt" },
  { flag: "global", title: "flag_global", text: "flag_global_info", icon: "profileLanguage" },
  { flag: "pre_order", title: "flag_pre_order", text: "flag_pre_order_info", icon: "dailyCalendar" },
] as const;

export interface ProductFlagProps {
  flags: Flags;
  style?: StyleProp<ViewStyle>;
  isBig?: boolean;
  flagImageStyle?: StyleProp<ImageStyle>;
  /** An info mark beside the badge opens what it means. */
  showToolTip?: boolean;
}

/** How a product comes to the customer, in a badge. */
export function ProductFlag({ flags, style, isBig, flagImageStyle, showToolTip = false }: ProductFlagProps) {
  const [isOpen, setIsOpen] = useState(false);
  const badge = badges.find(({ flag }) => flags?.includes(flag));
  if (!badge) return null;
  const { icons } = ThemeManager;
  return (
    <View style={style}>
      <View style={[styles.badge, isBig && styles.bigBadge]}>
        <Image source={icons[badge.icon]()} style={[isBig ? styles.bigIcon : styles.icon, flagImageStyle]} />
        <Text style={[styles.title, isBig && styles.bigTitle]}>{I18n.t(badge.title)}</Text>
        {showToolTip ? (
          <Button
            accessibilityLabel={I18n.t("more_info")}
            accessibilityState={{ expanded: isOpen }}
            onPress={() => setIsOpen(!isOpen)}
            style={styles.info}
          >
            <Image
              source={isOpen ? icons.productFlagInfoClose() : icons.productFlagInfo()}
              style={styles.infoIcon}
            />
          </Button>
        ) : null}
      </View>
      {isOpen ? (
        <View>
          <View style={styles.pointer} />
          <View style={styles.explanation}>
            <Text style={styles.text}>{I18n.t(badge.text)}</Text>
          </View>
        </View>
      ) : null}
    </View>
  );
}

ProductFlag.isDartex = has("dartex");
ProductFlag.isFbz = has("fbz");
ProductFlag.isMarketplace = has("marketplace");
ProductFlag.isPreOrder = has("pre_order");
ProductFlag.isFreeDeliveryEligible = has("free_delivery_eligible");
ProductFlag.isPrepaid = has("prepaid");
ProductFlag.isInstant = has("instant");
ProductFlag.isGlobal = has("global");
ProductFlag.isHideControls = has("hide_controls");
ProductFlag.isLimitedStock = has("limited_stock");
ProductFlag.isQuickATC = has("quick_atc");

const styles = StyleSheet.create({
  badge: { flexDirection: "row", alignItems: "center" },
  bigBadge: {
    alignSelf: "flex-start",
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: "$zarnSystemOrangeTint",
  },
  icon: { width: 14, height: 14, marginEnd: 3 },
  bigIcon: { width: 18, height: 18, marginEnd: 4 },
  title: { fontSize: 12, fontWeight: "600", color: "$zarnSystemOrange" },
  bigTitle: { fontSize: "$increasedBaseFont" },
  info: { minWidth: 24, marginStart: 2 },
  infoIcon: { width: 16, height: 16 },
  pointer: {
    width: 0,
    height: 0,
    marginStart: 12,
    marginTop: 4,
    borderLeftWidth: 6,
    borderRightWidth: 6,
    borderBottomWidth: 6,
    borderLeftColor: "transparent",
    borderRightColor: "transparent",
    borderBottomColor: "$zarnGrey4",
  },
  explanation: { padding: 10, borderRadius: 8, backgroundColor: "$zarnGrey4" },
  text: { fontSize: 12 },
});
