/*
 * Shows a help page's buttons in a bar and reports presses to the caller, which decides what they
 * do. Buttons that couldn't work are dropped first, and without any left the bar itself
 * disappears.
 */
import { View } from "react-native";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { InstantOrderHelpCTATypes } from "../../instantConstants";
import type { InstantOrderHelpCTA } from "../InstantOrderHelpPageData";

interface Props {
  ctas: readonly InstantOrderHelpCTA[];
  /** Everything is chosen that the form asks for. */
  canSubmit: boolean;
  isSending: boolean;
  onPress: (cta: InstantOrderHelpCTA) => void;
}

const { SUBMIT_REFUND, CALL_DA } = InstantOrderHelpCTATypes;
const known: readonly string[] = Object.values(InstantOrderHelpCTATypes);

/** The ways on from a page of the help. The first one is what most customers want. */
export function CTAButtons({ ctas, canSubmit, isSending, onPress }: Props) {
  // A type outside InstantOrderHelpCTATypes is left out, and so is CALL_DA without a phone number.
  // This happens before the buttons are numbered: if the first of three is dropped, the second
  // becomes index 0 and gets the filled look. The refund button waits for canSubmit, the others
  // for the end of sending.
  const shown = ctas.filter(({ type, phone }) => known.includes(type) && (type !== CALL_DA || phone));
  if (shown.length === 0) return null;
  return (
    <View style={styles.area}>
      {shown.map((cta, index) => (
        <PrimaryButton
          key={`${cta.type}-${index}`}
          title={cta.title}
          isOutlined={index > 0}
          disabled={cta.type === SUBMIT_REFUND ? !canSubmit : isSending}
          isLoading={cta.type === SUBMIT_REFUND && isSending}
          onPress={() => onPress(cta)}
          style={styles.button}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  area: {
    gap: 10,
    padding: 16,
    paddingBottom: "$safeAreaBottomSpacing + 12",
    borderTopWidth: 1,
    borderTopColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
  button: { minHeight: 48, borderRadius: 4 },
});
