/*
 * Lets the customer choose a reason and cancels the order with it. A chosen row sets the reason's
 * code, which enables the button; the button sends the request, and only a success tells the
 * opener and closes the sheet. A failure is shown while the sheet stays open with the same choice,
 * ready for another try.
 */
import { useRef, useState } from "react";
import { ScrollView } from "react-native";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../../src/api/showGenericError";
import { untilAnswered } from "../../../../src/api/untilAnswered";
import { I18n } from "../../../../src/i18n/I18n";
import { Overlay, useSheet } from "../../../../src/kit/Overlay";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { RadioRow } from "../../../../src/kit/RadioRow";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { present } from "../../../../src/utils/present";
import { InstantOrderService } from "../../orders/InstantOrderService";
import { sheetStyles } from "../../orders/sheetStyles";
import type { InstantOrderTrackingData } from "../InstantOrderTrackingData";

export interface InstantCancelOrderScreenProps extends ScreenProps {
  orderNr: string;
  /**
   * The code of a reason is what gets sent, its text what is shown. Without a row to press the
   * button stays disabled.
   */
  cancelationReasons?: InstantOrderTrackingData["cancelationReasons"];
  cancelationMessage?: string;
  onCancelOrderSuccess?: () => void;
}

/** Takes an order back, and asks why. */
export function InstantCancelOrderScreen(props: InstantCancelOrderScreenProps) {
  const { navigator, orderNr, cancelationReasons, cancelationMessage, onCancelOrderSuccess } = props;
  const { sheet, close } = useSheet();
  // Empty means that nothing is chosen, which disables the button.
  const [reasonCode, setReasonCode] = useState("");
  const [isLoading, setLoading] = useState(false);
  // Stands beside `isLoading` because state changes only with the next render: a second press
  // before that would still see false, whereas the ref is already true.
  const isBusy = useRef(false);

  const cancel = async () => {
    if (isBusy.current) return;
    isBusy.current = true;
    setLoading(true);
    try {
      // Asks again if the answer gets lost, so the same cancellation may reach the server more
      // than once. The rows are disabled meanwhile, which keeps the shown reason the one that was
      // sent.
      await untilAnswered(() => InstantOrderService.cancelOrder({ orderNr, reasonCode }));
      // Reached only once the server has accepted. The opener hears of it before the sheet begins
      // to close.
      onCancelOrderSuccess?.();
      close();
    } catch (failure) {
      showGenericError(getDefaultApiError(failure));
    }
    // Runs after a failure too, since the catch doesn't rethrow; otherwise the button would stay
    // blocked after a refusal.
    isBusy.current = false;
    setLoading(false);
  };
  return (
    <Overlay scrollsItself {...sheet} navigator={navigator} contentContainerStyle={sheetStyles.content}>
      {() => (
        <>
          <Text allowFontScaling accessibilityRole="header" style={sheetStyles.heading}>
            {I18n.t("instant_select_cancelation_reason")}
          </Text>
          <ScrollView
            accessibilityRole="radiogroup"
            showsVerticalScrollIndicator={false}
            style={styles.reasons}
          >
            {present(cancelationReasons).map(({ code, desc }) => (
              <RadioRow
                key={code}
                title={desc}
                isSelected={code === reasonCode}
                disabled={isLoading}
                onPress={() => setReasonCode(code)}
                style={styles.reason}
              />
            ))}
          </ScrollView>
          {cancelationMessage ? (
            <Text allowFontScaling style={[sheetStyles.text, styles.message]}>
              {cancelationMessage}
            </Text>
          ) : null}
          <PrimaryButton
            title={I18n.t("instant_confirm_cancel")}
            disabled={!reasonCode}
            isLoading={isLoading}
            onPress={() => void cancel()}
            style={sheetStyles.button}
          />
        </>
      )}
    </Overlay>
  );
}

/**
 * A short list takes just its own height. A long one stops at 0.6 of the screen's, 480 of 800, and
 * scrolls within that, which leaves room for the message and the button below.
 */
const styles = StyleSheet.create({
  reasons: { flexGrow: 0, maxHeight: "$screenHeight * 0.6" },
  reason: { minHeight: "$listItemHeight" },
  message: { paddingTop: 14, borderTopWidth: 1, borderTopColor: "$borderColor" },
});
