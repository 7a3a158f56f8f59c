/*
 * Edits the price range of a search in two text fields. The form holds the bounds as text and
 * checks them as they change. The frame around the fields is ready only while there are no
 * validation errors, and it gets the changed search through getSearch; submitting the form itself
 * does nothing.
 */
import { Field, Form } from "react-final-form";
import { View } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { TextField } from "../../../kit/TextField";
import type { ScreenProps } from "../../../navigation/screens";
import { useAppSelector } from "../../../store/AppHooks";
import { FilterTypes } from "../../../store/statuses";
import { StyleSheet } from "../../../theme/StyleSheet";
import type { FilterDetailProps } from "../FilterDetailProps";
import { FilterFrame } from "../FilterFrame";
import { type PriceTexts, priceErrors } from "../priceErrors";
import { rangeIn, withFilter } from "../searchChanges";

const { PRICE } = FilterTypes;

/**
 * Replaces only a missing or empty bound, so the number 0 stays and becomes "0".
 */
const textOf = (bound: unknown, open: string) =>
  bound === undefined || bound === null || bound === "" ? open : String(bound);

/** The least and the most that products may cost. */
export function FilterPriceScreen(props: FilterDetailProps & ScreenProps) {
  const { search } = props;
  const currency = useAppSelector(({ settings }) => settings.country.currencyName);
  const chosen = rangeIn(search, PRICE);
  // Without a chosen range the fields start empty. With one, an open side is filled in: a least
  // price of 50 alone starts as "50" and "10000", and both go into the search if nothing is
  // edited.
  const start = chosen && { min: textOf(chosen.min, "0"), max: textOf(chosen.max, "10000") };
  const placeholder = `${I18n.t("price_in")} ${currency}`;
  return (
    <Form<PriceTexts> initialValues={start} validate={priceErrors} onSubmit={() => undefined}>
      {({ values, hasValidationErrors }) => (
        <FilterFrame
          {...props}
          isReady={!hasValidationErrors}
          getSearch={() => withFilter(search, PRICE, { min: values.min ?? "", max: values.max ?? "" })}
        >
          <View style={styles.fields}>
            {(["min", "max"] as const).map((name) => (
              <Field
                key={name}
                name={name}
                component={TextField}
                title={I18n.t(name)}
                placeholder={placeholder}
                keyboardType="phone-pad"
                autoComplete="off"
              />
            ))}
          </View>
        </FilterFrame>
      )}
    </Form>
  );
}

const styles = StyleSheet.create({ fields: { flexDirection: "row", gap: 25 } });
