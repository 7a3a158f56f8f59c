/*
 * Builds a password form from a list of field descriptions, with a submit button and a link to the
 * other form beneath. React Final Form holds the values and runs each field's `validate`; the
 * button and the return key of the last field both go through its `handleSubmit`, which calls
 * `onSubmit` only when no field has an error. The caller owns `isLoading`, which holds back
 * further submits.
 */
import { type ReactNode, useContext, useState } from "react";
import { Field, Form } from "react-final-form";
import { type KeyboardTypeOptions, View } from "react-native";
import { MoneyPrimaryButton } from "../../../../marketplaces/money/MoneyPrimaryButton";
import MoneyThemeManager from "../../../../marketplaces/money/theme/MoneyTheme";
import { I18n } from "../../../i18n/I18n";
import { BackgroundForm } from "../../../kit/BackgroundForm";
import { FormFocusManager } from "../../../kit/FormFocusManager";
import { PrimaryButton } from "../../../kit/PrimaryButton";
import { Text } from "../../../kit/Text";
import { TextField } from "../../../kit/TextField";
import { Touchable } from "../../../kit/Touchable";
import { Marketplace } from "../../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import { styles } from "./styles";

export interface AccountField<Name extends string> {
  name: Name;
  /**
   * A translation key, as is `placeholder`; the form's own `title` and `submitTitle` are shown as
   * given.
   */
  title: string;
  placeholder: string;
  /**
   * Returns the error, or undefined if the value will do. An empty field comes as undefined, and
   * one error is enough to disable the button.
   */
  validate: (value?: string) => string | undefined;
  keyboardType?: KeyboardTypeOptions;
  secureTextEntry?: boolean;
  showPasswordStrength?: boolean;
}

export interface AccountFormProps<Name extends string> {
  navigator: ScreenNavigator;
  title: string;
  /**
   * The order counts: it is the order on the screen and the one in which the focus moves on.
   */
  fields: readonly AccountField<Name>[];
  submitTitle: string;
  onSubmit: (values: Record<Name, string>) => void;
  isLoading: boolean;
  /** The way to the other form: a question, and the answer to press. */
  link: { question: string; answer: string; onPress: () => void };
  renderBefore?: () => ReactNode;
  renderAfter?: () => ReactNode;
}

/** The body of the screens that sign customers in and up by password. */
export function AccountForm<Name extends string>(props: AccountFormProps<Name>) {
  const { navigator, fields, submitTitle, isLoading, link } = props;
  const isMoney = useContext(Marketplace.context).isMoney();
  // Made once and kept in state, so the fields register with the same manager at every render.
  const [focus] = useState(() => new FormFocusManager());
  return (
    // The keyboard's return key submits too, also while an answer is awaited.
    <Form<Record<Name, string>> onSubmit={(values) => (isLoading ? undefined : props.onSubmit(values))}>
      {({ handleSubmit, valid }) => (
        <BackgroundForm navigator={navigator} title={props.title}>
          {props.renderBefore?.()}
          {fields.map(({ name, title, placeholder, ...field }, index) => {
            // Undefined for the last field. With `email` and `password`, the first gets `password`
            // as its next, and the second gets the "go" key that submits.
            const next = fields[index + 1]?.name;
            // Later spreads win: a field's own settings go over the Money placeholder colour, and
            // the last field's return key over what `focus.add` gives.
            return (
              <Field
                key={name}
                name={name}
                component={TextField}
                title={I18n.t(title)}
                placeholder={I18n.t(placeholder)}
                {...(isMoney && { placeholderTextColor: MoneyThemeManager.colors.moneyPlaceholder() })}
                {...field}
                {...focus.add(name, next)}
                {...(!next && { returnKeyType: "go", onSubmitEditing: () => void handleSubmit() })}
              />
            );
          })}
          {props.renderAfter?.()}
          {isMoney ? (
            <MoneyPrimaryButton
              title={submitTitle}
              onPress={() => void handleSubmit()}
              isLoading={isLoading}
              disabled={!valid}
              gradientStyle={styles.button}
            />
          ) : (
            <PrimaryButton
              title={submitTitle}
              onPress={() => void handleSubmit()}
              isLoading={isLoading}
              disabled={!valid}
              style={styles.button}
            />
          )}
          <View style={styles.link}>
            <Text allowFontScaling style={styles.question}>
              {link.question}{" "}
            </Text>
            <Touchable accessibilityLabel={link.answer} onPress={link.onPress} style={styles.answerPlace}>
              <Text allowFontScaling style={styles.answer}>
                {link.answer}
              </Text>
            </Touchable>
          </View>
        </BackgroundForm>
      )}
    </Form>
  );
}
