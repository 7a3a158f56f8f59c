import { useEffect, useState } from "react";

const TIME = 3000;

/** Something that is so for three seconds, such as "Copied". Whatever raises it again meanwhile doesn't make it stay. */
export function useForAMoment(): [isUp: boolean, raise: () => void] {
  const [isUp, setUp] = useState(false);
  useEffect(() => {
    if (!isUp) return undefined;
    const timer = setTimeout(() => setUp(false), TIME);
    return () => clearTimeout(timer);
  }, [isUp]);
  return [isUp, () => setUp(true)];
}
