/*
 * Lets a customer delete the account after picking a reason and agreeing to the terms. useAPI runs
 * loadConfig, and its state and message go to FeedbackView, with reload behind the button of the
 * error view. The reason and the agreement are held here and handed down, so the child components
 * only report presses. Both decide whether the button is enabled, and confirm then dispatches the
 * deletion with the code of the reason.
 */
import { useEffect, useState } from "react";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { useAPI } from "../../api/useAPI";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useAppDispatch } from "../../store/AppHooks";
import { present } from "../../utils/present";
import { presentTexts } from "../../utils/presentTexts";
import { CustomerActions } from "../CustomerActions";
import { CustomerService, type DeactivationReason } from "../CustomerService";
import { ReasonSelector } from "./ReasonSelector";
import { styles } from "./styles";
import { Agreement, Terms } from "./Terms";

/**
 * Stands outside the component so that useAPI gets the same function on every render.
 */
const loadConfig = async () => {
  const { data } = await CustomerService.getDeactivationConfig();
  // An answer without its inner data becomes a failure here, rather than a form with no reasons to
  // pick and no terms to read.
  if (!data?.data) throw new Error("The answer holds no terms");
  return { data: data.data };
};

/** The customer leaves for good: why, under which terms, and are they sure. */
export const AccountDeletionScreen: ScreenComponent = ({ navigator }: ScreenProps) => {
  const dispatch = useAppDispatch();
  const [config, state, message, , reload] = useAPI(loadConfig, undefined);
  const [selectedReason, setSelectedReason] = useState<DeactivationReason>();
  const [termsAgreed, setTermsAgreed] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  useEffect(() => AnalyticsZAT.track("deactivate_viewed"), []);

  // Undefined until a reason is picked, which keeps the button disabled and makes confirm return
  // at once.
  const reasonCode = selectedReason?.reasonCode;
  const confirm = () => {
    if (!reasonCode) return;
    setIsLoading(true);
    // Goes along with the action to be called with an error: it stops the spinner, and the reason
    // and agreement stay as they were for another try.
    const stay = (error: unknown) => {
      setIsLoading(false);
      showGenericError(getDefaultApiError(error));
    };
    dispatch(CustomerActions.deleteAccount(reasonCode, stay));
    // Sent without waiting for the outcome of the dispatch, so it counts attempts and not finished
    // deletions.
    AnalyticsZAT.track("deactivate_submit", { dr: selectedReason });
  };
  const text = I18n.t("delete_account");
  // The heading and the button share this title, in capitals everywhere but in food.
  const title = Marketplace.isFood() ? text : text.toUpperCase();
  return (
    <FeedbackView state={state} errorView={{ message, buttonAction: () => void reload() }}>
      {() => (
        <>
          <ScrollView contentContainerStyle={styles.content}>
            <Text allowFontScaling accessibilityRole="header" style={styles.title}>
              {title}
            </Text>
            <ReasonSelector
              navigator={navigator}
              reasons={present(config?.accountDeactivationReasons)}
              selectedReason={selectedReason}
              onSelect={setSelectedReason}
            />
            <Terms
              navigator={navigator}
              subtext={config?.accountDeactivationTandCSubtext}
              terms={presentTexts(config?.accountDeactivationTandC)}
            />
            <Agreement isAgreed={termsAgreed} onPress={() => setTermsAgreed(!termsAgreed)} />
            <Text allowFontScaling style={styles.label}>
              {I18n.t("account_deleted_warning")}
            </Text>
          </ScrollView>
          <PrimaryButton
            title={title}
            onPress={confirm}
            isLoading={isLoading}
            disabled={!termsAgreed || !reasonCode}
            style={styles.confirm}
          />
        </>
      )}
    </FeedbackView>
  );
};
