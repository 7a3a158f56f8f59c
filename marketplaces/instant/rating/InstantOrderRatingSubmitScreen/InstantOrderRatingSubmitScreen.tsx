/*
 * Loads the rating form of an order and hands it to RatingForm. The outer component holds the way
 * out: the close button, the back key and the customer wrapper share one leave function. The inner
 * one holds the request and shows its progress, its error with a retry, or the form. RatingForm is
 * mounted only once the record is there, which it needs because its state starts from that record.
 */
import { Keyboard, View } from "react-native";
import { useRecord } from "../../../../src/api/useRecord";
import { I18n } from "../../../../src/i18n/I18n";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { Image } from "../../../../src/kit/Image";
import { ScreenView } from "../../../../src/kit/ScreenView";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { useBackKey } from "../../../../src/navigation/useBackKey";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { OfInstantCustomer } from "../../OfInstantCustomer";
import { InstantOrderService } from "../../orders/InstantOrderService";
import type { InstantOrderRatingCallout, InstantOrderRatingSuccessConfig } from "../InstantOrderRatingData";
import { RatingForm } from "./RatingForm";

export interface InstantOrderRatingSubmitScreenProps extends ScreenProps {
  orderNumber: string;
  /** Where the customer comes from, as events name it. */
  location: string;
  /** The star that led here. */
  selectedRating?: number;
  /** What the customer was asked with. */
  ratingConf?: InstantOrderRatingCallout;
  /** The rating that was given is to be changed. */
  isEditing?: boolean;
  /**
   * Comes even when the customer has closed the form before the answer arrived, so the receiver
   * has to check whether it may still open something.
   */
  onRatingSubmitSuccess?: (overlayConfig: InstantOrderRatingSuccessConfig) => void;
  /** The customer has left without rating. */
  onModalClose?: () => void;
}

/**
 * Stands outside the components so that useRecord is given the same function at every render, and
 * only the order number varies.
 */
const fetchForm = (orderNr: string) => InstantOrderService.getRating({ orderNr });

/** What the customer has to say about an order. */
export function InstantOrderRatingSubmitScreen(props: InstantOrderRatingSubmitScreenProps) {
  const { navigator, onModalClose } = props;
  // The caller hears of it first, then the keyboard goes, then the modal. A rating already on its
  // way isn't called back by this.
  const leave = () => {
    onModalClose?.();
    Keyboard.dismiss();
    void navigator.dismissModal();
  };
  useBackKey(leave);
  return (
    <OfInstantCustomer navigator={navigator} onClose={leave}>
      <Rating {...props} leave={leave} />
    </OfInstantCustomer>
  );
}

/**
 * As a child of OfInstantCustomer it asks for the record only once the wrapper renders it. Taking
 * leave out of the props keeps it from RatingForm.
 */
function Rating({ leave, ...props }: InstantOrderRatingSubmitScreenProps & { leave: () => void }) {
  const { data: form, screenState, message, load } = useRecord(fetchForm, props.orderNumber);
  return (
    <ScreenView offsetHeader="statusbar" style={styles.screen}>
      <View style={styles.header}>
        <Touchable accessibilityLabel={I18n.t("close")} onPress={leave} style={styles.close}>
          <Image source={ThemeManager.icons.instantModalClose()} style={styles.icon} />
        </Touchable>
      </View>
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        errorView={{ message, buttonText: I18n.t("retry"), buttonAction: () => void load() }}
      >
        {() => (form ? <RatingForm {...props} form={form} /> : null)}
      </FeedbackView>
    </ScreenView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: "$whiteColor" },
  header: { alignItems: "flex-end", paddingHorizontal: 8 },
  close: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  icon: { width: 20, height: 20 },
});
