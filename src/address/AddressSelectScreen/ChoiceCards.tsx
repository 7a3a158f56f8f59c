/*
 * Draws an AddressCard for each address as one radio group, in the order given, and leaves
 * selection and its rules to `choice`.
 */
import { View } from "react-native";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { AddressCard } from "../AddressCard";
import type { AddressData } from "../AddressData";
import type { AddressChoice } from "./useAddressChoice";

export interface ChoiceProps {
  choice: AddressChoice;
  navigator: ScreenNavigator;
}

/**
 * Asks for just the four members it uses, so a caller needn't have a whole AddressChoice.
 */
interface Props {
  choice: Pick<AddressChoice, "addressActions" | "chosen" | "isSelectable" | "select">;
  navigator: ScreenNavigator;
  addresses: readonly AddressData[];
}

export function ChoiceCards({ choice, navigator, addresses }: Props) {
  return (
    <View accessibilityRole="radiogroup">
      {addresses.map((address) => {
        // One answer sets two props: a card that can't be selected is also marked as not available
        // for a trade-in.
        const isSelectable = choice.isSelectable(address);
        return (
          <AddressCard
            key={address.id}
            address={address}
            navigator={navigator}
            addressActions={choice.addressActions}
            isSelected={address === choice.chosen}
            isSelectable={isSelectable}
            notAvailableForTradeIn={!isSelectable}
            onSelectAddress={choice.select}
          />
        );
      })}
    </View>
  );
}
