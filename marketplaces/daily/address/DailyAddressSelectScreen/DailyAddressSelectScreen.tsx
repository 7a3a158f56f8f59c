import { View } from "react-native";
import { ChoiceCards } from "../../../../src/address/AddressSelectScreen/ChoiceCards";
import { getOrderedAddresses } from "../../../../src/address/getOrderedAddresses";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { Image } from "../../../../src/kit/Image";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { ScrollView } from "../../../../src/kit/ScrollView";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { RequestState, ScreenState } from "../../../../src/store/states";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { GroceryModal } from "../../GroceryModalHeader";
import { styles } from "./styles";
import { useGroceryAddress } from "./useGroceryAddress";

/** Where shall the groceries go? */
export function DailyAddressSelectScreen({ navigator }: ScreenProps) {
  const message = useAppSelector(({ address }) => address.message);
  const screenState = useAppSelector(({ address }) => address.screenState);
  const isLoading = useAppSelector(({ address }) => address.isLoading);
  // What is sold there, and when it comes, is on its way.
  const isSettling = useAppSelector(({ whoami }) => whoami.status === RequestState.LOADING);
  const choice = useGroceryAddress(navigator);
  const { newAddress, dailyChangeAddress } = ThemeManager.icons;

  return (
    <GroceryModal navigator={navigator} headerTitle={I18n.t("grocery_modal_header_select_address")}>
      <FeedbackView
        offsetHeader="none"
        state={isSettling && screenState === ScreenState.SUCCESS ? ScreenState.RELOADING : screenState}
        errorView={{ message, buttonAction: choice.loadAddresses }}
        emptyView={{
          type: "ADDRESSES",
          isVisible: choice.addresses.length === 0,
          buttonAction: choice.addAddress,
        }}
      >
        {() => (
          <>
            <ScrollView offsetHeader="none" style={styles.screen} contentContainerStyle={styles.content}>
              <Text allowFontScaling accessibilityRole="header" style={styles.title}>
                {I18n.t("daily_change_address")}
              </Text>
              <View style={styles.notice}>
                <Image source={dailyChangeAddress()} style={styles.icon} />
                <Text allowFontScaling style={styles.noticeText}>
                  {I18n.t("daily_addresses_message")}
                </Text>
              </View>
              <ChoiceCards
                choice={choice}
                navigator={navigator}
                addresses={getOrderedAddresses(choice.addresses)}
              />
              <Button
                title={I18n.t("add_new_address")}
                renderBefore={() => <Image source={newAddress()} style={styles.icon} />}
                onPress={choice.addAddress}
                style={styles.add}
                textStyle={styles.addText}
              />
            </ScrollView>
            <View style={styles.foot}>
              <PrimaryButton
                title={I18n.t("daily_confirm_address").toUpperCase()}
                disabled={!choice.chosen}
                isLoading={isLoading}
                onPress={choice.confirm}
              />
            </View>
          </>
        )}
      </FeedbackView>
    </GroceryModal>
  );
}
