/*
 * Shows a tab that has addresses in it: an add button, the cards and a confirm button beneath
 * them. Both tabs share one `choice`, so each slide has to work out for itself whether the chosen
 * address is among its own.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { ScrollView } from "../../kit/ScrollView";
import { useAppSelector } from "../../store/AppHooks";
import type { AddressData } from "../AddressData";
import { ChoiceCards, type ChoiceProps } from "./ChoiceCards";
import { SlideButton } from "./SlideButton";
import { styles } from "./styles";

interface Props extends ChoiceProps {
  addresses: readonly AddressData[];
  isCollection: boolean;
  onAdd: () => void;
}

export function AddressesSlide({ choice, navigator, addresses, isCollection, onAdd }: Props) {
  const isLoading = useAppSelector(({ address }) => address.isLoading);
  // Compares objects, not ids, so `addresses` must hold the very objects that `choice.chosen`
  // comes from. With a locker chosen, the slide of delivery addresses finds no match and its
  // confirm button stays disabled; the same goes for no choice at all.
  const isHere = addresses.some((address) => address === choice.chosen);
  return (
    <>
      <ScrollView offsetHeader="none" contentContainerStyle={styles.list}>
        <Button
          title={I18n.t(isCollection ? "add_new_locker_pickup_point" : "add_new_address").toUpperCase()}
          onPress={onAdd}
          style={styles.add}
          textStyle={styles.addText}
        />
        <ChoiceCards choice={choice} navigator={navigator} addresses={addresses} />
        <View style={styles.spacer} />
      </ScrollView>
      <View style={styles.bottom}>
        <SlideButton
          title={I18n.t("confirm_address")}
          disabled={!isHere}
          isLoading={isLoading}
          onPress={choice.confirm}
        />
      </View>
    </>
  );
}
