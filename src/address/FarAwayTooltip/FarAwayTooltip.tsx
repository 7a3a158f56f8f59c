/*
 * Shows a touchable warning with a little arrow when `useIsFarAway` says so for the selected
 * address, and nothing otherwise. The hook also gets the visibility callback, and a press is left
 * to the caller.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { AddressData } from "../AddressData";
import { useIsFarAway } from "../useIsFarAway";
import { styles } from "./styles";

interface Props {
  selectedAddress: AddressData;
  onAlertVisibilityChange?: (isVisible: boolean) => void;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  arrowStyle?: StyleProp<ViewStyle>;
}

/** Warns that the customer is far from where the order would go. */
export function FarAwayTooltip({
  selectedAddress,
  onAlertVisibilityChange,
  onPress,
  style,
  arrowStyle,
}: Props) {
  // The hook runs before any early return, as React's rule of a constant hook order demands.
  if (!useIsFarAway(selectedAddress, onAlertVisibilityChange)) return null;
  const warning = I18n.t("food_seem_far_from_location");
  const action = I18n.t("food_change_address");
  // The label joins both texts, so a screen reader gets warning and action together.
  return (
    <Touchable accessibilityLabel={`${warning} ${action}`} onPress={onPress} style={[styles.tooltip, style]}>
      <View style={[styles.arrow, arrowStyle]} />
      <Text>
        {warning} <Text style={styles.action}>{action}</Text>
      </Text>
    </Touchable>
  );
}
