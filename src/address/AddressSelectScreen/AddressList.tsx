/*
 * Shows the whole address book as one scrolling list, with the confirm button fixed beneath it.
 * The parent screen creates `choice` and passes it in; the cards, the add button and the confirm
 * button all act through it, so this view keeps no state of its own. In an instant marketplace a
 * warning about changing the address comes before the cards. The addresses are put in order here,
 * just before they are drawn.
 */
import { View } from "react-native";
import { BannerView } from "../../cart/BannerView";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ScreenView } from "../../kit/ScreenView";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import { Marketplace } from "../../marketplace/Marketplace";
import { useAppSelector } from "../../store/AppHooks";
import { getOrderedAddresses } from "../getOrderedAddresses";
import { ChoiceCards, type ChoiceProps } from "./ChoiceCards";
import { styles } from "./styles";

/** The chooser of every marketplace but the main one, and of a trade-in, which no pick-up point will do for. */
export function AddressList({ choice, navigator }: ChoiceProps) {
  // Goes to the confirm button alone; the list stays as it is meanwhile. That button is also
  // disabled as long as `choice.chosen` is empty. Adding passes `false`, since this list offers no
  // collection points.
  const isLoading = useAppSelector(({ address }) => address.isLoading);
  return (
    <ScreenView>
      <ScrollView offsetHeader="none" contentContainerStyle={styles.list}>
        <BannerView type={BannerView.BANNER_TYPE.ADDRESS} navigator={navigator} />
        {Marketplace.isInstant() && (
          <View style={styles.warning}>
            <Text allowFontScaling style={styles.warningText}>
              {I18n.t("instant_change_address_warning")}
            </Text>
          </View>
        )}
        <ChoiceCards
          choice={choice}
          navigator={navigator}
          addresses={getOrderedAddresses(choice.addresses)}
        />
        <Button
          title={I18n.t("add_new_address").toUpperCase()}
          onPress={() => choice.addAddress(false)}
          style={styles.add}
          textStyle={styles.addText}
        />
      </ScrollView>
      <View style={styles.bottom}>
        <PrimaryButton
          title={I18n.t("confirm_address").toUpperCase()}
          disabled={!choice.chosen}
          isLoading={isLoading}
          onPress={choice.confirm}
        />
      </View>
    </ScreenView>
  );
}
