/*
 * Draws one pressable row: pictures, title with an optional second line, an optional value, and a
 * chevron. The marketplace context decides both the style sheet and the chevron, so the same row
 * fits the money marketplace and the others. The two sheets are built from one shared set of
 * measures and differ in colours and weight.
 */
import { type ReactNode, useContext } from "react";
import { Platform, type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { MoneyStyleSheet } from "../../../marketplaces/money/theme/MoneyStyleSheet";
import MoneyThemeManager from "../../../marketplaces/money/theme/MoneyTheme";
import { joinWords } from "../../i18n/joinWords";
import { Marketplace } from "../../marketplace/Marketplace";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { AndroidHapticsStyles } from "../../utils/AndroidHapticsStyles";
import { IOSHapticsStyles } from "../../utils/IOSHapticsStyles";
import { HapticsView } from "../HapticsView";
import { Image, type ImageSource } from "../Image";
import { Text } from "../Text";
import { Touchable } from "../Touchable";

export interface AccountButtonProps {
  title: string;
  /** A second line under the title. */
  text?: string;
  /**
   * A function, called at each render. If `iconUrl` is given as well, both pictures are drawn,
   * this one first.
   */
  icon?: () => ImageSource;
  iconUrl?: string;
  onPress?: () => void;
  /** Stands before the chevron. */
  renderValue?: () => ReactNode;
  /** What a screen reader says where the value tells more than the title. */
  accessibilityLabel?: string;
  /**
   * Laid over the row's own style, so it wins where both set a value.
   */
  style?: StyleProp<ViewStyle>;
  styleTitle?: StyleProp<TextStyle>;
  activeOpacity?: number;
}

/** A row of an account's menu. */
export function AccountButton(props: AccountButtonProps) {
  const { title, text, icon, iconUrl, onPress, renderValue, style, styleTitle, activeOpacity } = props;
  const context = useContext(Marketplace.context);
  // Both choices come from the context and not from a global, so a row follows the marketplace
  // that it is rendered in. A new sheet needs the same style names as the others.
  const styles = Marketplace.getStylesFromContext(context, { default: defaultStyles, moneyStyles });
  const chevron = context.isMoney()
    ? MoneyThemeManager.icons.moneyChevronForward()
    : ThemeManager.icons.arrowRight();
  // The default applies when no label is passed. Title and text are joined with the language's
  // comma, "Call us, 800 12345" in English, and a missing text leaves no stray comma. What
  // `renderValue` draws is not part of it.
  const { accessibilityLabel = joinWords([title, text]) } = props;
  return (
    <HapticsView
      hapticsStyle={Platform.OS === "ios" ? IOSHapticsStyles.IMPACT_LIGHT : AndroidHapticsStyles.CONFIRM}
    >
      <Touchable
        accessibilityLabel={accessibilityLabel}
        activeOpacity={activeOpacity}
        onPress={() => onPress?.()}
        style={[styles.row, style]}
      >
        {typeof icon === "function" ? <Image source={icon()} style={styles.icon} /> : null}
        {iconUrl ? <Image source={{ uri: iconUrl }} resizeMode="contain" style={styles.icon} /> : null}
        <View style={styles.words}>
          <View style={styles.texts}>
            <Text allowFontScaling style={[styles.title, styleTitle]}>
              {title}
            </Text>
            {text ? (
              <Text allowFontScaling style={styles.text}>
                {text}
              </Text>
            ) : null}
          </View>
          {renderValue?.()}
        </View>
        <Image source={chevron} style={styles.chevron} />
      </Touchable>
    </HapticsView>
  );
}

/**
 * `as const` keeps values such as "row" as literal types, which the style sheets demand; as plain
 * strings they would not fit.
 */
const shared = {
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 52,
    paddingVertical: 8,
    borderBottomWidth: 1,
  },
  icon: { width: 21, height: 21 },
  // Where both are long, the value has a line of its own.
  words: { flex: 1, flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: 12 },
  texts: { flexGrow: 1, flexShrink: 1 },
  title: { fontSize: 15, fontWeight: "bold" },
  chevron: { width: 16, height: 16 },
} as const;

/**
 * A later key replaces a whole style and does not merge into it. That is why `row` spreads
 * `shared.row` again: with the border colour alone it would lose its layout.
 */
const defaultStyles = StyleSheet.create({
  ...shared,
  row: { ...shared.row, borderBottomColor: "$zarnGrey4" },
  text: { marginTop: 2, fontSize: 12, color: "$steelColor" },
});

/**
 * `title` is spread again for the same reason, and its weight must come after the spread to
 * replace the bold one.
 */
const moneyStyles = MoneyStyleSheet.create({
  ...shared,
  row: { ...shared.row, borderBottomColor: "$zarnGrey4" },
  title: { ...shared.title, fontWeight: "600", color: "$charcoalGreyColor" },
  text: { marginTop: 2, fontSize: 12, color: "$steelColor" },
});
