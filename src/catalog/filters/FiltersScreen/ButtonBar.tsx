/*
 * Draws the two buttons below the list of filters, one to reset and one to apply. The food
 * marketplace gets a bar of its own; the others get one whose apply button also shows the number
 * of products found. Both bars only pass presses on to the callbacks, and the work is done by the
 * owner of the bar.
 */
import { Platform, View } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { Button } from "../../../kit/Button";
import { HapticsView } from "../../../kit/HapticsView";
import { PrimaryButton } from "../../../kit/PrimaryButton";
import { Text } from "../../../kit/Text";
import { Touchable } from "../../../kit/Touchable";
import { Marketplace } from "../../../marketplace/Marketplace";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import { AndroidHapticsStyles } from "../../../utils/AndroidHapticsStyles";
import { IOSHapticsStyles } from "../../../utils/IOSHapticsStyles";

interface Props {
  /**
   * Shown by the common bar only; the food bar takes no notice of it.
   */
  nbHits: number;
  onReset: () => void;
  onApply: () => void;
}

/**
 * The given style counts on iOS only. Elsewhere the same confirming style is used, whatever the
 * caller passes.
 */
const haptics = (ios: string) => (Platform.OS === "ios" ? ios : AndroidHapticsStyles.CONFIRM);

/**
 * The marketplace is asked on each render, not once when the module loads.
 */
export const ButtonBar = (props: Props) =>
  Marketplace.isFood() ? <FoodBar {...props} /> : <Bar {...props} />;

const FoodBar = ({ onReset, onApply }: Props) => (
  <HapticsView hapticsStyle={haptics(IOSHapticsStyles.IMPACT_MEDIUM)} style={[styles.bar, styles.foodBar]}>
    <Button title={I18n.t("reset_common")} onPress={onReset} style={styles.foodReset} />
    <PrimaryButton title={I18n.t("apply_common")} onPress={onApply} style={styles.foodApply} />
  </HapticsView>
);

/**
 * The press handler sits on the inner Touchable, while the haptics wrapper around it is disabled
 * outside the marketplace that isZarn tells of.
 */
const Bar = ({ nbHits, onReset, onApply }: Props) => (
  <View style={styles.bar}>
    <PrimaryButton title={I18n.t("reset")} isOutlined onPress={onReset} style={styles.reset} />
    <HapticsView
      hapticsStyle={haptics(IOSHapticsStyles.IMPACT_HEAVY)}
      disabled={!Marketplace.isZarn()}
      style={styles.applyPlace}
    >
      <Touchable accessibilityLabel={undefined} onPress={onApply} style={styles.apply}>
        <Text allowFontScaling style={styles.count}>
          {I18n.t("item", { count: nbHits })}
        </Text>
        <Text allowFontScaling style={styles.applyText}>
          {I18n.t("apply")}
        </Text>
      </Touchable>
    </HapticsView>
  </View>
);

/**
 * The food widths take 0.89 of the screen: on one 400 wide, 132 and 224 leave 44 for the side
 * paddings, and what remains is shared equally. In the common bar the apply button grows 1000
 * times as fast as the reset button, so on a shared line it takes nearly all the spare room. Its
 * basis grows with the text scale, 130 at 1 and 260 at 2, which makes the bar wrap when large text
 * no longer fits beside the reset button.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: 12,
    paddingTop: 12,
    paddingHorizontal: "$edgeSpacing",
    paddingBottom: "$safeAreaBottomSpacing + 12",
    backgroundColor: "$whiteColor",
  },
  foodBar: {
    justifyContent: "space-between",
    columnGap: 0,
    ...ThemeManager.styles.shadow(0.3),
  },
  foodReset: { flexGrow: 1, minWidth: "0.33 * $screenWidth", borderRadius: 14 },
  foodApply: { flexGrow: 1, minWidth: "0.56 * $screenWidth", borderRadius: 14 },
  // It grows only where it has a line of its own.
  reset: { flexGrow: 1, minHeight: 45, paddingHorizontal: 20, borderRadius: 8 },
  applyPlace: { flexGrow: 1000, flexShrink: 1, flexBasis: "130 * $textScale" },
  apply: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 8,
    minHeight: 45,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: "$accentColor",
  },
  count: { fontSize: 13, color: "$whiteColor" },
  applyText: { fontSize: 16, fontWeight: "bold", color: "$whiteColor" },
});
