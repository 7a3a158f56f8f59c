/*
 * Draws a few words on a coloured ground and, where the label has an `infoIcon`, lets them be
 * pressed. A press is tracked first and then opens the sheet that fits the label's `type`, with
 * the matching code from `config`. `Ground` only chooses between a flat colour and a gradient;
 * `InstantProductLabel` builds the content once and wraps it in a Touchable or a plain View.
 */
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { platform } from "../../../../platform";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { I18n } from "../../../../src/i18n/I18n";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Image } from "../../../../src/kit/Image";
import { Touchable } from "../../../../src/kit/Touchable";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { presentTexts } from "../../../../src/utils/presentTexts";
import type { InstantProductLabelData } from "../../catalog/InstantHit";
import { InstantProductLabelTypes } from "../../instantConstants";

interface Props {
  label?: InstantProductLabelData | null;
  navigator?: ScreenNavigator;
  /** Of the screen beneath, where the label stands on an overlay. */
  parentNavigator?: ScreenNavigator;
  /** For the sheets that explain the offer or the gift: a product's page closes itself. */
  onPress?: () => void;
  /**
   * Spread into the event before `lbc` and `lt`, so the label's own code and type win over keys of
   * the same name.
   */
  trackingParams?: object;
  /** Where it has little room. */
  isCarousel?: boolean;
  /**
   * Limits the lines as `isCarousel` does, but keeps the normal font size and padding.
   */
  isPLP?: boolean;
  style?: StyleProp<ViewStyle>;
}

const { DISCOUNT, BUNDLE, FREEBIE } = InstantProductLabelTypes;

interface GroundProps {
  label: InstantProductLabelData;
  isTight?: boolean;
  children: ReactNode;
}

/**
 * `bgColor` counts only where `bgColorV2` yields no colours.
 */
function Ground({ label, isTight, children }: GroundProps) {
  const style = [styles.label, isTight && styles.tight];
  const colors = presentTexts(label.bgColorV2);
  const { Gradient } = platform.views;
  if (colors.length === 0) {
    return <View style={[style, { backgroundColor: label.bgColor }]}>{children}</View>;
  }
  // The gradient follows the reading direction, so the first colour lies where the text begins: x
  // runs from 0 to 1, or from 1 to 0 in right-to-left languages.
  const [start, end] = I18n.isRTL() ? [1, 0] : [0, 1];
  return (
    // One colour alone makes no gradient.
    <Gradient
      colors={colors.length > 1 ? colors : [...colors, ...colors]}
      start={{ x: start, y: 0 }}
      end={{ x: end, y: 0 }}
      style={style}
    >
      {children}
    </Gradient>
  );
}

/** What stands out about a product, in a few words. Some of it is explained in a sheet. */
export function InstantProductLabel(props: Props) {
  const { label, navigator, onPress, isCarousel, isPLP, style } = props;
  if (!label || Object.keys(label).length === 0) return null;
  const { type, code, icon, infoIcon, config } = label;
  // Where lines are limited, a text scale above 1 allows two of them instead of one.
  const isLarge = ThemeManager.metrics.textScale() > 1;

  // Tracking comes before the check for a navigator, so a press that can open nothing is still
  // counted. `onPress` isn't called here but passed to the discount and freebie sheets, while
  // `parentNavigator` goes to the discount and bundle sheets. The test compares the exact names of
  // these props, so both have to change together. Other types open nothing.
  const handlePress = () => {
    AnalyticsZAT.track("label_click", { ...props.trackingParams, lbc: code, lt: type });
    if (!navigator) return;
    const { showOverlay } = oneAtATime(navigator);
    // A label that stands directly on a screen has no separate parent, so its own navigator serves
    // as one.
    const parentNavigator = props.parentNavigator ?? navigator;
    if (type === DISCOUNT) {
      const passProps = { discountCode: config?.discount_code, parentNavigator, label, onPress };
      void showOverlay({ screen: "zarn.InstantOfferInfoScreen", passProps });
    } else if (type === BUNDLE) {
      const passProps = { bundleCode: config?.bundle_code, parentNavigator, label };
      void showOverlay({ screen: "zarn.InstantBundleInfoScreen", passProps });
    } else if (type === FREEBIE) {
      const passProps = { freebieCode: config?.freebie_code, label, onPress };
      void showOverlay({ screen: "zarn.InstantFreebieDetailsScreen", passProps });
    }
  };
  const content = (
    <Ground label={label} isTight={isCarousel}>
      {icon ? <Image source={icon} style={styles.icon} /> : null}
      {config?.text ? (
        <HtmlView
          value={config.text}
          style={styles.words}
          stylesheet={{ p: isCarousel ? styles.smallText : styles.text }}
          nodeComponentProps={isCarousel || isPLP ? { numberOfLines: isLarge ? 2 : 1 } : undefined}
        />
      ) : null}
      {infoIcon ? <Image source={infoIcon} style={styles.icon} /> : null}
    </Ground>
  );
  // The icon alone decides this: a discount label with a code and a navigator still takes no press
  // without it.
  if (!infoIcon) return <View style={[styles.place, style]}>{content}</View>;
  return (
    <Touchable accessibilityLabel={undefined} onPress={handlePress} style={[styles.place, style]}>
      {content}
    </Touchable>
  );
}

/**
 * `words` may shrink, so a long text gives way to the icons once the label reaches the full width
 * of its place. A normal line of 16 with 2 of padding above and below makes exactly the minimum of
 * 20; the small line comes to 18 and is raised to it.
 */
const styles = StyleSheet.create({
  place: { alignSelf: "flex-start", maxWidth: "100%" },
  label: {
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    minHeight: 20,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: "hidden",
  },
  tight: { gap: 1, paddingHorizontal: 3 },
  icon: { width: 16, height: 16 },
  words: { flexShrink: 1 },
  text: { fontSize: 12, lineHeight: 16, color: "$whiteColor" },
  smallText: { fontSize: 10, lineHeight: 14, color: "$whiteColor" },
});
