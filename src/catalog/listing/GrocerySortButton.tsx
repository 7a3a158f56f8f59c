/*
 * Draws the grocery sort button with an arrow after its title and leaves the action to the caller.
 */
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

export const GrocerySortButton = ({ onPress }: { onPress: () => void }) => (
  <Button
    title={I18n.t("grocery_sort_filter")}
    onPress={onPress}
    renderAfter={() => <Image source={ThemeManager.icons.dailyDeliverySlotArrow()} style={styles.arrow} />}
    style={styles.button}
  />
);

/**
 * The radius of 16 is half the height of 32, which makes the ends round. In a column, alignSelf
 * keeps the button from stretching to full width.
 */
const styles = StyleSheet.create({
  button: {
    alignSelf: "flex-start",
    flexDirection: "row",
    height: 32,
    marginStart: "$edgeSpacing",
    marginBottom: 8,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: "$softBrandColor",
  },
  arrow: { width: 12, height: 12, marginStart: 6 },
});
