/*
 * Asks for the reasons behind a delivery's stars in a sheet that holds a small form of its own. It
 * ends in one of three ways: `submit` hands over the reasons, giving up calls `onDismiss`, and
 * going without either calls `onClose` on unmounting. The `onGone` ref keeps these apart, because
 * the first two empty it before they report. The caller's form is not touched from here; it hears
 * of the outcome through the callbacks.
 */
import { useEffect, useRef } from "react";
import { Form } from "react-final-form";
import { Alert, ScrollView } from "react-native";
import { SafeArea } from "../../device/SafeArea";
import { I18n } from "../../i18n/I18n";
import { FormSubmitButton } from "../../kit/FormSubmitButton";
import { Image } from "../../kit/Image";
import { Overlay, useSheet } from "../../kit/Overlay";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { FormReasonPillsField } from "../FormReasonPillsField";
import type { DeliveryReasonTag, DeliveryReview } from "../ReviewRecords";

/**
 * Makes the reasons a must in the form's values, so that validation and `submit` can read them
 * without a check for undefined.
 */
type Values = Required<Pick<DeliveryReview, "tags">>;

export interface DeliverySelectRatingReasonsScreenProps extends ScreenProps {
  /**
   * The reasons on offer, already narrowed by the caller to the side the stars are on.
   */
  tags: readonly DeliveryReasonTag[];
  /**
   * Also the measure of change: the form is dirty when its choice differs from this one.
   */
  selectedTags: readonly string[];
  popupTitle?: string;
  /** Without a reason the stars don't count. */
  isCommentRequired?: boolean;
  /**
   * Gets the values of the reasons, such as "kind", not their titles, and is called before the
   * sheet closes.
   */
  onSubmit: (tags: readonly string[]) => void;
  /** The customer has given up what they had begun. */
  onDismiss?: () => void;
  /** The sheet has gone with nothing said: the customer has changed nothing, or a link has closed it. */
  onClose?: () => void;
}

/**
 * An empty choice gets an error and is not submitted, even where no reason is required; `["kind"]`
 * gives no error and passes.
 */
const required = ({ tags }: Values) => (tags.length > 0 ? {} : { tags: "none" });

/** Why a delivery got its stars. */
export function DeliverySelectRatingReasonsScreen(props: DeliverySelectRatingReasonsScreenProps) {
  const { navigator, tags, selectedTags, popupTitle, isCommentRequired, onSubmit, onDismiss, onClose } =
    props;
  const { sheet, close } = useSheet();
  // Holds the `onClose` of the first render until an answer empties it. A ref is used so that the
  // cleanup below reads what is there at the end.
  const onGone = useRef(onClose);
  // The empty list of dependencies makes the cleanup run on unmounting and not between renders, so
  // it also covers a sheet that was closed from outside.
  useEffect(() => () => onGone.current?.(), []);
  const submit = (values: Values) => {
    // Must come before `close`, since the unmounting that follows would otherwise report an
    // answered sheet as one left without a word.
    onGone.current = undefined;
    onSubmit(values.tags);
    close();
  };
  // With "kind" chosen before and still chosen, an optional sheet closes at once. A changed
  // choice, or a sheet that requires a reason, asks first, because leaving then loses something.
  const leave = (isChanged: boolean) => {
    if (!isChanged && !isCommentRequired) {
      // `onGone` is left in place here, so `onClose` follows when the sheet unmounts.
      close();
      return;
    }
    // Runs once leaving is confirmed. It empties `onGone` like `submit` does, so that `onDismiss`
    // is not followed by `onClose`.
    const giveUp = () => {
      onGone.current = undefined;
      onDismiss?.();
      close();
    };
    // Cancel has no handler of its own: the alert goes, and the sheet stays with its choice as it
    // was.
    Alert.alert(I18n.t("unsaved_review_changes_title"), I18n.t("unsaved_review_changes_message"), [
      { text: I18n.t("alert_leave"), style: "destructive", onPress: giveUp },
      { text: I18n.t("alert_cancel"), style: "cancel" },
    ]);
  };
  return (
    <Overlay
      scrollsItself
      {...sheet}
      navigator={navigator}
      hideCloseButton
      canBeClosed={false}
      animationArbitraryHeight={900}
      accessibilityLabel={popupTitle}
      contentContainerStyle={styles.sheet}
    >
      {() => (
        <Form<Values> initialValues={{ tags: selectedTags }} validate={required} onSubmit={submit}>
          {({ dirty }) => (
            <>
              <Touchable
                accessibilityLabel={I18n.t("close")}
                onPress={() => leave(Boolean(dirty))}
                style={styles.close}
              >
                <Image source={ThemeManager.icons.closeOverlay()} style={styles.closeIcon} />
              </Touchable>
              <ScrollView contentContainerStyle={styles.content}>
                <Text accessibilityRole="header" style={styles.title}>
                  {popupTitle}
                </Text>
                <FormReasonPillsField id="tags" pillsData={tags} scrollView={false} />
                <FormSubmitButton title={I18n.t("submit_review")} />
              </ScrollView>
            </>
          )}
        </Form>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  /** The close button stands on its edge. */
  sheet: { overflow: "visible" },
  content: {
    gap: 20,
    padding: "$edgeSpacing",
    paddingTop: 28,
    // A function, so the safe area is not asked about while the module is still loading.
    paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : "$edgeSpacing"),
  },
  close: {
    position: "absolute",
    zIndex: 1,
    top: -18,
    end: 30,
    width: 37,
    height: 37,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 19,
    backgroundColor: "$whiteColor",
  },
  closeIcon: { width: 24, height: 24, tintColor: "$blackColor" },
  title: { fontSize: 18, fontWeight: "bold" },
});
