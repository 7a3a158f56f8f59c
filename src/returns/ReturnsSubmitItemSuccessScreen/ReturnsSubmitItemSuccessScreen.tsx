/*
 * Confirms a filed return and offers two ways out of the modal. The props carry everything on
 * display, so no request is made here, and the only state is whether the policy section is
 * unfolded. The footer button just dismisses the modal, while the details link dismisses it and
 * then opens the new return on the navigator of the returns list. That second path depends on its
 * order: the modal has to be gone before the push.
 */
import { useState } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Collapsible } from "../../kit/Collapsible";
import { Image } from "../../kit/Image";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useNoWayBack } from "../../navigation/useNoWayBack";
import { ThemeManager } from "../../theme/ThemeManager";
import { leftToRight } from "../../utils/leftToRight";
import { presentTexts } from "../../utils/presentTexts";
import { BulletLine } from "../BulletLine";
import type { ReturnPolicy, ReturnProduct, ReturnReason } from "../ReturnData";
import { ReturnProductDetails } from "../ReturnProductDetails";
import { returnWays } from "../returnWays";
import { styles } from "./styles";

export interface ReturnsSubmitItemSuccessScreenProps extends ScreenProps {
  /**
   * Shown in the text after passing through leftToRight, and handed on unchanged as the
   * returnNumber of the details screen.
   */
  returnItemNumber: string;
  productDetails: ReturnProduct | undefined;
  /**
   * Without a policy the whole folding section is left out, its header included.
   */
  policy: ReturnPolicy | undefined;
  /**
   * When undefined, the reason heading still stands, with an empty text below it.
   */
  selectedReason: ReturnReason | undefined;
  /**
   * The details are pushed here and not on the screen's own navigator, which belongs to the modal
   * that has just been dismissed.
   */
  returnsListScreenNavigator: ScreenNavigator;
  isTrackingAvailable?: boolean;
  /** The list of returns is no longer right. */
  onReturnChange?: () => void;
}

/** The return is filed. The buttons lead back to the returns, never to the form. */
export const ReturnsSubmitItemSuccessScreen: ScreenComponent<ReturnsSubmitItemSuccessScreenProps> = (
  props,
) => {
  const { navigator, returnItemNumber, productDetails, policy, selectedReason } = props;
  // The policy starts folded; the same flag drives the Collapsible, aria-expanded and the turn of
  // the arrow, so the three can't disagree.
  const [isPolicyOpen, setPolicyOpen] = useState(false);
  useNoWayBack();

  const showDetails = async () => {
    // Awaited so that the push below starts only once the dismissal has finished; if the dismissal
    // rejects, no details are opened.
    await navigator.dismissModal();
    // One callback serves two events: a cancelled return and messages that were read both go to
    // onReturnChange.
    returnWays.showReturnDetailsScreen(props.returnsListScreenNavigator, {
      returnNumber: returnItemNumber,
      isTrackingAvailable: props.isTrackingAvailable,
      onCancelReturn: props.onReturnChange,
      resetMessagesCount: props.onReturnChange,
    });
  };
  const { checkCircle, arrowDown } = ThemeManager.icons;
  return (
    <View style={styles.screen}>
      <ScrollView offsetHeader="statusbar" contentContainerStyle={styles.content} style={styles.screen}>
        <View style={styles.top}>
          <Image source={checkCircle()} style={styles.successIcon} />
          <Text accessibilityRole="header" style={styles.title}>
            {I18n.t("return_submit_success_title")}
          </Text>
          <Text style={styles.text}>
            {I18n.t("return_submit_success_text", { number: leftToRight(returnItemNumber) })}
          </Text>
        </View>
        <ReturnProductDetails productDetails={productDetails} />
        <View style={styles.section}>
          <Text style={styles.sectionTitle}>{I18n.t("return_reason")}</Text>
          <Text style={styles.text}>{selectedReason?.name}</Text>
          <Touchable accessibilityLabel={undefined} onPress={showDetails} style={styles.details}>
            <Text style={styles.link}>{I18n.t("return_more_details")}</Text>
          </Touchable>
        </View>
        {policy ? (
          <View style={styles.section}>
            <Touchable
              accessibilityLabel={undefined}
              aria-expanded={isPolicyOpen}
              onPress={() => setPolicyOpen(!isPolicyOpen)}
              style={styles.policyHeader}
            >
              <Text style={styles.policyTitle}>{I18n.t("return_policy_header")}</Text>
              <Image source={arrowDown()} style={[styles.arrow, isPolicyOpen && styles.openArrow]} />
            </Touchable>
            <Collapsible isCollapsed={!isPolicyOpen}>
              <Text style={styles.text}>{policy.title}</Text>
              {presentTexts(policy.desc).map((line) => (
                <BulletLine key={line} text={line} />
              ))}
            </Collapsible>
          </View>
        ) : null}
      </ScrollView>
      <View style={styles.footer}>
        <PrimaryButton
          title={I18n.t("return_submit_success_button")}
          onPress={() => void navigator.dismissModal()}
        />
      </View>
    </View>
  );
};

// Turns off the swipe back and hides the top bar with its back button. Together with useNoWayBack
// this leaves the two buttons of the screen as the ways on.
ReturnsSubmitItemSuccessScreen.options = () => ({ popGesture: false, topBar: { visible: false } });
