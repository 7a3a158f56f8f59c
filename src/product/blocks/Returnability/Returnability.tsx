/*
 * Draws a notice that an item can't be returned and, if asked, a button that unfolds an
 * explanation with a link to the return policy. The button and the panel depend on the same prop
 * and share one piece of state, so neither appears without the other. The wording of the notice
 * comes from the settings in the store, with a translation to fall back on.
 */
import { useState } from "react";
import { type ImageStyle, type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { Button } from "../../../kit/Button";
import { Collapsible } from "../../../kit/Collapsible";
import { Image } from "../../../kit/Image";
import { Text } from "../../../kit/Text";
import { Marketplace } from "../../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import { useAppSelector } from "../../../store/AppHooks";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import { openWebPage } from "../../openWebPage";

export interface ReturnabilityProps {
  /** A button that unfolds what this means. */
  showMoreInfo?: boolean;
  /**
   * Used only by the link in the panel.
   */
  navigator: ScreenNavigator;
  style?: StyleProp<ViewStyle>;
  /**
   * Reaches the notice alone; the button and the panel keep their own text style.
   */
  textStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ImageStyle>;
}

/** Says that an item can't be returned. */
export function Returnability({ showMoreInfo, navigator, style, textStyle, iconStyle }: ReturnabilityProps) {
  // An empty text in the settings counts as none, so the translation takes its place.
  const ownText = useAppSelector(({ settings }) => settings.miscText.nonreturnable_pdp_text);
  // Starts folded. The sign on the button and the expanded state for screen readers are both read
  // from here, so they turn together with the panel.
  const [isCollapsed, setCollapsed] = useState(true);
  const { icons } = ThemeManager;
  return (
    <View style={style}>
      <View style={styles.row}>
        <Image source={icons.returnability()} style={[styles.icon, iconStyle]} />
        <Text allowFontScaling style={[styles.text, styles.label, textStyle]}>
          {ownText || I18n.t("product_cannot_be_returned")}
        </Text>
        {showMoreInfo ? (
          <Button
            title={I18n.t("more_info")}
            accessibilityState={{ expanded: !isCollapsed }}
            onPress={() => setCollapsed(!isCollapsed)}
            renderAfter={() => (
              <Image source={isCollapsed ? icons.plus() : icons.minus()} style={styles.sign} />
            )}
            style={styles.more}
            textStyle={styles.text}
          />
        ) : null}
      </View>
      {showMoreInfo ? (
        <Collapsible isCollapsed={isCollapsed}>
          <Text allowFontScaling style={[styles.text, styles.panel]}>
            {I18n.t("product_non_returnable")}{" "}
            <Text
              allowFontScaling
              accessibilityRole="link"
              onPress={() => openWebPage(navigator, "/return-policy")}
              style={[styles.text, styles.link]}
            >
              {I18n.t("here")}
            </Text>
          </Text>
        </Collapsible>
      ) : null}
    </View>
  );
}

/**
 * Smaller text for narrow screens: a width of 320 gives 10, and 321 already gives 14.
 */
const size = () => (ThemeManager.metrics.screenWidth() <= 320 ? 10 : 14);

/**
 * The label comes after text in its style list, so its size wins: in the daily marketplace it is
 * 11 at each width, while the button follows size. The panel starts at 30, the icon's 18 plus the
 * gap of 12, which lines it up with the label as long as iconStyle doesn't change the icon's
 * width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  icon: { width: 18, height: 18 },
  text: { fontSize: size },
  label: { flex: 1, fontSize: () => (Marketplace.isDaily() ? 11 : size()) },
  more: { flexDirection: "row", gap: 4, minWidth: 0 },
  sign: { width: 12, height: 12 },
  panel: { paddingTop: 8, paddingStart: 30 },
  link: { fontWeight: "bold", textDecorationLine: "underline" },
});
