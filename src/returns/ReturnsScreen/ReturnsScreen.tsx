/*
 * Shows the customer's returns, one block for each with a summary and its items, above a footer
 * button that files another. A single useAPI call supplies the returns and also the addresses that
 * the summaries need. What a tap on an item can do is put together here for that item and carried
 * out by returnWays. Filing, cancelling and changing an address all end in the same callback,
 * which loads the list again and tells whoever opened the screen.
 */
import { View } from "react-native";
import { useAPI } from "../../api/useAPI";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ProgressLoader } from "../../kit/ProgressLoader";
import { ScreenView } from "../../kit/ScreenView";
import { ScrollView } from "../../kit/ScrollView";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { usePushOnce } from "../../navigation/usePushOnce";
import { StyleSheet } from "../../theme/StyleSheet";
import { present } from "../../utils/present";
import type { ReturnItemData } from "../ReturnData";
import { ReturnItem } from "../ReturnItem";
import { ReturnsService } from "../ReturnsService";
import { ReturnsSummary } from "../ReturnsSummary";
import { returnWays } from "../returnWays";

export interface ReturnsScreenProps extends ScreenProps {
  /** The customer has a new return. */
  onReturnItems?: () => void;
}

/** What goes back together, by return. */
export const ReturnsScreen: ScreenComponent<ReturnsScreenProps> = (props) => {
  // The wrapped navigator stands in for props.navigator from here on: the modal, the summaries and
  // the item actions all get this one.
  const navigator = usePushOnce(props.navigator);
  // The fourth member of the answer isn't needed. load asks again, both for the error view's
  // button and after a change.
  const [data, screenState, message, , load] = useAPI(ReturnsService.getReturnsList, undefined);
  // data is undefined until an answer is in, yet the length is read on each render below, so this
  // has to be a list even then.
  const returns = present(data?.returns);
  // The reload isn't awaited: the opener hears of the change at once, before the fresh list has
  // arrived.
  const onReturnItems = () => {
    void load();
    props.onReturnItems?.();
  };
  // The modal gets the callback from above and not the one from props, as otherwise this list
  // would stay as it was after a return is filed.
  const fileReturn = () =>
    void navigator.showModal({ screen: "zarn.ReturnsFileScreen", passProps: { onReturnItems } });
  // trackShipment is left undefined where the item has no rtcAwbNr, so there is no function that
  // would open tracking without a number. Both numbers are taken out as constants, which lets the
  // closure keep the check on rtcAwbNr.
  const waysOf = (item: ReturnItemData) => {
    const { returnItemNr, rtcAwbNr } = item;
    return {
      showStatusInfo: () => returnWays.showStatusInfo(navigator, item),
      showDetails: () =>
        returnWays.showReturnDetailsScreen(navigator, {
          returnNumber: returnItemNr,
          onCancelReturn: onReturnItems,
        }),
      trackShipment: rtcAwbNr ? () => returnWays.trackShipment(navigator, rtcAwbNr, returnItemNr) : undefined,
    };
  };
  // The footer stands outside FeedbackView, so a return can be filed while the list is loading,
  // has failed or is empty.
  return (
    <ScreenView style={styles.screen}>
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        renderLoader={() => <ProgressLoader offsetHeader="none" />}
        errorView={{ message, buttonAction: () => void load() }}
        emptyView={{ type: "RETURN_REQUESTS", isVisible: returns.length === 0 }}
      >
        {() => (
          <ScrollView offsetHeader="none" style={styles.screen} contentContainerStyle={styles.content}>
            {returns.map(
              ({ returnNr, createdAt, documents, shippingAddress, isAllowAddressChange, items }) => (
                <View key={returnNr} style={styles.block}>
                  <ReturnsSummary
                    returnNumber={returnNr}
                    createdAt={createdAt}
                    documents={documents}
                    shippingAddress={shippingAddress}
                    addresses={present(data?.addresses)}
                    isAllowAddressChange={isAllowAddressChange}
                    onUpdateAddress={onReturnItems}
                    navigator={navigator}
                  />
                  {present(items).map((item) => (
                    <View key={item.returnItemNr} style={styles.row}>
                      <ReturnItem item={item} {...waysOf(item)} />
                    </View>
                  ))}
                </View>
              ),
            )}
          </ScrollView>
        )}
      </FeedbackView>
      <View style={styles.footer}>
        <PrimaryButton addBorder title={I18n.t("return_several_items")} onPress={fileReturn} />
      </View>
    </ScreenView>
  );
};

// As a function it looks the title up when the options are asked for, not when the module is
// loaded.
ReturnsScreen.options = () => ({ topBar: { title: { text: I18n.t("return_list_screen_header") } } });

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "#F3F4F8" },
  content: { gap: 15, paddingBottom: 24 },
  block: { backgroundColor: "$whiteColor" },
  row: { borderTopWidth: 1, borderColor: "$borderColor" },
  footer: { paddingBottom: "$safeAreaBottomSpacing" },
});
