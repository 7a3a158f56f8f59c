import type { StyleProp, ViewStyle } from "react-native";
import { platform } from "../../../platform";
import { Loader } from "../../../src/kit/Loader";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { MoneyStyleSheet } from "../theme/MoneyStyleSheet";
import { MoneyThemeManager } from "../theme/MoneyThemeManager";

export interface MoneyPrimaryButtonProps {
  title: string;
  onPress: () => void;
  isLoading?: boolean;
  disabled?: boolean;
  /** Of the coloured box around the title. */
  gradientStyle?: StyleProp<ViewStyle>;
}

const { moneyPurple, moneyBlue, grayColor, whiteColor } = MoneyThemeManager.colors;

/** Money's call to action. */
export function MoneyPrimaryButton({
  title,
  onPress,
  isLoading,
  disabled,
  gradientStyle,
}: MoneyPrimaryButtonProps) {
  const { Gradient } = platform.views;
  return (
    <Gradient
      colors={disabled ? [grayColor(), grayColor()] : [moneyPurple(), moneyBlue()]}
      start={{ x: 0, y: 0.5 }}
      end={{ x: 1, y: 0.5 }}
      style={[styles.gradient, gradientStyle]}
    >
      <Touchable
        accessibilityLabel={title}
        disabled={disabled}
        isBusy={isLoading}
        onPress={onPress}
        style={styles.button}
      >
        {isLoading ? (
          <Loader color={whiteColor()} size={24} />
        ) : (
          <Text allowFontScaling style={[styles.title, disabled && styles.disabledTitle]}>
            {title}
          </Text>
        )}
      </Touchable>
    </Gradient>
  );
}

const styles = MoneyStyleSheet.create({
  gradient: { borderRadius: 25, overflow: "hidden" },
  button: {
    minHeight: 50,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: "$edgeSpacing",
  },
  title: { fontSize: 15, fontWeight: "bold", textAlign: "center", color: "$whiteColor" },
  disabledTitle: { color: "$charcoalGreyColor" },
});
