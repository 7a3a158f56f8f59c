/*
 * Draws the form fields in a real form and checks what reaches the form's values and what the user
 * sees. Most tests hand their fields to showForm, drive them by their accessibility labels through
 * press and write, and then read the returned form. The counter's arithmetic is tested directly,
 * without drawing. A fake platform is provided before each test, and one test reads a pushed
 * screen from it.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import type { FormApi } from "final-form";
import type { ReactNode } from "react";
import { Field, Form } from "react-final-form";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { type FakePlatform, fakePlatform } from "../../../shell/testing/fakes";
import { CheckButtonField } from "../CheckButtonField";
import { FormCheckbox } from "../FormCheckbox";
import { FormCheckboxesField } from "../FormCheckboxesField";
import { FormFocusManager } from "../FormFocusManager";
import { FormQuantityTicker } from "../FormQuantityTicker";
import { FormRadio } from "../FormRadio";
import { FormSubmitButton } from "../FormSubmitButton";
import { galleryNavigator } from "../galleryNavigator";
import { OptionField } from "../OptionField";
import { TextField } from "../TextField";
import { countCharacters, FormTextInput } from "./FormTextInput";

type Values = Record<string, unknown>;

let phone: FakePlatform;
beforeEach(() => {
  phone = fakePlatform();
  providePlatform(phone);
});

function showForm(
  fields: ReactNode,
  initialValues: Values = {},
  options: { onSubmit?: (values: Values) => unknown; validate?: (values: Values) => Values } = {},
): FormApi<Values> {
  // Filled by the render function below while render runs, so it is set by the time render
  // returns.
  const held: { form?: FormApi<Values> } = {};
  const { onSubmit = () => undefined, validate } = options;
  render(
    <Form<Values> onSubmit={onSubmit as () => undefined} validate={validate} initialValues={initialValues}>
      {({ form }) => {
        held.form = form;
        return fields;
      }}
    </Form>,
  );
  if (!held.form) throw new Error("The form was not drawn");
  return held.form;
}

const press = (name: string) => fireEvent.click(screen.getByLabelText(name));
/**
 * Replaces the whole text at once, as an input reports it after a key press.
 */
const write = (name: string, value: string) =>
  fireEvent.change(screen.getByLabelText(name), { target: { value } });
const required = (value: unknown) => (value ? undefined : "Required");

test("a text is kept as its normaliser says, in Latin digits; its error shows after a visit", () => {
  const normalize = (previous: string, typed: string) => `${previous}${typed.slice(-1)}`;
  const form = showForm(
    <FormTextInput id="card" label="Card" keyboardType="number-pad" normalize={normalize} />,
    { card: "4" },
    { validate: ({ card }) => (String(card).length < 9 ? { card: "Too short" } : {}) },
  );
  // This is one digit typed after the held "4": it is read as "41", and the normaliser adds its
  // last character to the previous "4".
  write("Card", "4١");
  expect(form.getState().values).toEqual({ card: "41" });
  // "41" is already too short, but the field has not been left yet.
  expect(screen.queryByText("Too short")).toBeNull();
  fireEvent.focus(screen.getByLabelText("Card"));
  fireEvent.blur(screen.getByLabelText("Card"));
  expect(screen.getByText("Too short")).toBeTruthy();
});

// A quarter of 100 is 25: 74 characters leave 26 and show nothing, 75 leave 25 and show the
// counter.
test.each([
  [80, 100, false, "20/100"],
  [80, 100, true, "80/100"],
  [74, 100, false, undefined],
  [75, 100, false, "25/100"],
  [0, 2, false, undefined],
  [80, undefined, false, undefined],
])("%i characters of %s, counting up %s: %s", (length, most, countsUp, expected) => {
  expect(countCharacters(length, most, countsUp)).toBe(expected);
});

test.each([
  ["an absent quantity is 1, and cannot fall", undefined, undefined, "quantity_less", undefined],
  ["from an absent one plus makes 2", undefined, undefined, "quantity_more", 2],
  ["the limit holds", 3, 3, "quantity_more", 3],
  ["above the limit only minus works", 5, 3, "quantity_less", 4],
])("quantity: %s", (_name, count, maxQuantity, button, expected) => {
  // The path goes into the second line; the first line's 9 and the sku must come through
  // unchanged.
  const form = showForm(<FormQuantityTicker id="lines[1].count" maxQuantity={maxQuantity} />, {
    lines: [{ count: 9 }, { count, sku: "a" }],
  });
  press(button);
  expect(form.getState().values).toEqual({ lines: [{ count: 9 }, { count: expected, sku: "a" }] });
});

test("ticks and choices are written to the form, and its initial lists stay as they were", () => {
  // Kept in a variable so that the end of the test can see whether a press changed the array
  // itself.
  const types = ["refund"];
  const form = showForm(
    <>
      <FormCheckbox id="remember" label="Remember" />
      <FormRadio id="period" value={1} label="Week" />
      <FormRadio id="period" value={2} label="Month" />
      <FormCheckboxesField
        id="types"
        data={[
          { title: "Refunds", value: "refund" },
          { title: "Gifts", value: "gift" },
        ]}
      />
    </>,
    { remember: 0, period: "1", types },
  );
  // The form holds the text "1", not the number 1, so no radio is selected at first.
  expect(screen.getByLabelText("Week").getAttribute("aria-checked")).toBe("false");
  // Here types goes from ["refund"] to ["refund", "gift"] and then to ["gift"].
  for (const name of ["Remember", "Month", "Gifts", "Refunds"]) press(name);
  expect(form.getState().values).toEqual({ remember: true, period: 2, types: ["gift"] });
  press("Gifts");
  expect(form.getState().values.types).toEqual([]);
  expect(types).toEqual(["refund"]);
});

test("what the server refuses can be submitted again, what is invalid cannot", async () => {
  // An object that a submission resolves to is taken as errors by field name.
  const onSubmit = vi.fn(async () => ({ code: "Wrong code" }));
  showForm(
    <>
      <FormTextInput id="code" label="Code" />
      <FormSubmitButton title="Send" />
      <FormSubmitButton title="Reset" reset />
    </>,
    { code: "1" },
    { onSubmit, validate: ({ code }) => (code ? {} : { code: "Required" }) },
  );
  await act(async () => press("Send"));
  expect(screen.getByText("Wrong code")).toBeTruthy();
  await act(async () => press("Send"));
  expect(onSubmit).toHaveBeenCalledTimes(2);
  // An empty code fails validation, so the button is disabled and the count of calls stays at 2.
  write("Code", "");
  await act(async () => press("Send"));
  expect(onSubmit).toHaveBeenCalledTimes(2);
  // The reset button is disabled by the same error, so the text stays empty and the initial "1"
  // does not return.
  press("Reset");
  expect(screen.getByLabelText<HTMLInputElement>("Code").value).toBe("");
});

test("a check box tells its error after a first press, not after a submit", async () => {
  const form = showForm(
    <Field name="terms" component={CheckButtonField} title="Terms" validate={required} />,
  );
  // Validation stops the submission, yet the check box keeps silent until it has been pressed.
  await act(async () => void form.submit());
  expect(screen.queryByText("Required")).toBeNull();
  // The first press ticks and the second unticks, which leaves false, and required refuses that.
  press("Terms");
  press("Terms");
  expect(screen.getByText("Required")).toBeTruthy();
  expect(form.getState().values).toEqual({ terms: false });
});

test("a chosen option is kept by its id as a text", () => {
  // The id is a number here while the form gets the text "12", and the chosen name must still be
  // found by it.
  const list = [{ id: 12, name: "Jordan" }];
  const form = showForm(
    <Field
      name="country"
      component={OptionField}
      title="Country"
      placeholder="Choose"
      list={list}
      itemIdKey="id"
      itemTextKey="name"
      navigator={galleryNavigator()}
    />,
  );
  press("Country: Choose");
  // The choice is made on a pushed screen that is not drawn here, so its onSelect is taken from
  // the recorded push and called directly.
  const [, pushed] = phone.navigation.push.mock.calls[0] ?? [];
  const { onSelect } = (pushed as { component: { passProps: { onSelect: (item: object) => void } } })
    .component.passProps;
  act(() => onSelect(list[0] ?? {}));
  expect(form.getState().values).toEqual({ country: "12" });
  expect(screen.getByText("Jordan")).toBeTruthy();
});

test("the return key moves to the next field, and the last one stays", () => {
  // One manager must serve both fields, since focusField looks names up in its own record.
  const focus = new FormFocusManager();
  const form = showForm(
    <>
      <Field name="first" component={TextField} title="First" {...focus.add("first", "last")} />
      <Field name="last" component={TextField} title="Last" {...focus.add("last")} />
    </>,
  );
  write("First", "Layla");
  fireEvent.keyDown(screen.getByLabelText("First"), { key: "Enter" });
  expect(document.activeElement).toBe(screen.getByLabelText("Last"));
  fireEvent.keyDown(screen.getByLabelText("Last"), { key: "Enter" });
  // A name that was not added does nothing rather than throw.
  focus.focusField("unknown");
  expect(form.getState().values).toEqual({ first: "Layla" });
});
