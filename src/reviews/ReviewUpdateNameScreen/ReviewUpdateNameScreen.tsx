/*
 * Asks for a display name in a sheet and hands it to the caller through onChangeName; nothing is
 * stored here. The form starts from displayName, validate holds back the submit while the name is
 * empty or too long, and save passes the name on and then closes the sheet.
 */
import { Field, Form } from "react-final-form";
import { View } from "react-native";
import { SafeArea } from "../../device/SafeArea";
import { I18n } from "../../i18n/I18n";
import { FormSubmitButton } from "../../kit/FormSubmitButton";
import { Overlay, useSheet } from "../../kit/Overlay";
import { Text } from "../../kit/Text";
import { TextField } from "../../kit/TextField";
import { Validation } from "../../kit/Validation";
import type { ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";

export interface ReviewUpdateNameScreenProps extends ScreenProps {
  displayName?: string;
  onChangeName: (name: string) => void;
}

interface Values {
  /**
   * Optional, because react-final-form by default keeps a field that has been emptied as undefined
   * rather than as an empty string.
   */
  name?: string;
}

const longestName = 100;

/**
 * A name key whose value is undefined counts as no error for react-final-form. The length is
 * looked at only when the check for emptiness gives null or undefined, so one message is shown at
 * a time.
 */
const validate = ({ name }: Values) => ({
  name: Validation.getEmptyError(name) ?? Validation.getMaxLengthError(name, longestName),
});

/** The name that others see with a review. */
export function ReviewUpdateNameScreen({
  navigator,
  displayName,
  onChangeName,
}: ReviewUpdateNameScreenProps) {
  const { sheet, close } = useSheet();
  const save = ({ name = "" }: Values) => {
    onChangeName(name);
    close();
  };
  return (
    <Overlay
      {...sheet}
      navigator={navigator}
      shouldHandleKeyboard
      accessibilityLabel={I18n.t("display_name_title")}
    >
      {() => (
        <Form<Values> initialValues={{ name: displayName }} validate={validate} onSubmit={save}>
          {() => (
            <View style={styles.content}>
              <Field
                name="name"
                component={TextField}
                title={I18n.t("display_name_title")}
                autoCorrect
                autoCapitalize="sentences"
              />
              <Text style={styles.text}>{I18n.t("display_name_description")}</Text>
              <FormSubmitButton title={I18n.t("save_display_name")} />
            </View>
          )}
        </Form>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  content: {
    gap: 14,
    padding: "$edgeSpacing",
    paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : "$edgeSpacing"),
  },
  text: { color: "$steelColor" },
});
