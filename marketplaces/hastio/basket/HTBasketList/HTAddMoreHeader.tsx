/*
 * Draws the heading above the lines of a basket or an order, with their count and a link to the
 * store for adding more. The count and the link can be left out separately.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { htNavigation } from "../../navigation/htNavigation";
import { HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";

interface HTAddMoreHeaderProps {
  /**
   * Counted by the caller. `HTBasketList` passes the number of lines, not of pieces, and leaves
   * cancelled ones out.
   */
  productsCount: number;
  headerTitle: string;
  hideActions?: boolean;
  hideCount?: boolean;
  navigator: ScreenNavigator;
  /**
   * Where the link leads. Without it a press does nothing, so pass it whenever the actions are
   * shown.
   */
  storeCode?: string;
}

export const HTAddMoreHeader = (props: HTAddMoreHeaderProps) => {
  const { productsCount, headerTitle, hideActions, hideCount, navigator, storeCode } = props;
  // With the title "Items" and a count of 3 the heading reads "Items (3)".
  return (
    <View style={styles.row}>
      <Text style={styles.title}>{`${headerTitle} ${hideCount ? "" : `(${productsCount})`}`}</Text>
      {hideActions ? null : (
        <Touchable
          accessibilityLabel={I18n.t("ht_basket_add_more")}
          onPress={() => storeCode && htNavigation(navigator).goToStore(storeCode)}
        >
          <Text style={styles.link}>
            {" + "}
            <Text style={styles.underlined}>{I18n.t("ht_basket_add_more")}</Text>
          </Text>
        </Touchable>
      )}
    </View>
  );
};

/**
 * Only the title may shrink, so a long one wraps and leaves the link its full width.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: HTSpacing.level6,
    minHeight: 44,
  },
  title: { flexShrink: 1, fontSize: HTFontSizes.level8, fontWeight: "bold", color: HTColors.fontPrimary },
  link: { fontSize: HTFontSizes.level7, color: HTColors.primary },
  underlined: { fontSize: HTFontSizes.level7, textDecorationLine: "underline", color: HTColors.primary },
});
