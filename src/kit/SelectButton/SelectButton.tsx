/*
 * Draws a pill with one text and look for the selected state and another for the unselected one.
 * It keeps no state of its own: a press hands the opposite of isSelected to pressHandler, and the
 * pill changes only when the parent passes the new value.
 */
import type { ReactNode } from "react";
import type { StyleProp, TextStyle, ViewStyle } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";
import { Text } from "../Text";
import { Touchable } from "../Touchable";

export interface SelectButtonProps {
  pressHandler?: (isSelected: boolean) => void;
  isSelected?: boolean;
  selectedText: string;
  /**
   * When left out, selectedText is shown in both states.
   */
  unSelectedText?: string;
  selectedViewStyle?: StyleProp<ViewStyle>;
  unSelectedViewStyle?: StyleProp<ViewStyle>;
  selectedTextStyle?: StyleProp<TextStyle>;
  unSelectedTextStyle?: StyleProp<TextStyle>;
  renderBefore?: () => ReactNode;
}

/** A pill that is selected or not, as its parent says. */
export function SelectButton(props: SelectButtonProps) {
  const { pressHandler, isSelected = false, selectedText, unSelectedText = selectedText } = props;
  const text = isSelected ? selectedText : unSelectedText;
  // Only the unselected look has a default, and a given style replaces it instead of adding to it:
  // an unSelectedViewStyle without a borderColor loses the grey of plain.
  const viewStyle = isSelected ? props.selectedViewStyle : (props.unSelectedViewStyle ?? styles.plain);
  const textStyle = isSelected ? props.selectedTextStyle : (props.unSelectedTextStyle ?? styles.plainText);
  return (
    <Touchable
      accessibilityRole="checkbox"
      accessibilityLabel={text}
      accessibilityState={{ checked: isSelected }}
      onPress={() => pressHandler?.(!isSelected)}
      style={[styles.pill, viewStyle]}
    >
      {props.renderBefore?.()}
      <Text allowFontScaling style={[styles.text, textStyle]}>
        {text}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 6,
    borderRadius: 12,
    borderWidth: 1,
    paddingVertical: 3,
    paddingHorizontal: 10,
  },
  text: { fontSize: 13, fontWeight: "700" },
  plain: { borderColor: "$charcoalGreyColor" },
  plainText: { color: "$charcoalGreyColor" },
});
