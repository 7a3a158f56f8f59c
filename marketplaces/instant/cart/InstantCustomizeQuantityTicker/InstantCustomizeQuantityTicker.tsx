/*
 * Draws a pill that opens a product's choices instead of changing its quantity directly. The
 * quantity settles both look and target: at zero it offers to add and opens the customization
 * modal, above zero it shows a count and opens the summary of what is in the cart. It alters
 * nothing itself; the screens it opens get the product and the navigator to go on from.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import type { TrackingRecord } from "../../../../src/cms/CmsPage";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { inSentenceCase } from "../../../../src/utils/inSentenceCase";

interface Props {
  /**
   * Without one the pill looks the same, but a press does nothing.
   */
  navigator?: ScreenNavigator;
  sku: string;
  /** In the cart, over all choices. */
  qty?: number;
  discountCode?: string;
  analytics?: TrackingRecord;
  /** The wide one of list tiles. */
  isHorizontal?: boolean;
  /** The product is locked. */
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  qtyTextStyle?: StyleProp<TextStyle>;
}

/** In the stepper's place where a product is sold with a choice: opens the choice, or those already in the cart. */
export function InstantCustomizeQuantityTicker(props: Props) {
  // A missing quantity counts as 0, so a product the cart doesn't know is offered for adding.
  const { navigator, sku, qty = 0, discountCode, analytics, isHorizontal, disabled } = props;
  const open = () => {
    if (!navigator) return;
    // Both screens get the same props, so the discount code and the tracking data go along
    // whichever one opens. The navigator is handed over as parentNavigator.
    const passProps = { sku, parentNavigator: navigator, discountCode, analytics };
    // With a quantity of 2 the summary opens as an overlay; with 0 there is nothing to sum up, and
    // the choice opens as a modal.
    if (qty > 0) {
      const screen = "zarn.InstantCustomizationsSummaryScreen";
      void oneAtATime(navigator).showOverlay({ screen, passProps });
    } else {
      void oneAtATime(navigator).showModal({ screen: "zarn.InstantCustomizationScreen", passProps });
    }
  };
  const title = I18n.t(qty > 0 ? "instant_customize_text" : "instant_add");
  // Only the wide form changes the case of the title; the small one shows the translation as it
  // is.
  const text = isHorizontal ? inSentenceCase(title) : title;
  // The icon and the badge never show together: the icon belongs to zero, the badge to a quantity
  // above it. The label repeats the badge's number after the text, so a quantity of 3 is read out
  // too. The caller's style comes last and so wins over the pill's own, the dimming of a disabled
  // one included.
  return (
    <Touchable
      accessibilityLabel={qty > 0 ? `${text} ${qty}` : text}
      disabled={disabled}
      onPress={open}
      style={[
        styles.pill,
        isHorizontal && qty > 0 && styles.spread,
        disabled && styles.disabled,
        props.style,
      ]}
    >
      {qty > 0 ? null : (
        <Image
          source={ThemeManager.icons.instantCustomizeQtyTickerIcon()}
          style={[styles.icon, isHorizontal && styles.tinted]}
        />
      )}
      <Text style={[styles.text, props.textStyle]} numberOfLines={1}>
        {text}
      </Text>
      {qty > 0 ? (
        <View style={styles.badge}>
          <Text style={[styles.qty, props.qtyTextStyle]}>{qty}</Text>
        </View>
      ) : null}
    </Touchable>
  );
}

/**
 * In the wide form, spread pushes the text and the badge to opposite ends; without a badge the
 * content stays centred.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 4,
    height: 32,
    paddingHorizontal: 8,
    borderRadius: 16,
    backgroundColor: "$whiteColor",
    elevation: 3,
    boxShadow: "0 1px 5px rgba(32, 26, 64, 0.22)",
  },
  spread: { justifyContent: "space-between" },
  disabled: { opacity: 0.4 },
  icon: { width: 20, height: 20 },
  tinted: { tintColor: "$instantPrimaryColor" },
  text: { flexShrink: 1, fontSize: 12, fontWeight: "bold", color: "$instantCTAColor" },
  badge: {
    minWidth: 20,
    height: 20,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 10,
    backgroundColor: "$instantPrimaryColor",
  },
  qty: { fontSize: 12, fontWeight: "bold", color: "$whiteColor" },
});
