import { View } from "react-native";
import { platform } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Loader } from "../../kit/Loader";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { WhenOnline } from "../../ordering/WhenOnline";
import { CvvInput } from "../../payment/CvvInput";
import { getPaymentMethodData } from "../../payment/getPaymentMethodData";
import { CardNumber } from "../../payment/SavedCards";
import type { SavedPaymentCard } from "../../payment/SavedPaymentCard";
import { useAppSelector } from "../../store/AppHooks";
import type { ScreenState } from "../../store/states";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import type { VIPOffer } from "../TouchpointPages";
import { useButton } from "./useButton";

/** Gets the server's words. */
type OnEnd = (title?: string, subTitle?: string) => void;

export interface VIPSubscriptionButtonProps extends VIPOffer {
  buttonTitle: string | undefined;
  navigator: ScreenNavigator;
  /** Without words where only the way to pay was changed. */
  onSuccess?: OnEnd;
  onFailure?: OnEnd;
  /** The screen keeps its content, beneath a loader, for as long as the button says `RELOADING`. */
  changeScreenState: (state: ScreenState) => void;
  /** Changes how the membership is paid, and subscribes to nothing. */
  isUpdatePayment?: boolean;
  /** Where the screen has them already. */
  cards?: readonly SavedPaymentCard[];
  preFilledCvv?: string;
  /** The event of each subscription that is sent off. */
  eventType?: string;
  /** The page that the customer has come from. */
  source?: string;
  footerNote?: string;
  /** It stands on the screen where the customer chooses how to pay. */
  isPaymentScreen?: boolean;
  disableDropdown?: boolean;
  hideCardInfo?: boolean;
  /** A card that the bank must agree to first is chosen on the next screen. */
  ignoreUnverifiedCards?: boolean;
  showArrow?: boolean;
  /** The offer was for who was here before, and another is on its way. */
  isOutdated?: boolean;
  /** Called before another screen opens. */
  closeOverlay?: () => void;
  /** Nothing is missing any more, and the customer is asked to press again. */
  onVerifyRequiredInfo?: () => void;
}

/** The one button that the membership is paid by, with what pays above it. */
export function VIPSubscriptionButton(props: VIPSubscriptionButtonProps) {
  const { buttonTitle, isPaymentScreen, disableDropdown, hideCardInfo, showArrow } = props;
  const button = useButton(props);
  const arrow = useAppSelector(({ customer }) => customer.loyalty?.banners?.misc?.arrowAnimation);
  const { choice, cvv, setCvv, isCodeWanted, isDisabled, isBusy, isMissing, press, showPaymentScreen } =
    button;
  const isHidden =
    hideCardInfo || (props.ignoreUnverifiedCards && !choice?.isProved) || (isMissing && !isPaymentScreen);
  const { VectorAnimation } = platform.views;
  return (
    <View style={styles.container}>
      {choice && !isHidden ? (
        <View style={styles.payment}>
          <Text allowFontScaling style={styles.label}>
            {I18n.t("payment_method")}
          </Text>
          <Touchable
            accessibilityLabel={undefined}
            disabled={disableDropdown}
            onPress={showPaymentScreen}
            style={styles.method}
          >
            {choice.card ? (
              <CardNumber card={choice.card} />
            ) : (
              <Image
                source={getPaymentMethodData(choice.paymentMethodCode).image()}
                accessibilityLabel={I18n.t("apple_pay")}
                resizeMode="contain"
                style={styles.wallet}
              />
            )}
            {disableDropdown ? null : (
              <Image source={ThemeManager.icons.chevronDown()} style={styles.chevron} />
            )}
          </Touchable>
          {isCodeWanted ? <CvvInput value={cvv} onChange={setCvv} brand={choice.card?.ccType} /> : null}
        </View>
      ) : null}
      <WhenOnline>
        <Touchable
          accessibilityLabel={buttonTitle}
          disabled={isDisabled}
          isBusy={isBusy}
          onPress={press}
          style={[styles.button, isDisabled && styles.disabled]}
        >
          {isBusy ? (
            <Loader size={30} color={ThemeManager.colors.whiteColor()} />
          ) : (
            <Text allowFontScaling style={styles.title}>
              {buttonTitle}
            </Text>
          )}
          {showArrow && arrow && !isBusy ? (
            <VectorAnimation
              source={{ uri: arrow }}
              autoPlay
              loop
              style={[styles.arrow, isDisabled && styles.dimmed]}
            />
          ) : null}
        </Touchable>
      </WhenOnline>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignSelf: "stretch", gap: 12 },
  payment: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 10, minHeight: 44 },
  label: { flexGrow: 1, fontSize: 14, color: "$steelColor" },
  method: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 44 },
  wallet: { width: 44, height: 24 },
  chevron: { width: 14, height: 14 },
  button: {
    minHeight: 48,
    alignItems: "center",
    justifyContent: "center",
    paddingVertical: 8,
    paddingHorizontal: 44,
    borderRadius: 8,
    backgroundColor: "$zarnBlack",
  },
  disabled: { backgroundColor: "$zarnGrey2" },
  title: {
    textAlign: "center",
    textTransform: "uppercase",
    fontSize: 14,
    fontWeight: "bold",
    color: "$whiteColor",
  },
  arrow: { position: "absolute", top: 11, end: 15, width: 26, height: 26 },
  dimmed: { opacity: 0.5 },
});
