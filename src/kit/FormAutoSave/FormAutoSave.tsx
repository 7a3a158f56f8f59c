import { useEffect, useRef } from "react";
import { useForm, useFormState } from "react-final-form";
import { isSameData } from "../../utils/isSameData";
import { useLatest } from "../../utils/useLatest";

interface Props {
  /** How long after the last change, in milliseconds. */
  debounceMs: number;
  /** Something else is being chosen that belongs to it. */
  isPaused?: boolean;
}

/**
 * Submits the form around it once its values rest; what is invalid doesn't reach the form's handler. Who leaves sooner
 * has it submitted at once.
 */
export function FormAutoSave({ debounceMs, isPaused = false }: Props) {
  const form = useForm();
  const { values } = useFormState({ subscription: { values: true } });
  const seen = useRef(values);
  const isWaiting = useRef(false);
  const paused = useLatest(isPaused);

  useEffect(() => {
    if (!isSameData(seen.current, values)) isWaiting.current = true;
    seen.current = values;
    if (!isWaiting.current || isPaused) return undefined;
    const timer = setTimeout(() => {
      isWaiting.current = false;
      void form.submit();
    }, debounceMs);
    return () => clearTimeout(timer);
  }, [form, values, debounceMs, isPaused]);

  useEffect(
    () => () => {
      if (isWaiting.current && !paused.current) void form.submit();
    },
    [form],
  );
  return null;
}
