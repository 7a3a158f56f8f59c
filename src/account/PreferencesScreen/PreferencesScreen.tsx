/*
 * Lists the customer's preferences with their options as radio rows and saves a choice as soon as
 * it is pressed. The loaded list is never altered: choices are kept in a separate record by
 * preference code, which is looked at first when a row is drawn. A press updates that record
 * before the request and puts the former choice back if the request fails. While one save runs,
 * the rows are disabled, so saves don't overlap.
 */
import { useState } from "react";
import { View } from "react-native";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { useAPI } from "../../api/useAPI";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { Image } from "../../kit/Image";
import { RadioRow } from "../../kit/RadioRow";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { present } from "../../utils/present";
import {
  type ChangedPreferences,
  type Preference,
  type PreferenceOption,
  PreferencesService,
  preferenceType,
} from "../PreferencesService";
import { chooseOption } from "./chooseOption";
import { styles } from "./styles";

export interface PreferencesScreenProps extends ScreenProps {
  /** A changed preference has been saved. */
  onChange?: () => void;
}

/**
 * An answer without a list is turned into an error, so that the error view with its retry appears
 * instead of a blank screen. An empty list is a valid answer.
 */
const loadPreferences = async () => {
  const { data } = await PreferencesService.getPreferences();
  if (!data?.data) throw new Error("The answer holds no preferences");
  return { data: present(data.data) };
};

/** What the shop does by default for this customer. Each choice is saved at once. */
export const PreferencesScreen: ScreenComponent = ({ onChange }: PreferencesScreenProps) => {
  const [preferences, state, message, mounted, reload] = useAPI(loadPreferences, undefined);
  // An entry here hides the loaded selection of the same preference. An empty array counts as an
  // entry too, since ?? passes over just null and undefined: a multiple choice that was cleared
  // stays cleared.
  const [changes, setChanges] = useState<ChangedPreferences>({});
  const [busyCode, setBusyCode] = useState<string>();

  const choose = async (preference: Preference, option: PreferenceOption) => {
    const selected = changes[preference.code] ?? preference.selected ?? [];
    const next = chooseOption(preference, selected, option.code);
    // Pressing the chosen option of a single choice gives ["a"] for ["a"], and nothing is sent. In
    // a multiple choice the same press gives [], which differs and is saved.
    if (next.join() === selected.join()) return;
    setBusyCode(preference.code);
    // Shown before the server answers, so the press has an immediate effect.
    setChanges({ ...changes, [preference.code]: next });
    try {
      await PreferencesService.setPreferences({ [preference.code]: next });
      if (typeof onChange === "function") onChange();
    } catch (error) {
      // Going from ["a"] to ["b"] and failing brings ["a"] back. The record captured at the press
      // is still right for the other preferences, because the disabled rows let no other choice in
      // meanwhile.
      if (mounted.current) setChanges({ ...changes, [preference.code]: selected });
      showGenericError(getDefaultApiError(error));
    }
    if (mounted.current) setBusyCode(undefined);
  };
  return (
    <FeedbackView state={state} errorView={{ message, buttonAction: () => void reload() }}>
      {() => (
        <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
          {preferences?.map((preference) => (
            <View key={preference.code} style={styles.preference}>
              <Text allowFontScaling accessibilityRole="header" style={styles.name}>
                {preference.name}
              </Text>
              {preference.message ? (
                <Text allowFontScaling style={styles.message}>
                  {preference.message}
                </Text>
              ) : null}
              {present(preference.options).map((option) => (
                <RadioRow
                  key={option.code}
                  title={option.name}
                  note={option.message}
                  icon={
                    option.icon ? (
                      <Image source={{ uri: option.icon }} resizeMode="contain" style={styles.optionIcon} />
                    ) : null
                  }
                  isMulti={preference.type === preferenceType.MULTI}
                  isMarkLast
                  isSelected={(changes[preference.code] ?? preference.selected ?? []).includes(option.code)}
                  // The next choice builds on what the server has accepted.
                  disabled={busyCode !== undefined}
                  onPress={() => void choose(preference, option)}
                  style={styles.option}
                />
              ))}
            </View>
          ))}
        </ScrollView>
      )}
    </FeedbackView>
  );
};

// A function, so the title is translated when the options are asked for and not when the module
// loads.
PreferencesScreen.options = () => ({ topBar: { title: { text: I18n.t("preferences") } } });
