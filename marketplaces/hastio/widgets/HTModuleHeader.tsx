/*
 * Draws the title of a row and, on request, a link to all of it at the far end. The caller's
 * styles come last in each array, so they win over the defaults and over the margin from spacing.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { Icons } from "../theme/Icons";
import { HTColors, HTFontSizes, HTSpacing } from "../theme/tokens";

export interface HTModuleHeaderProps {
  title?: string;
  /**
   * Alone decides whether the link appears; a handler without it has no effect.
   */
  showViewAll?: boolean;
  onViewAllPress?: () => void;
  /** Left free on both sides. */
  spacing?: number;
  customStyle?: StyleProp<ViewStyle>;
  customTitleStyle?: StyleProp<TextStyle>;
}

/** What a row of a page is called, and the way to all of it. */
export function HTModuleHeader(props: HTModuleHeaderProps) {
  // Zero or missing spacing sets no margin at all: the !! turns it into false, which a style array
  // skips.
  const { title, showViewAll, onViewAllPress, spacing, customStyle, customTitleStyle } = props;
  return (
    <View style={[styles.row, !!spacing && { marginHorizontal: spacing }, customStyle]}>
      <Text accessibilityRole="header" style={[styles.title, customTitleStyle]}>
        {title}
      </Text>
      {showViewAll ? (
        <Touchable accessibilityLabel={undefined} onPress={onViewAllPress} style={styles.all}>
          <Text style={styles.allText}>{I18n.t("ht_category_view_all")}</Text>
          <Image source={Icons.rightArrow()} style={styles.arrow} />
        </Touchable>
      ) : null}
    </View>
  );
}

/**
 * The title may shrink, so a long one wraps and leaves the link its room.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: HTSpacing.level4 },
  title: { flexShrink: 1, color: HTColors.fontPrimary, fontSize: 18, fontWeight: "bold" },
  all: { flexDirection: "row", alignItems: "center" },
  allText: { color: HTColors.primary, fontSize: HTFontSizes.level6 },
  arrow: { width: 14, height: 14 },
});
