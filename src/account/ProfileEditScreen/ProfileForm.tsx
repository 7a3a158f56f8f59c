/*
 * Draws the form for first name, last name and language, with a save button below the scrolling
 * fields. React Final Form holds the typed values and runs the name checks, whose result enables
 * or disables the button. Valid values go to the caller's onSubmit, and the caller reports back
 * through isLoading. The look of the fields depends on the marketplace.
 */
import { useContext, useState } from "react";
import { Field, Form } from "react-final-form";
import { I18n } from "../../i18n/I18n";
import { FormFocusManager } from "../../kit/FormFocusManager";
import { KeyboardAwareView } from "../../kit/KeyboardAwareView";
import { OptionField } from "../../kit/OptionField";
import { ScrollView } from "../../kit/ScrollView";
import { TextField } from "../../kit/TextField";
import { Validation } from "../../kit/Validation";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { formStyles } from "../EditFrame/formStyles";
import { SubmitButton } from "../EditFrame/SubmitButton";

export interface ProfileFormData {
  firstName: string;
  lastName: string;
  languageCode: string;
}

interface Props {
  navigator: ScreenNavigator;
  isLoading: boolean;
  /**
   * Parts may be missing; their fields then start out empty.
   */
  profile: Partial<ProfileFormData>;
  onSubmit: (profile: ProfileFormData) => void;
}

export function ProfileForm({ navigator, isLoading, profile, onSubmit }: Props) {
  const context = useContext(Marketplace.context);
  const look = Marketplace.getStylesFromContext(context, formStyles);
  // Created once in the state's initializer, so the same manager serves the fields across renders.
  const [focus] = useState(() => new FormFocusManager());
  // Both names share this setup. The third argument names the field that follows, so the first
  // name points to the last name, which has no successor.
  const field = (name: "firstName" | "lastName", title: string, next?: string) => (
    <Field
      name={name}
      component={TextField}
      validate={Validation.getNameError}
      title={I18n.t(title)}
      titleStyle={look.title}
      inputStyle={look.input}
      {...focus.add(name, next)}
    />
  );
  // The profile can change while the customer types, for instance when the store is refreshed.
  // With keepDirtyOnReinitialize a first name already changed to "Ana" survives that, while
  // untouched fields take the new values. A submit during a running save is dropped, because the
  // keyboard or a second press could otherwise start another.
  return (
    <Form<ProfileFormData>
      initialValues={profile}
      keepDirtyOnReinitialize
      onSubmit={(values) => (isLoading ? undefined : onSubmit(values))}
    >
      {({ handleSubmit, valid }) => (
        <KeyboardAwareView style={styles.form}>
          <ScrollView
            offsetHeader={context.isMoney() ? "none" : undefined}
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
            style={styles.clear}
            contentContainerStyle={look.content}
          >
            {field("firstName", "common_first_name", "lastName")}
            {field("lastName", "common_last_name")}
            <Field
              name="languageCode"
              component={OptionField}
              list={I18n.languages}
              itemIdKey="id"
              itemTextKey="label"
              title={I18n.t("receive_communication_in")}
              placeholder={I18n.t("receive_communication_in")}
              titleStyle={look.title}
              navigator={navigator}
            />
          </ScrollView>
          <SubmitButton
            title={I18n.t("save")}
            onPress={() => void handleSubmit()}
            isLoading={isLoading}
            disabled={!valid}
          />
        </KeyboardAwareView>
      )}
    </Form>
  );
}

const styles = StyleSheet.create({
  form: { flex: 1, paddingHorizontal: 0 },
  clear: { backgroundColor: "transparent" },
});
