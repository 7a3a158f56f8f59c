/*
 * Draws the bar at the foot of a buy-again screen: an optional notice, then one button beneath it.
 * It keeps no state, so the screen that uses it decides the wording, when the button is locked and
 * what a press does. A notice that is missing or empty takes up no room, because its whole row is
 * left out.
 */
import { View } from "react-native";
import { HapticsView } from "../../../src/kit/HapticsView";
import { Image } from "../../../src/kit/Image";
import { PrimaryButton } from "../../../src/kit/PrimaryButton";
import { Text } from "../../../src/kit/Text";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";

interface Props {
  title: string;
  /** Above the button. */
  notice?: string;
  disabled?: boolean;
  /**
   * For the haptic wrapper this counts the same as disabled; the button itself gets the two flags
   * separately, so sending isn't mixed up with having nothing to send.
   */
  isLoading: boolean;
  onPress: () => void;
}

/** Puts everything that was chosen into the cart. */
export const BulkButton = ({ title, notice, disabled, isLoading, onPress }: Props) => (
  <View style={styles.area}>
    {notice ? (
      <View accessibilityLiveRegion="polite" style={styles.notice}>
        <Image source={ThemeManager.icons.instantDefaultInfo()} style={styles.icon} />
        <Text allowFontScaling style={styles.text}>
          {notice}
        </Text>
      </View>
    ) : null}
    <HapticsView disabled={disabled || isLoading}>
      <PrimaryButton
        title={title}
        disabled={disabled}
        isLoading={isLoading}
        onPress={onPress}
        style={styles.button}
      />
    </HapticsView>
  </View>
);

const styles = StyleSheet.create({
  area: {
    gap: 10,
    paddingTop: 12,
    paddingHorizontal: "$edgeSpacing",
    paddingBottom: "$safeAreaBottomSpacing + 12",
    borderTopWidth: 1,
    borderColor: "$instantProductBoxBorderGray",
    backgroundColor: "$whiteColor",
  },
  notice: { flexDirection: "row", alignItems: "center", gap: 8 },
  icon: { width: 18, height: 18 },
  text: { flex: 1, fontSize: 13 },
  button: { minHeight: 48, borderRadius: 10 },
});
