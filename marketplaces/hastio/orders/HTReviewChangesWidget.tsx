/*
 * Shows how many changes to an order wait, as a line of text with a coloured edge at its start.
 * The wording is a function of its own, exported so that it can be used without the box.
 */
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Text } from "../../../src/kit/Text";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { HTColors, HTFontSizes, HTSpacing } from "../theme/tokens";

/**
 * Without a second argument, 0 and 1 take the singular text and 2 the plural; a caller can force
 * either one.
 */
export const getChangesText = (changesNr: number, isPlural = changesNr > 1): string =>
  I18n.t(isPlural ? "ht_order_tracking_review_changes" : "ht_order_tracking_review_change", { changesNr });

/** How many changes of the store's wait for the customer. */
export const HTReviewChangesWidget = ({ changesNr }: { changesNr: number }) => (
  <View style={styles.row}>
    <Text style={styles.text}>{getChangesText(changesNr)}</Text>
  </View>
);

/**
 * The minHeight of 36 matches the progress row of the home banner, where this stands in for the
 * bars. Keep the two equal, or slides with a change stand higher than the others.
 */
const styles = StyleSheet.create({
  row: {
    justifyContent: "center",
    width: `$screenWidth - ${HTSpacing.level2}`,
    minHeight: 36,
    paddingHorizontal: HTSpacing.level6,
    borderStartWidth: HTSpacing.level2 - 1,
    borderStartColor: HTColors.statusClosed,
    backgroundColor: HTColors.statusClosedBackground,
  },
  text: { fontSize: HTFontSizes.level6, fontWeight: "bold", color: HTColors.statusClosed },
});
