import { useEffect, useMemo, useState } from "react";
import { getDefaultApiError } from "../api/getDefaultApiError";
import { debounce } from "../utils/debounce";

interface Typeahead<Answer> {
  answer: Answer;
  /** A newer one is due, or on its way. */
  isLoading: boolean;
  /** What to say about a failure. The earlier answer stays. */
  message: string;
}

const untilTypingRests = 200;

/**
 * What the server says about a text while it is being typed. Only the answer for the latest text is shown; an
 * empty text brings back `nothing`. Neither argument may change. `change` waits for the next key, `reload` doesn't.
 */
export function useTypeahead<Answer, More extends unknown[]>(
  ask: (text: string, ...more: More) => Promise<Answer>,
  nothing: Answer,
) {
  const [state, setState] = useState<Typeahead<Answer>>({ answer: nothing, isLoading: false, message: "" });
  const typeahead = useMemo(() => {
    let newest = 0;
    const load = async (mine: number, text: string, ...more: More) => {
      const show = (change: Partial<Typeahead<Answer>>) => {
        if (mine === newest) setState((shown) => ({ ...shown, ...change, isLoading: false }));
      };
      try {
        show({ answer: await ask(text, ...more) });
      } catch (error) {
        show({ message: getDefaultApiError(error) });
      }
    };
    const loadSoon = debounce(load, untilTypingRests);

    const stop = () => {
      newest += 1;
      loadSoon.cancel();
    };
    const asking =
      (send: (mine: number, text: string, ...more: More) => void) =>
      (text: string, ...more: More) => {
        stop();
        if (!text) return setState({ answer: nothing, isLoading: false, message: "" });
        setState((shown) => ({ ...shown, isLoading: true, message: "" }));
        send(newest, text, ...more);
      };
    return { change: asking(loadSoon), reload: asking(load), stop };
  }, [ask, nothing]);
  useEffect(() => typeahead.stop, [typeahead]);
  return { ...state, change: typeahead.change, reload: typeahead.reload };
}
