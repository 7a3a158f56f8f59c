/*
 * Turns a product's raw flags into a row of badges, and offers tests for single flags to other
 * code. badgesOf picks the badges in the fixed order of the table, not in the order of the flags.
 * With tooltips on, a press on an info mark goes to explain, which sets the two pieces of state
 * that the Collapsible and Explanation below the row are drawn from. All badges share that one
 * panel, so at most one explanation is on show.
 */
import { useState } from "react";
import { type ImageStyle, type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { EventEmitter } from "../../links/EventEmitter";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { presentTexts } from "../../utils/presentTexts";
import { Button } from "../Button";
import { Collapsible } from "../Collapsible";
import { Image } from "../Image";
import { Text } from "../Text";

/**
 * Flags may be missing altogether, so they go through presentTexts before they are searched.
 */
type Flags = readonly string[] | null | undefined;

/**
 * Takes the flag first and gives back a test for it, so has("fbz") can be stored once and then
 * called with the flags of each product.
 */
const has =
  (flag: string) =>
  (flags?: Flags): boolean =>
    presentTexts(flags).includes(flag);

/**
 * Shared by the two express badges. Badges whose link is empty get no "see all" button in their
 * explanation.
 */
const expressProducts = "/express";

/** The flags that a customer is told about, the strongest promise first. */
const badges = [
  {
    flag: "dartex",
    title: "flag_dartex",
    text: "flag_dartex_info",
    icon: "dartexFlyoutIcon",
    link: expressProducts,
  },
  { flag: "fbz", title: "flag_express", text: "flag_express_info", icon: "foodBolt", link: expressProducts },
  { flag: "global", title: "flag_global", text: "flag_global_info", icon: "profileLanguage", link: "" },
  {
    flag: "pre_order",
    title: "flag_pre_order",
    text: "flag_pre_order_info",
    icon: "dailyCalendar",
    link: "",
  },
] as const;

/** Of the two promises of speed only the stronger is made. */
const badgesOf = (flags: Flags) =>
  badges.filter(
    ({ flag }) => presentTexts(flags).includes(flag) && !(flag === "fbz" && ProductFlag.isDartex(flags)),
  );

/**
 * The styles are separate: style goes to the outer view around row and explanation, flagImageStyle
 * to each badge's icon, where it comes after the built-in size and can override it.
 */
export interface ProductFlagProps {
  flags: Flags;
  style?: StyleProp<ViewStyle>;
  isBig?: boolean;
  flagImageStyle?: StyleProp<ImageStyle>;
  /** An info mark beside each badge opens what it means. */
  showToolTip?: boolean;
}

/** How a product comes to the customer, in a row of badges. */
export function ProductFlag({ flags, style, isBig, flagImageStyle, showToolTip = false }: ProductFlagProps) {
  // Holds the flag whose mark was pressed last. It is kept when the panel closes, so the text
  // stays in place while the Collapsible folds instead of vanishing first.
  const [explained, setExplained] = useState<string>();
  const [isOpen, setIsOpen] = useState(false);
  const shown = badgesOf(flags);
  // Flags without a badge, such as "marketplace", draw nothing, not even an empty view with the
  // caller's style. The return has to stay below the useState calls, since hooks must run in the
  // same order on each render.
  if (shown.length === 0) return null;
  const { icons } = ThemeManager;
  // Looked up among the badges now on show, so if the product's flags change and the explained one
  // is gone, its text goes too.
  const explanation = shown.find(({ flag }) => flag === explained);
  const explain = (flag: string) => {
    // Pressing the mark of the open explanation closes it; any other press opens the panel or
    // leaves it open. With "fbz" open, "fbz" again gives false, while "global" gives true and only
    // swaps the text. Both values compared are those of the current render, so the order of the
    // two setters does not matter.
    setIsOpen(!isOpen || flag !== explained);
    setExplained(flag);
  };
  return (
    <View style={style}>
      <View style={styles.row}>
        {shown.map(({ flag, icon, title }) => (
          <View key={flag} style={[styles.badge, isBig && styles.bigBadge]}>
            <Image source={icons[icon]()} style={[isBig ? styles.bigIcon : styles.icon, flagImageStyle]} />
            <Text style={[styles.title, isBig && styles.bigTitle]}>{I18n.t(title)}</Text>
            {showToolTip ? (
              <Button
                accessibilityLabel={`${I18n.t(title)}: ${I18n.t("more_info")}`}
                accessibilityState={{ expanded: isOpen && flag === explained }}
                onPress={() => explain(flag)}
                style={styles.info}
              >
                <Image
                  source={
                    isOpen && flag === explained ? icons.productFlagInfoClose() : icons.productFlagInfo()
                  }
                  style={styles.infoIcon}
                />
              </Button>
            ) : null}
          </View>
        ))}
      </View>
      {showToolTip ? (
        <Collapsible isCollapsed={!isOpen}>
          {explanation ? <Explanation {...explanation} isFirst={explanation === shown[0]} /> : null}
        </Collapsible>
      ) : null}
    </View>
  );
}

/**
 * The text of one badge with a small triangle above it. The triangle has two places only: near the
 * start for the first badge, near the end for any other. The link is opened as a deep link inside
 * the app.
 */
function Explanation({ text, link, isFirst }: { text: string; link: string; isFirst: boolean }) {
  return (
    <View>
      <View style={[styles.pointer, !isFirst && styles.endPointer]} />
      <View style={styles.explanation}>
        <Text style={styles.text}>{I18n.t(text)}</Text>
        {link ? (
          <Button
            title={I18n.t("flag_see_all")}
            onPress={() => EventEmitter.handleDeepLink({ link, payload: "inAppDeepLink" })}
            style={styles.link}
            textStyle={styles.linkText}
          />
        ) : null}
      </View>
    </View>
  );
}

// The tests hang on the component itself, so callers need only one import. badgesOf uses isDartex
// as well, which works although it is assigned further down, because badgesOf first runs on a
// render, after the whole module has been evaluated. Not each flag tested here has a badge.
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

/**
 * The pointer is a box of no size whose borders make the triangle: the side borders are
 * transparent and the bottom one has the colour of the explanation, so the two look like one
 * shape.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", columnGap: 8, rowGap: 4 },
  badge: { flexDirection: "row", alignItems: "center" },
  bigBadge: {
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
  endPointer: { alignSelf: "flex-end", marginEnd: 12 },
  explanation: { padding: 10, borderRadius: 8, backgroundColor: "$zarnGrey4" },
  text: { fontSize: 12 },
  link: { alignSelf: "flex-start", minWidth: 0, marginTop: 6 },
  linkText: { fontSize: 12, fontWeight: "bold", color: "$accentColor" },
});
