/*
 * Asks for a lowest and a highest price in a small form and turns them into the filter of a
 * listing. The form checks the texts with `priceErrors`, and `submit` then applies, clears or
 * merely closes. The button and the keyboard's submit key both go through `handleSubmit`, so
 * neither gets past the check.
 */
import { Field, Form } from "react-final-form";
import { View } from "react-native";
import { type PriceTexts, priceErrors } from "../../../../src/catalog/filters/priceErrors";
import { codesOf } from "../../../../src/catalog/filters/searchChanges";
import { I18n } from "../../../../src/i18n/I18n";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { TextField } from "../../../../src/kit/TextField";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { FilterFrame } from "../FilterFrame";
import { styles as shared } from "../styles";
import { type FilterScreenProps, useFilteredListing } from "../useFilteredListing";

export type InstantFilterPriceScreenProps = FilterScreenProps;

/**
 * Tests for null and undefined alone, so a bound of 0 becomes "0" and isn't taken for an open end.
 */
const textOf = (bound: number | null | undefined) => (bound == null ? undefined : String(bound));

/** The least and the most that products may cost. Either may stay open. */
export function InstantFilterPriceScreen(props: InstantFilterPriceScreenProps) {
  const { navigator, search, filterAttribute, isOverlay } = props;
  const { code, title, data } = filterAttribute;
  const { overlay, close, isApplying, isClearing, apply, clear } = useFilteredListing(props);
  // One filled end is enough. A pair with both ends open doesn't count as a filter.
  const isInForce = codesOf(search.f?.[code]).some(Boolean);
  // One bound is enough to apply. Both places are sent even then, so that the first stays the
  // least and the second the most. With neither, a filter in force is cleared, and otherwise there
  // is nothing to fetch and the screen closes.
  const submit = ({ min = "", max = "" }: PriceTexts) => {
    if (min || max) apply([min, max]);
    else if (isInForce) clear();
    else close();
  };
  // Shown as placeholders and not as values, so a field that is left alone sets no bound.
  const defaults = { min: textOf(data?.minDefault), max: textOf(data?.maxDefault) };
  // The initial values are what the customer set before. They are built anew at each render, but
  // React Final Form compares them shallowly, so equal texts don't overwrite what is being typed.
  return (
    <FilterFrame {...{ navigator, overlay, isOverlay, title }} onBack={close}>
      <Form<PriceTexts>
        initialValues={{ min: textOf(data?.minUser), max: textOf(data?.maxUser) }}
        validate={priceErrors}
        onSubmit={submit}
      >
        {({ handleSubmit, hasValidationErrors }) => (
          <>
            <View style={[styles.fields, !isOverlay && styles.alone]}>
              {(["min", "max"] as const).map((name) => (
                <Field
                  key={name}
                  name={name}
                  component={TextField}
                  title={I18n.t(name)}
                  placeholder={defaults[name]}
                  keyboardType="decimal-pad"
                  autoComplete="off"
                  onSubmitEditing={() => void handleSubmit()}
                  style={styles.field}
                />
              ))}
            </View>
            <View style={shared.buttons}>
              <PrimaryButton isOutlined title={I18n.t("close")} onPress={close} style={shared.narrow} />
              <PrimaryButton
                title={I18n.t("apply_common")}
                disabled={hasValidationErrors}
                isLoading={isApplying || isClearing}
                onPress={() => void handleSubmit()}
                style={shared.wide}
              />
            </View>
          </>
        )}
      </Form>
    </FilterFrame>
  );
}

/**
 * On a screen of its own the row of fields takes the free height and pushes the buttons to the
 * bottom. A sheet is as high as its content and does without.
 */
const styles = StyleSheet.create({
  fields: { flexDirection: "row", gap: 16, paddingHorizontal: "$edgeSpacing" },
  alone: { flex: 1 },
  field: { flex: 1 },
});
