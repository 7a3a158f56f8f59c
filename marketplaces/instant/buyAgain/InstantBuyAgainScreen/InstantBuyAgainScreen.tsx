/*
 * Opens as a modal for one earlier order, inside a wrapper for the instant customer. Within it,
 * the page for the order number is requested, and FeedbackView gets the state of that request
 * along with a button to try again. Once there is data, BuyAgainItems takes over with the page,
 * the order number and the navigator. The wrapper and the header both close the whole modal.
 */
import { View } from "react-native";
import { useRecord } from "../../../../src/api/useRecord";
import { I18n } from "../../../../src/i18n/I18n";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { InstantModalHeader } from "../../InstantModalHeader";
import { OfInstantCustomer } from "../../OfInstantCustomer";
import { InstantOrderService } from "../../orders/InstantOrderService";
import type { BuyAgainPage } from "../BuyAgainPage";
import { BuyAgainItems } from "./BuyAgainItems";

export interface InstantBuyAgainScreenProps extends ScreenProps {
  orderNr: string;
}

/** What an earlier order had, to put as much of it into the cart as the customer likes. */
export const InstantBuyAgainScreen = (props: InstantBuyAgainScreenProps) => (
  <OfInstantCustomer
    navigator={props.navigator}
    title={I18n.t("instant_buy_again")}
    onClose={() => void props.navigator.dismissModal()}
  >
    <BuyAgain {...props} />
  </OfInstantCustomer>
);

/**
 * Kept apart from the screen so that its hook, and with it the request, runs only once the wrapper
 * renders its children.
 */
function BuyAgain({ navigator, orderNr }: InstantBuyAgainScreenProps) {
  // The order number is given twice: inside the call for the request, and as the second argument
  // so that the hook can tell one record from another.
  const { data, screenState, message, load } = useRecord<BuyAgainPage>(
    () => InstantOrderService.getBuyAgainPage({ orderNr }),
    orderNr,
  );
  return (
    <View style={styles.screen}>
      <InstantModalHeader title={I18n.t("instant_buy_again")} onClose={() => void navigator.dismissModal()} />
      <FeedbackView
        state={screenState}
        errorView={{ message, buttonAction: () => void load() }}
        offsetHeader="none"
      >
        {() => (data ? <BuyAgainItems navigator={navigator} orderNr={orderNr} page={data} /> : null)}
      </FeedbackView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: "$statusBarHeight", backgroundColor: "$whiteColor" },
});
