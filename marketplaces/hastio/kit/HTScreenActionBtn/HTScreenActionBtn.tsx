/*
 * A large black button with one title and one action. Being disabled is left to Touchable and also
 * changes the colours, while being busy only swaps the title for a loader.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { Loader } from "../../../../src/kit/Loader";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";

export interface HTScreenActionBtnProps {
  title: string;
  /**
   * May be left out; a press then does nothing. It gets no press event.
   */
  action?: () => void;
  /**
   * Applied last, so it also overrides the grey ground of a disabled button.
   */
  customContainerStyle?: StyleProp<ViewStyle>;
  isDisabled?: boolean;
  /** Says only that something is under way: a press counts all the same. */
  isLoading?: boolean;
}

/** The one thing to do on a screen, at its foot. */
export function HTScreenActionBtn(props: HTScreenActionBtnProps) {
  const { title, action, customContainerStyle, isDisabled = false, isLoading } = props;
  // The label stays on the Touchable, so the button keeps its name for screen readers while the
  // loader hides the title.
  return (
    <Touchable
      accessibilityLabel={title}
      disabled={isDisabled}
      onPress={() => action?.()}
      style={[styles.button, isDisabled && styles.disabled, customContainerStyle]}
    >
      {isLoading ? (
        <Loader size={20} color={HTColors.primary} />
      ) : (
        <Text style={[styles.title, isDisabled && styles.disabledTitle]}>{title}</Text>
      )}
    </Touchable>
  );
}

/**
 * The loader's 20 fits within the minimum height of 48, so that height holds while busy.
 */
const styles = StyleSheet.create({
  button: {
    alignItems: "center",
    justifyContent: "center",
    minHeight: 48,
    paddingHorizontal: HTSpacing.level8,
    borderRadius: HTSpacing.level5,
    backgroundColor: HTColors.black,
  },
  disabled: { backgroundColor: HTColors.searchBackground },
  title: { color: HTColors.white, fontSize: HTFontSizes.level8, fontWeight: "bold", textAlign: "center" },
  disabledTitle: { color: HTColors.fontChild },
});
