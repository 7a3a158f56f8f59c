import { useCallback, useRef } from "react";
import { isRefusal } from "../api/isRefusal";

/**
 * Files something that must not be there twice. Where an answer is lost, `find` asks the server what came of it, and
 * nothing is sent again before the server has said. What is filed stays filed, however often it is asked for.
 */
export function useFiling<Filed extends string | true | object>() {
  const filed = useRef<Filed>(undefined);
  const isLost = useRef(false);
  return useCallback(
    async (send: () => Promise<Filed>, find: () => Promise<Filed | undefined>): Promise<Filed> => {
      if (isLost.current) filed.current ??= await find();
      if (filed.current !== undefined) return filed.current;
      try {
        filed.current = await send();
      } catch (failure) {
        isLost.current ||= !isRefusal(failure);
        if (isLost.current) filed.current = await find().catch(() => undefined);
        if (filed.current === undefined) throw failure;
      }
      return filed.current;
    },
    [],
  );
}
