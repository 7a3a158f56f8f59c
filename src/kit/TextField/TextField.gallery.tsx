/*
 * Shows the text field in the states a form can bring it into. The first state runs inside a real
 * form, so typing, validation and the password score work together there. The others hand in a
 * fixed value and meta by hand, which pins one look without a form around it.
 */
import { Field, Form } from "react-final-form";
import type { Story } from "../gallery";
import { PrimaryButton } from "../PrimaryButton";
import { TextField } from "./TextField";

/**
 * Each state adds its own value to this. The change handler drops what is typed, so the value
 * handed in stays the same.
 */
const unbound = { name: "email", onChange: () => undefined };
/**
 * Returning undefined means valid to the form library. An empty string is falsy and so counts as
 * missing, too.
 */
const required = (value?: string) => (value ? undefined : "Please fill this in");

export default {
  title: "TextField",
  states: [
    {
      name: "In a form",
      // The two fields differ in what they ask of the keyboard and of autofill: the first is
      // recognised by its keyboard type, the second by its hidden entry, and the strength option
      // makes it a new password.
      render: () => (
        <Form onSubmit={() => undefined}>
          {({ handleSubmit }) => (
            <>
              <Field
                name="email"
                component={TextField}
                title="E-mail"
                placeholder="you@example.com"
                keyboardType="email-address"
                validate={required}
              />
              <Field
                name="password"
                component={TextField}
                title="Password"
                placeholder="At least 8 characters"
                secureTextEntry
                showPasswordStrength
                validate={required}
              />
              <PrimaryButton title="Sign up" onPress={() => void handleSubmit()} />
            </>
          )}
        </Form>
      ),
    },
    {
      name: "Filled",
      render: () => <TextField title="E-mail" input={{ ...unbound, value: "layla@example.com" }} meta={{}} />,
    },
    {
      name: "Wrong",
      // The error needs touched beside it, as a form would set it after a visit. Its text mixes
      // both scripts to show them in one line.
      render: () => (
        <TextField
          title="E-mail"
          input={{ ...unbound, value: "layla@" }}
          meta={{ touched: true, error: "This is no e-mail address · هذا ليس بريدًا إلكترونيًا" }}
        />
      ),
    },
    {
      name: "Not editable",
      // Without editable set to false this would look the same as the filled state.
      render: () => (
        <TextField
          title="E-mail"
          editable={false}
          input={{ ...unbound, value: "layla@example.com" }}
          meta={{}}
        />
      ),
    },
    {
      name: "Several lines",
      render: () => (
        <TextField
          title="Directions"
          multiline
          input={{ ...unbound, value: "Blue gate · البوابة الزرقاء" }}
          meta={{}}
        />
      ),
    },
  ],
} satisfies Story;
