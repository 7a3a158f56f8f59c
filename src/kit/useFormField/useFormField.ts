import { useField } from "react-final-form";

const asIs = <Value>(value: Value): Value => value;

/** A field of the enclosing form, with its value exactly as the form holds it. `path` may be nested. */
export function useFormField<Value>(path: string) {
  const { input, meta } = useField<Value | undefined>(path, { parse: asIs, format: asIs, allowNull: true });
  return { value: input.value, setValue: input.onChange as (value: Value) => void, input, meta };
}
