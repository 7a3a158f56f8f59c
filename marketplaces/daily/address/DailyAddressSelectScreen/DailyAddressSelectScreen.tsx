/*
 * Lets the customer choose where groceries, or what is subscribed, shall be delivered. The outer
 * component makes sure of a customer in the way that suits the marketplace, and Addresses then
 * draws the cards, the button for a new address and the confirmation. The choice and the requests
 * live in useDailyAddress; this code passes its result on to ChoiceCards and the buttons. Request
 * states come from the store, so loading, failure and an empty list are shown by FeedbackView.
 */
import { Platform, View } from "react-native";
import { OfCustomer } from "../../../../src/account/OfCustomer";
import { ChoiceCards } from "../../../../src/address/AddressSelectScreen/ChoiceCards";
import { getOrderedAddresses } from "../../../../src/address/getOrderedAddresses";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { Image } from "../../../../src/kit/Image";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { ScreenView } from "../../../../src/kit/ScreenView";
import { ScrollView } from "../../../../src/kit/ScrollView";
import { Text } from "../../../../src/kit/Text";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { RequestState, ScreenState } from "../../../../src/store/states";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type {
  DailySubscriptionsData,
  DailySubscriptionView,
} from "../../first/subscriptions/DailySubscriptionData";
import { GroceryModal } from "../../GroceryModalHeader";
import { OfGroceryCustomer } from "../../OfGroceryCustomer";
import { buttonStyles } from "../../ScreenFooter";
import { styles } from "./styles";
import { useDailyAddress } from "./useDailyAddress";

/**
 * With isSubscription the notice about changing the address is left out. The props go unchanged to
 * useDailyAddress, which acts on the subscription ones.
 */
export interface DailyAddressSelectScreenProps extends ScreenProps {
  /** Asks where to bring what is subscribed. */
  isSubscription?: boolean;
  /** Where it goes now. */
  subscriptionAddressCode?: string;
  /** Which view of the subscriptions `onSubscriptionUpdateSuccess` gets. */
  subscriptionView?: DailySubscriptionView;
  onSubscriptionUpdateSuccess?: (info?: DailySubscriptionsData) => void;
}

/**
 * A function, so the text is looked up while rendering, in the language in use at that time, and
 * not once when the module loads.
 */
const title = () => I18n.t("grocery_modal_header_select_address");

/** Where shall the groceries go? */
export const DailyAddressSelectScreen: ScreenComponent = (props: DailyAddressSelectScreenProps) => {
  const { navigator } = props;
  // Marketplace.isGrocery() is asked here, in the options and again at the end of Addresses, and
  // the three must agree: the native top bar is hidden just where GroceryModal brings its own. If
  // they differed, the screen would have two bars or none.
  return Marketplace.isGrocery() ? (
    <OfGroceryCustomer navigator={navigator} headerTitle={title()}>
      <Addresses {...props} />
    </OfGroceryCustomer>
  ) : (
    <OfCustomer navigator={navigator}>
      <Addresses {...props} />
    </OfCustomer>
  );
};

/** The grocery modal has a bar of its own. */
DailyAddressSelectScreen.options = () =>
  Marketplace.isGrocery()
    ? { topBar: { visible: false, ...(Platform.OS === "android" && { height: 0 }) } }
    : {};

function Addresses(props: DailyAddressSelectScreenProps) {
  const { navigator, isSubscription } = props;
  // Three separate selectors rather than the whole address state, so the component renders again
  // when one of these values changes and not for other changes there.
  const message = useAppSelector(({ address }) => address.message);
  const screenState = useAppSelector(({ address }) => address.screenState);
  const isLoading = useAppSelector(({ address }) => address.isLoading);
  // What is sold there, and when it comes, is on its way.
  const isSettling = useAppSelector(({ whoami }) => whoami.status === RequestState.LOADING);
  // One object holds the addresses, the chosen one and what can be done with them, so the cards,
  // the empty view and the footer can't disagree about the choice.
  const choice = useDailyAddress(props);
  const { newAddress, dailyChangeAddress } = ThemeManager.icons;

  // Settling turns SUCCESS into RELOADING and leaves other states alone, so an error with its
  // retry button isn't hidden by a loader. With no addresses the empty view takes over, and there
  // is no confirm button but a way to add one. With a list but nothing chosen, the button is there
  // and disabled.
  const content = (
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
            {isSubscription ? null : (
              <View style={styles.notice}>
                <Image source={dailyChangeAddress()} style={styles.icon} />
                <Text allowFontScaling style={styles.noticeText}>
                  {I18n.t("daily_addresses_message")}
                </Text>
              </View>
            )}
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
              isLoading={isLoading || choice.isChanging}
              // It keeps the focus beneath the loader.
              onPress={() => !isSettling && choice.confirm()}
              style={buttonStyles.button}
            />
          </View>
        </>
      )}
    </FeedbackView>
  );
  // The same content goes into either frame: the grocery modal with its header, or a plain
  // ScreenView beneath the native bar.
  return Marketplace.isGrocery() ? (
    <GroceryModal navigator={navigator} headerTitle={title()}>
      {content}
    </GroceryModal>
  ) : (
    <ScreenView>{content}</ScreenView>
  );
}
