/*
 * Lets the customer choose plans for an offer and sends the choice to the cart in one request.
 * DigitalAttach writes the choice into selectedAttachments, the button calls attach, and the
 * answer arrives in onDone, which ends the loader, passes the choice on and closes the modals.
 * screenState has two tasks: it drives FeedbackView and it keeps a second press from sending the
 * request again.
 */
import { useState } from "react";
import { View } from "react-native";
import { platform } from "../../../platform";
import { CartActions } from "../../cart/CartActions";
import { SafeArea } from "../../device/SafeArea";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ScrollView } from "../../kit/ScrollView";
import type { ScreenProps } from "../../navigation/screens";
import { useAppDispatch } from "../../store/AppHooks";
import { ScreenState } from "../../store/states";
import { StyleSheet } from "../../theme/StyleSheet";
import { useNewest } from "../../utils/useNewest";
import { DigitalAttach } from "../blocks/DigitalAttach";
import type { Attachments, SelectedAttachments } from "../ProductDetailData";

export interface DigitalAttachScreenProps extends ScreenProps {
  attachments?: Attachments;
  /** Of the offer in the cart that the plans are for. */
  offerCode: string;
  /**
   * Called after a successful request and before the modals close, also when the customer has left
   * the screen in the meantime.
   */
  onApplyAttachments?: (selected: SelectedAttachments) => void;
}

/** Adds plans to what is in the cart already. */
export function DigitalAttachScreen(props: DigitalAttachScreenProps) {
  const { navigator, attachments, offerCode, onApplyAttachments } = props;
  const dispatch = useAppDispatch();
  const begin = useNewest();
  const [selectedAttachments, setSelectedAttachments] = useState<SelectedAttachments>({});
  const [screenState, setScreenState] = useState<ScreenState>(ScreenState.SUCCESS);
  // The request carries the chosen values without their keys. An empty choice gives an empty list,
  // which disables the button.
  const plans = Object.values(selectedAttachments);

  const attach = () => {
    // The button keeps the focus beneath the loader.
    if (screenState === ScreenState.RELOADING) return;
    // Taken at the start of the request and asked when the answer comes; it guards the closing of
    // the modals and nothing else.
    const isOpen = begin();
    // Has to come before the dispatch: should onDone run at once, its SUCCESS would otherwise be
    // overwritten and the loader would stay.
    setScreenState(ScreenState.RELOADING);
    // A failure goes back to SUCCESS as well. The plans then show again with the choice intact,
    // and the button can be pressed once more.
    const onDone = (isAttached?: true) => {
      setScreenState(ScreenState.SUCCESS);
      if (!isAttached) return;
      // This is the choice from the render in which the button was pressed, the same one that
      // plans was made from. The caller therefore hears what was really sent.
      onApplyAttachments?.(selectedAttachments);
      // Who left before the answer came may have opened something else.
      if (isOpen()) void platform.navigation.dismissAllModals();
    };
    dispatch(CartActions.attachDigitalAttachments(offerCode, { attachments: plans }, onDone));
  };
  return (
    <View style={styles.screen}>
      <FeedbackView state={screenState}>
        {() => (
          <>
            <ScrollView showsVerticalScrollIndicator={false} style={styles.plans}>
              <DigitalAttach
                attachments={attachments}
                offerCode={offerCode}
                selectedAttachments={selectedAttachments}
                onSelectAttachment={setSelectedAttachments}
                navigator={navigator}
                style={styles.chooser}
              />
            </ScrollView>
            <View style={styles.foot}>
              <PrimaryButton
                title={I18n.t("continue").toUpperCase()}
                disabled={plans.length === 0}
                onPress={attach}
              />
            </View>
          </>
        )}
      </FeedbackView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "$lightGrayColor" },
  plans: { backgroundColor: "transparent" },
  chooser: { backgroundColor: "transparent" },
  foot: {
    paddingHorizontal: "$edgeSpacing",
    paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : 15),
  },
});
