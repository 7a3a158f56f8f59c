/** What the form library hands to the component that draws one of a form's fields. */
export interface FieldBinding<Value = string> {
  input: {
    name: string;
    value: Value;
    onChange: (value: Value) => void;
    onBlur?: () => void;
    onFocus?: () => void;
  };
  meta: {
    touched?: boolean;
    active?: boolean;
    error?: string;
    /** What the server said against the value, until it is changed. */
    submitError?: string;
    dirtySinceLastSubmit?: boolean;
  };
}

/** An error helps once the customer has been at the field, and not before. */
export function shownError({ touched, error, submitError, dirtySinceLastSubmit }: FieldBinding["meta"]) {
  return touched ? error || (dirtySinceLastSubmit ? undefined : submitError) : undefined;
}
