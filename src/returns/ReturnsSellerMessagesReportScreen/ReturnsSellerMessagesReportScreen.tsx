/*
 * Shows a sheet that first offers to report a conversation and, after a tap, turns into a form
 * with reasons and a note. The form loads the reasons, sends the report and calls back on success;
 * the sheet then closes and the conversation is loaded again. On failure the form stays open with
 * what was entered, so it can be sent once more.
 */
import { type ComponentRef, useRef, useState } from "react";
import { View } from "react-native";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { useAPI } from "../../api/useAPI";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { Image } from "../../kit/Image";
import { Overlay } from "../../kit/Overlay";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { RadioRow } from "../../kit/RadioRow";
import { Text } from "../../kit/Text";
import { TextInput } from "../../kit/TextInput";
import { Touchable } from "../../kit/Touchable";
import type { ScreenProps } from "../../navigation/screens";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { ReturnsService } from "../ReturnsService";
import { styles } from "./styles";

export interface ReturnsSellerMessagesReportScreenProps extends ScreenProps {
  /**
   * Goes to the server as returnItemNr.
   */
  returnNumber: string;
  reloadSellerMessages: () => void;
}

/** What can be done about a conversation: the customer may report it, and say why. */
export function ReturnsSellerMessagesReportScreen(props: ReturnsSellerMessagesReportScreenProps) {
  const { navigator, returnNumber, reloadSellerMessages } = props;
  // Gives the form's callback a hold on the sheet, so that it can be closed from outside its
  // children.
  const overlay = useRef<ComponentRef<typeof Overlay>>(null);
  // Nothing sets this back to false: the form stays until the sheet goes. ReportForm mounts only
  // after the tap, so its request for reasons isn't made just because the sheet was opened.
  const [isReporting, setReporting] = useState(false);
  return (
    <Overlay ref={overlay} navigator={navigator} shouldHandleKeyboard childrenContainerStyle={styles.sheet}>
      {() =>
        isReporting ? (
          <ReportForm
            returnNumber={returnNumber}
            onReport={() => {
              // The ref is null if the sheet has gone while the report was under way; closing is
              // then skipped, but the messages are still loaded again.
              overlay.current?.close();
              reloadSellerMessages();
            }}
          />
        ) : (
          <Touchable accessibilityLabel={undefined} onPress={() => setReporting(true)} style={styles.option}>
            <Image source={ThemeManager.icons.errorMessage()} style={styles.icon} />
            <Text style={styles.optionText}>{I18n.t("return_report_conversation")}</Text>
          </Touchable>
        )
      }
    </Overlay>
  );
}

/**
 * Holds what the customer has entered. It lives here and not in the sheet, so it begins empty each
 * time the form mounts.
 */
function ReportForm({ returnNumber, onReport }: { returnNumber: string; onReport: () => void }) {
  const [data, screenState, message, , reload] = useAPI(
    ReturnsService.getReportingMessagesReasonList,
    undefined,
  );
  // Empty means that no reason is chosen yet, which keeps the button disabled.
  const [reasonCode, setReasonCode] = useState("");
  // May stay empty: the button waits for a reason only.
  const [note, setNote] = useState("");
  const [isSending, setSending] = useState(false);
  // A ref beside the state, because it changes at once. Two quick taps could both run before the
  // next render and both see isSending as false; the second one finds this already true.
  const isSent = useRef(false);
  // Used as the visible heading and as the field's accessibility label, so the two can't drift
  // apart.
  const noteTitle = I18n.t("return_report_note");

  // After a success isSent stays true, so the same form can't send a second report while the sheet
  // is closing.
  const report = async () => {
    if (isSent.current) return;
    isSent.current = true;
    setSending(true);
    try {
      await ReturnsService.createMessageReport({ returnItemNr: returnNumber, reasonCode, note });
      onReport();
    } catch (failure) {
      // Both are undone on failure: without the first, another try would return at once, and
      // without the second the button would go on loading.
      isSent.current = false;
      setSending(false);
      showGenericError(getDefaultApiError(failure));
    }
  };
  // The title shows in any state, while the reasons, the note and the button wait inside
  // FeedbackView. The note field is limited to 1000 characters.
  return (
    <View style={styles.form}>
      <Text accessibilityRole="header" style={styles.title}>
        {I18n.t("return_report_title")}
      </Text>
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        errorView={{ message, buttonAction: () => void reload() }}
      >
        {() => (
          <>
            <View role="radiogroup" aria-label={I18n.t("return_report_title")}>
              {present(data?.reasons).map(({ code, name }) => (
                <RadioRow
                  key={code}
                  title={name}
                  isSelected={code === reasonCode}
                  onPress={() => setReasonCode(code)}
                />
              ))}
            </View>
            <Text style={styles.noteTitle}>{noteTitle}</Text>
            <TextInput
              accessibilityLabel={noteTitle}
              multiline
              maxLength={1000}
              value={note}
              onChangeText={setNote}
              style={styles.note}
            />
            <PrimaryButton
              title={I18n.t("return_report_button")}
              disabled={!reasonCode}
              isLoading={isSending}
              onPress={report}
              style={[styles.button, !reasonCode && styles.disabledButton]}
              textStyle={reasonCode ? undefined : styles.disabledButtonText}
            />
          </>
        )}
      </FeedbackView>
    </View>
  );
}
