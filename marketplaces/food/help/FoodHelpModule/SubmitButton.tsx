/*
 * Draws the button that sends the form and keeps it from sending twice. A press passes the
 * module's link to onPress and shows the loading state until that promise settles.
 */
import { useRef, useState } from "react";
import { View } from "react-native";
import { SafeArea } from "../../../../src/device/SafeArea";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { sheetStyles } from "../../menu/sheetStyles";
import type { FoodHelpModuleData } from "../FoodHelpPageData";

interface Props {
  data: FoodHelpModuleData;
  onPress: (link: string) => Promise<void>;
  isFormValid: boolean;
}

/** Sends the complaint, once at a time. */
export function SubmitButton({ data, onPress, isFormValid }: Props) {
  const { text, link = "", displayDetails } = data;
  // A ref changes at once, while state is only seen after the next render. Two presses before that
  // render would both find isLoading false, but the second one finds this true.
  const isBusy = useRef(false);
  const [isLoading, setLoading] = useState(false);

  const onPressHandler = async () => {
    if (isBusy.current) return;
    isBusy.current = true;
    setLoading(true);
    // The promise has to resolve even when sending fails, since the two resets below run only
    // then.
    await onPress(link);
    isBusy.current = false;
    setLoading(false);
  };
  return (
    <View style={displayDetails?.isSticky ? styles.sticky : styles.inline}>
      <PrimaryButton
        title={text}
        onPress={() => void onPressHandler()}
        disabled={!isFormValid}
        isLoading={isLoading}
        isOutlined={displayDetails?.isSecondary}
        style={sheetStyles.primary}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  inline: { paddingHorizontal: "$edgeSpacing" },
  sticky: {
    paddingTop: 12,
    paddingHorizontal: "$edgeSpacing",
    // The phone's own edge keeps it clear where there is one.
    paddingBottom: () => (SafeArea.isRequired() ? 0 : 15),
    borderTopWidth: 1,
    borderColor: "$foodBrightGray",
  },
});
