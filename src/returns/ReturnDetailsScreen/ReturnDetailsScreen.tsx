import { useRef, useState } from "react";
import { Alert, View } from "react-native";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { useRecord } from "../../api/useRecord";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { FeedbackView } from "../../kit/FeedbackView";
import { ProgressLoader } from "../../kit/ProgressLoader";
import { ScreenView } from "../../kit/ScreenView";
import { ScrollView } from "../../kit/ScrollView";
import type { ScreenProps } from "../../navigation/screens";
import type { StoreInfo } from "../../navigation/storeInfo";
import { usePushOnce } from "../../navigation/usePushOnce";
import { openWebPage } from "../../product/openWebPage";
import { ScreenState } from "../../store/states";
import { ReturnItemStatuses } from "../../store/statuses";
import { present } from "../../utils/present";
import { isWebAddress } from "../../webview/addresses";
import { ReturnPickupAddress } from "../ReturnPickupAddress";
import { ReturnProductDetails } from "../ReturnProductDetails";
import { ReturnsService } from "../ReturnsService";
import { returnWays } from "../returnWays";
import { AdditionalDetails } from "./AdditionalDetails";
import { LinkRow } from "./LinkRow";
import { PickupSection } from "./PickupSection";
import { ReasonSection } from "./ReasonSection";
import { SellerRow } from "./SellerRow";
import { styles } from "./styles";

export interface ReturnDetailsScreenProps extends ScreenProps {
  returnNumber: string;
  isTrackingAvailable?: boolean;
  onCancelReturn?: () => void;
  /** The customer has read the seller's messages. */
  resetMessagesCount?: () => void;
  headerSettings?: StoreInfo;
}

/** One return: how it stands, what was said about it, and what can still be done. */
export function ReturnDetailsScreen(props: ReturnDetailsScreenProps) {
  const { returnNumber, isTrackingAvailable, onCancelReturn } = props;
  const navigator = usePushOnce(props.navigator);
  const { data, screenState, message, load } = useRecord(ReturnsService.getSingleReturnDetails, returnNumber);
  const [isCancelling, setCancelling] = useState(false);
  const isSent = useRef(false);

  const cancelReturn = async () => {
    if (isSent.current) return;
    isSent.current = true;
    setCancelling(true);
    try {
      await ReturnsService.cancelReturn(returnNumber);
      void load();
      onCancelReturn?.();
    } catch (failure) {
      // The answer may be lost, or the driver may have been: what is shown is old in both cases.
      const now = await load(ScreenState.REFRESHING);
      if (now?.status?.code === ReturnItemStatuses.CANCELLED) onCancelReturn?.();
      else showGenericError(getDefaultApiError(failure));
    }
    isSent.current = false;
    setCancelling(false);
  };
  const onPressCancelReturn = () =>
    Alert.alert("", I18n.t("return_cancel_confirmation"), [
      { text: I18n.t("no"), style: "cancel" },
      { text: I18n.t("yes"), onPress: () => void cancelReturn() },
    ]);
  const showImageGallery = (images: readonly string[]) =>
    void navigator.showModal({
      screen: "zarn.ImageGalleryScreen",
      passProps: { images, currentSelected: 0, type: "" },
    });
  const resetMessagesCount = () => {
    void load(ScreenState.RELOADING);
    props.resetMessagesCount?.();
  };

  const renderDetails = () => {
    if (!data) return null;
    const { returnItemNr = returnNumber, productDetails, rtcAwbNr, creditNoteUrl = "" } = data;
    // Not every server says it of those that it has approved, too.
    const { isCancellable = data.status?.code === ReturnItemStatuses.SUBMITTED } = data;
    const hasCreditNote = isWebAddress(creditNoteUrl);
    const orderNumber = productDetails?.orderNr;
    return (
      <ScrollView offsetHeader="none" style={styles.screen} contentContainerStyle={styles.content}>
        <ReasonSection
          navigator={navigator}
          details={{ ...data, returnItemNr }}
          onPressImages={showImageGallery}
        />
        <ReturnProductDetails productDetails={productDetails} />
        <PickupSection
          pickupArranged={data.pickupArranged}
          openTrackingRequestTimeline={
            isTrackingAvailable
              ? () => returnWays.openTrackingRequestTimeline(navigator, returnItemNr)
              : undefined
          }
        />
        <ReturnPickupAddress pickupAddress={data.pickupAddress} />
        <View>
          <SellerRow
            unread={data.numberOfUnreadMessages}
            onPress={() => returnWays.showSellerMessages(navigator, returnItemNr, resetMessagesCount)}
            style={hasCreditNote ? styles.rowAbove : undefined}
          />
          {hasCreditNote ? (
            <LinkRow
              title={I18n.t("return_credit_note")}
              onPress={() => returnWays.showCreditNoteDocument(navigator, creditNoteUrl)}
            />
          ) : null}
        </View>
        <AdditionalDetails answers={present(data.answers)} />
        <View>
          {rtcAwbNr ? (
            <LinkRow
              title={I18n.t("return_track_shipment")}
              onPress={() => returnWays.trackShipment(navigator, rtcAwbNr, returnItemNr)}
            />
          ) : null}
          {orderNumber ? (
            <LinkRow
              title={I18n.t("return_view_order")}
              onPress={() => returnWays.showOrderDetails(navigator, orderNumber)}
            />
          ) : null}
          <LinkRow title={I18n.t("return_policy")} onPress={() => openWebPage(navigator, "/return-policy")} />
        </View>
        {isCancellable ? (
          <Button
            title={I18n.t("return_cancel")}
            isLoading={isCancelling}
            onPress={onPressCancelReturn}
            style={styles.cancel}
            textStyle={styles.cancelText}
          />
        ) : null}
      </ScrollView>
    );
  };
  return (
    <ScreenView style={styles.screen}>
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        renderLoader={() => <ProgressLoader offsetHeader="none" />}
        errorView={{ message, buttonAction: () => void load() }}
      >
        {renderDetails}
      </FeedbackView>
    </ScreenView>
  );
}
