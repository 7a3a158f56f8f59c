/*
 * Lets a customer edit name, gender, birthday and nationality in one form, with the e-mail shown
 * but kept out of what is saved. The stored profile seeds the form, and edits stay in the form's
 * own values until the save button hands them to `onSubmit`. The names are form fields, while the
 * birthday and nationality rows read `values` and write back through `form.change`. Saving needs
 * valid names and does nothing while `isLoading`.
 */
import { Field, Form } from "react-final-form";
import { Keyboard, View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { FormRadio } from "../../kit/FormRadio";
import { KeyboardAwareView } from "../../kit/KeyboardAwareView";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import { Validation } from "../../kit/Validation";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { NationalityList } from "../CustomerService";
import { BirthdayRow } from "./BirthdayRow";
import { ChoiceRow } from "./ChoiceRow";
import { styles } from "./styles";
import { TextFieldWithPencilIcon } from "./TextFieldWithPencilIcon";

export interface ProfileValues {
  firstName?: string;
  lastName?: string;
  /** "YYYY-MM-DD". */
  birthday?: string;
  gender?: string;
  nationality?: string;
}

export interface ProfileFormV2Props {
  navigator: ScreenNavigator;
  isLoading: boolean;
  profile: ProfileValues & { email?: string };
  /**
   * While this is null no country name can be looked up, so the nationality row gets its
   * placeholder and no value.
   */
  countries: NationalityList | null;
  trackingParams?: Readonly<Record<string, string | undefined>>;
  /**
   * Receives the form's values whole, not just the changed ones.
   */
  onSubmit: (profile: ProfileValues) => void;
}

const names = [
  ["firstName", "common_first_name"],
  ["lastName", "common_last_name"],
] as const;
const genders = [
  ["F", "gender_female"],
  ["M", "gender_male"],
] as const;

export function ProfileFormV2(props: ProfileFormV2Props) {
  const { navigator, isLoading, profile, countries, trackingParams, onSubmit } = props;
  const { firstName, lastName, birthday, gender, nationality, email } = profile;

  // Opens the country list over the form. The callback takes a name and a code but passes on the
  // code alone: that is what the form stores, and the row finds the name again in `countries`.
  const chooseNationality = (selectedCountryCode: string | undefined, choose: (code: string) => void) => {
    Keyboard.dismiss();
    // `sub_header` comes after the spread, so it wins over one in `trackingParams`.
    AnalyticsZAT.track("edit_details_click", { ...trackingParams, sub_header: "nationality" });
    const onSelectCountry = (_name: string, code: string) => choose(code);
    void navigator.showOverlay({
      screen: "zarn.PersonalizedExperienceNationalityListingScreen",
      passProps: { countries, selectedCountryCode, onSelectCountry },
    });
  };
  // The object for `initialValues` is new at each render, but the form library compares its
  // entries, so it reinitializes when a profile value changes; name fields already edited then
  // keep their text. A name in the profile brings its field under `getNameError`: once "Sara"
  // arrives, the key goes from `firstName-false` to `firstName-true` and the field mounts again
  // with the check. The identity `parse` keeps an emptied name as "", which the library would
  // otherwise turn into undefined.
  return (
    <Form<ProfileValues>
      initialValues={{ firstName, lastName, birthday, gender, nationality }}
      keepDirtyOnReinitialize
      onSubmit={(values) => (isLoading ? undefined : onSubmit(values))}
    >
      {({ handleSubmit, valid, values, form }) => (
        <KeyboardAwareView style={styles.screen}>
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
            {names.map(([name, title]) => (
              <Field
                // The form library keeps the check that a field began with.
                key={`${name}-${Boolean(profile[name])}`}
                name={name}
                component={TextFieldWithPencilIcon}
                title={I18n.t(title)}
                // Who never gave a name may go on without it.
                validate={profile[name] ? Validation.getNameError : undefined}
                parse={(typed: string) => typed}
              />
            ))}
            {email ? <ChoiceRow title={I18n.t("common_email")} value={email} /> : null}
            <View accessibilityRole="radiogroup" accessibilityLabel={I18n.t("gender")}>
              <Text allowFontScaling style={styles.title}>
                {I18n.t("gender")}
              </Text>
              {genders.map(([value, label]) => (
                <FormRadio key={value} id="gender" value={value} label={I18n.t(label)} style={styles.radio} />
              ))}
            </View>
            <BirthdayRow
              navigator={navigator}
              isSet={Boolean(birthday)}
              value={values.birthday}
              onChange={(date) => form.change("birthday", date)}
            />
            <ChoiceRow
              title={I18n.t("nationality")}
              value={countries?.countries?.find((one) => one?.countryCode === values.nationality)?.name}
              placeholder={I18n.t("select_nationality")}
              onPress={() =>
                chooseNationality(values.nationality, (code) => form.change("nationality", code))
              }
            />
          </ScrollView>
          <View style={styles.bottom}>
            <PrimaryButton
              title={I18n.t("save")}
              onPress={() => void handleSubmit()}
              isLoading={isLoading}
              disabled={!valid}
            />
          </View>
        </KeyboardAwareView>
      )}
    </Form>
  );
}
