/*
 * Holds two sample forms that show the form fields working together. The first takes a card and a
 * note and submits them; the second begins with choices already made and resets them. Each form
 * owns its values, and the fields find theirs by id.
 */
import { Form } from "react-final-form";
import { View } from "react-native";
import { FormCheckbox } from "../FormCheckbox";
import { FormCheckboxesField } from "../FormCheckboxesField";
import { FormQuantityTicker } from "../FormQuantityTicker";
import { FormRadio } from "../FormRadio";
import { FormSubmitButton } from "../FormSubmitButton";
import { FormUtils } from "../FormUtils";
import type { Story } from "../gallery";
import { FormTextInput } from "./FormTextInput";

/**
 * The previous text is passed along, but the grouping works from the typed one alone: "41111"
 * becomes "4111 1".
 */
const cardNumber = (previous: string, typed: string) =>
  FormUtils.addCharacterAtPositions(4, " ", previous, typed);

/**
 * 19 is 16 digits and the 3 spaces between their groups. A card not yet typed counts as "", so Pay
 * starts out disabled.
 */
const validate = ({ card = "" }: { card?: string }) =>
  card.length < 19 ? { card: "A card number has 16 digits" } : {};

export default {
  title: "Fields of a form",
  states: [
    {
      name: "Card",
      // The submission takes 1.5 seconds, which keeps the loading state in view, and resolves to
      // undefined, which the form takes as success. The note's counter appears from 30 of its 40
      // characters, as "30/40".
      render: () => (
        <Form
          onSubmit={() => new Promise((done) => setTimeout(() => done(undefined), 1500))}
          validate={validate}
        >
          {() => (
            <>
              <FormTextInput
                id="card"
                label="Card number"
                placeholder="1234 1234 1234 1234"
                keyboardType="number-pad"
                autoComplete="cc-number"
                maxLength={19}
                normalize={cardNumber}
              />
              <FormTextInput
                id="note"
                label="Note"
                multiline
                maxLength={40}
                showRemainingChars
                remainingCharsCountUp
                shouldHideError
              />
              <FormCheckbox id="remember" label="Remember this card" subText="For your next orders" />
              <FormSubmitButton title="Pay" style={{ marginTop: 16 }} />
            </>
          )}
        </Form>
      ),
    },
    {
      name: "Choices",
      // The id "gift.count" reaches into the nested object. It begins at 2 with a maximum of 3, so
      // one plus reaches the limit.
      render: () => (
        <Form
          onSubmit={() => undefined}
          initialValues={{ period: "month", types: ["refund"], gift: { count: 2 } }}
        >
          {() => (
            <View>
              <FormRadio id="period" value="week" label="Last week" />
              <FormRadio id="period" value="month" label="Last month" />
              <FormCheckboxesField
                id="types"
                title="Show"
                data={[
                  { title: "Refunds", value: "refund" },
                  { title: "Gift cards", value: "gift" },
                ]}
              />
              <FormQuantityTicker id="gift.count" maxQuantity={3} />
              <FormSubmitButton title="Reset" reset style={{ marginTop: 16 }} />
            </View>
          )}
        </Form>
      ),
    },
  ],
} satisfies Story;
