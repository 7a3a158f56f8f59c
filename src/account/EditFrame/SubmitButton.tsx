/*
 * Draws the submit button of the account forms in the style of the current marketplace, with room
 * below it for the device's safe area. Loading and disabled are the form's to decide and are only
 * passed on.
 */
import { useContext } from "react";
import { View } from "react-native";
import { MoneyPrimaryButton } from "../../../marketplaces/money/MoneyPrimaryButton";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { Marketplace } from "../../marketplace/Marketplace";
import { StyleSheet } from "../../theme/StyleSheet";
import { formStyles } from "./formStyles";

interface Props {
  title: string;
  onPress: () => void;
  isLoading: boolean;
  disabled: boolean;
}

/** Stands at the bottom of the forms that change the account. */
export function SubmitButton({ title, onPress, isLoading, disabled }: Props) {
  const context = useContext(Marketplace.context);
  const look = Marketplace.getStylesFromContext(context, formStyles);
  // Only PrimaryButton gets `addBorder`. For Money the condition below yields false, and spreading
  // false adds no prop at all.
  const Primary = context.isMoney() ? MoneyPrimaryButton : PrimaryButton;
  return (
    <View style={[styles.place, look.button]}>
      <Primary
        title={title}
        onPress={onPress}
        isLoading={isLoading}
        disabled={disabled}
        {...(!context.isMoney() && { addBorder: true })}
      />
    </View>
  );
}

/**
 * The bottom padding adds 15 to the safe area, so an inset of 34 gives 49.
 */
const styles = StyleSheet.create({ place: { paddingTop: 8, paddingBottom: "$safeAreaBottomSpacing + 15" } });
