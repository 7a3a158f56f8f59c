/*
 * Shows the checkbox field in a real form, where it starts ticked; the first press makes the value
 * false, so the validator's message appears under the title.
 */
import { Field, Form } from "react-final-form";
import type { Story } from "../gallery";
import { CheckButtonField } from "./CheckButtonField";

export default {
  title: "CheckButtonField",
  states: [
    {
      name: "Must be ticked",
      render: () => (
        <Form onSubmit={() => undefined} initialValues={{ terms: true }}>
          {() => (
            <Field
              name="terms"
              component={CheckButtonField}
              title="I have read the terms of the wallet"
              validate={(value: boolean) => (value ? undefined : "We need your consent")}
            />
          )}
        </Form>
      ),
    },
  ],
} satisfies Story;
