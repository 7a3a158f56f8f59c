/*
 * Draws a pressable row with a text and, at its end, either a given text or a radio or checkbox
 * mark. The row keeps no selection: isSelected comes in, a press calls handleSelectItem, and the
 * owner decides what changes. The marketplace context picks the style sheet and is also handed to
 * mark, which chooses the icon.
 */
import { useContext } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { Marketplace } from "../../marketplace/Marketplace";
import type { MarketplaceContext } from "../../marketplace/MarketplaceContext";
import { ThemeManager } from "../../theme/ThemeManager";
import { Image } from "../Image";
import { Text } from "../Text";
import { Touchable } from "../Touchable";
import { styles as defaultStyles, moneyStyles } from "./styles";

export interface ListItemProps {
  text: string;
  handleSelectItem: () => void;
  isSelected?: boolean;
  isDisabled?: boolean;
  /** What is selected cannot be pressed again. */
  disableSelected?: boolean;
  /**
   * Changes the mark and the role told to screen readers; how many rows may be chosen is up to the
   * owner.
   */
  isMultiSelect?: boolean;
  /** Takes the place of the selection mark. */
  endAdornment?: string;
  style?: StyleProp<ViewStyle>;
}

/** One row of a list to choose from. */
export function ListItem(props: ListItemProps) {
  const { text, handleSelectItem, isSelected = false, isMultiSelect = false, endAdornment = "" } = props;
  const context = useContext(Marketplace.context);
  const styles = Marketplace.getStylesFromContext(context, { default: defaultStyles, moneyStyles });
  // With disableSelected, a chosen row also takes on the disabled look, not just the lack of a
  // press.
  const isDisabled = Boolean(props.isDisabled || (props.disableSelected && isSelected));
  // The two looks add up: a row both selected and disabled stays bold and takes the disabled
  // colour.
  const textLook = [isSelected && styles.selectedText, isDisabled && styles.disabledText];
  return (
    <Touchable
      accessibilityRole={isMultiSelect ? "checkbox" : "radio"}
      accessibilityLabel={endAdornment ? `${text}, ${endAdornment}` : text}
      accessibilityState={{ checked: isSelected }}
      disabled={isDisabled}
      onPress={handleSelectItem}
      style={[styles.row, isDisabled && styles.disabledRow, props.style]}
    >
      <Text allowFontScaling numberOfLines={2} style={[styles.text, textLook]}>
        {text}
      </Text>
      {endAdornment ? (
        <Text allowFontScaling style={[styles.endText, textLook]}>
          {endAdornment}
        </Text>
      ) : (
        <Image source={mark({ isMultiSelect, isSelected, isDisabled, context })} style={styles.mark} />
      )}
    </Touchable>
  );
}

/**
 * A disabled row has icons of its own only while Marketplace.isInstant() holds. Elsewhere it keeps
 * the usual icon and is paled by the opacity of disabledRow: a selected, disabled checkbox row
 * gets checkboxChecked there, but instantCheckboxCheckedDisabled in the instant case.
 */
function mark(row: {
  isMultiSelect: boolean;
  isSelected: boolean;
  isDisabled: boolean;
  context: MarketplaceContext;
}) {
  const { isMultiSelect, isSelected, isDisabled, context } = row;
  const { icons } = ThemeManager;
  const isGreyed = isDisabled && Marketplace.isInstant();
  if (isMultiSelect) {
    if (isGreyed) {
      return isSelected ? icons.instantCheckboxCheckedDisabled() : icons.instantCheckboxUncheckedDisabled();
    }
    return isSelected ? icons.checkboxChecked() : icons.checkboxUnchecked();
  }
  if (isGreyed) {
    return isSelected ? icons.instantRadioCheckedDisabled() : icons.instantRadioUncheckedDisabled();
  }
  return isSelected ? icons.radioChecked(context) : icons.radioUnchecked();
}
