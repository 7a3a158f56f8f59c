/*
 * Lets a customer ask to be told when a sold-out item is back. A press goes to
 * customerStatusHandler, which gets both the press itself and subscribe; subscribe reports the
 * wish, shows the button as loading and dispatches the request with a callback for each outcome.
 * Whether the item is already subscribed isn't kept here but read from the map in the props, so
 * the button changes once the parent passes a new map.
 */
import { useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { customerStatusHandler } from "../../account/customerStatusHandler";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { I18n } from "../../i18n/I18n";
import { PrimaryButton } from "../../kit/PrimaryButton";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppDispatch } from "../../store/AppHooks";
import { ThemeManager } from "../../theme/ThemeManager";
import { BackInStockSubscriptionActions } from "../BackInStockSubscriptionActions";
import type { BackInStockSubscriptionState } from "../backInStockSubscription";
import { barStyle } from "../barStyle";
import { styles } from "./styles";

interface Props {
  navigator: ScreenNavigator;
  /** What the customer waits for: one size, or the product. */
  sku: string;
  /** These tell the reports what was looked at. */
  skuConfig: string;
  /**
   * Where the offer code or the variant is missing, the report carries an empty text.
   */
  offerCode?: string;
  variant?: string;
  backInStockSubscriptionSkuMap: BackInStockSubscriptionState["skuListMap"];
  onSubscriptionSuccess: () => void;
  style?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
}

/** The foot of the page of something that is sold out. */
export function NotifyMe(props: Props) {
  const { navigator, sku, skuConfig, offerCode, variant, onSubscriptionSuccess } = props;
  const dispatch = useAppDispatch();
  const [onNotifyMeIsLoading, setLoading] = useState(false);
  // A sku that isn't in the map gives undefined, which counts as not subscribed and leaves the
  // button enabled.
  const isSubscribed = Boolean(props.backInStockSubscriptionSkuMap[sku]);

  const subscribe = () => {
    // Reported before the outcome is known, so requests that fail are counted too.
    AnalyticsZAT.track("sku_variant_notify_me", {
      sku,
      sku_config: skuConfig,
      ofc: offerCode ?? "",
      variant_type: variant ?? "",
    });
    // Only the two callbacks below end the loading, so each of them has to do it before anything
    // else.
    setLoading(true);
    const onSuccess = () => {
      setLoading(false);
      onSubscriptionSuccess();
    };
    // The button keeps its first title and can be pressed again, so the customer may simply retry
    // after the error message.
    const onFailure = (error: unknown) => {
      setLoading(false);
      showGenericError(getDefaultApiError(error));
    };
    dispatch(BackInStockSubscriptionActions.subscribe(sku, onSuccess, onFailure));
  };
  // Hands itself over along with subscribe, so that the handler can start the whole check again
  // and not just the request.
  const press = () => customerStatusHandler(navigator, press, subscribe);

  // The styles from the props come last in their lists and so win over the bar's and the button's
  // own.
  return (
    <View style={[styles.bar, barStyle(), props.style]}>
      <PrimaryButton
        title={I18n.t(isSubscribed ? "notify_me_button_success_title" : "notify_me")}
        disabled={isSubscribed}
        isLoading={onNotifyMeIsLoading}
        loaderColor={ThemeManager.colors.whiteColor()}
        onPress={press}
        style={[styles.button, isSubscribed && styles.subscribed, props.buttonStyle]}
        textStyle={[styles.text, isSubscribed && styles.subscribedText]}
      />
    </View>
  );
}
