/*
 * Draws the bar at the top of the tracking page, with a round button to leave and, where allowed,
 * one to cancel the order. It holds no state and decides nothing about navigation: `backMode`
 * changes just the icon and its spoken label, while `onDismiss` does the leaving.
 */
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Button } from "../../../src/kit/Button";
import { Image } from "../../../src/kit/Image";
import { Touchable } from "../../../src/kit/Touchable";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import { type InstantOrderTrackingBackMode, InstantOrderTrackingBackModes } from "../instantConstants";

interface Props {
  onDismiss: () => void;
  /**
   * Reached only through the button that `canCancel` brings up, so it can be left out where that
   * isn't set.
   */
  onCancel?: () => void;
  backMode?: InstantOrderTrackingBackMode;
  canCancel?: boolean;
}

export function InstantOrderTrackingHeader({ onDismiss, onCancel, backMode, canCancel }: Props) {
  // An absent mode counts as closing and shows the cross, as do the modes other than `POP`.
  const isBack = backMode === InstantOrderTrackingBackModes.POP;
  const { back, formClose } = ThemeManager.icons;
  return (
    <View style={styles.header}>
      <Touchable
        accessibilityLabel={I18n.t(isBack ? "menu_back" : "close")}
        onPress={onDismiss}
        style={styles.round}
      >
        <Image source={(isBack ? back : formClose)()} style={styles.icon} />
      </Touchable>
      {canCancel ? (
        <Button title={I18n.t("instant_cancel_order")} onPress={onCancel} textStyle={styles.cancel} />
      ) : null}
    </View>
  );
}

/**
 * A radius of 18 is half of 36, which makes `round` a circle. `zIndex` lifts the bar above its
 * siblings, so the button's shadow isn't covered by what follows.
 */
const styles = StyleSheet.create({
  header: {
    zIndex: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: 52,
    paddingHorizontal: "$edgeSpacing",
    backgroundColor: "$whiteColor",
  },
  round: {
    width: 36,
    height: 36,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 18,
    backgroundColor: "$whiteColor",
    ...ThemeManager.styles.shadow(0.2),
  },
  icon: { width: 16, height: 16 },
  cancel: { fontSize: 14, textDecorationLine: "underline", color: "$instantCTAColor" },
});
