import { useEffect, useState } from "react";

/** What a part of the app that comes later holds, once it is there. */
export function useLoaded<Content>(load: () => Promise<Content>): Content | undefined {
  const [content, setContent] = useState<Content>();
  useEffect(() => {
    let isWanted = true;
    load().then(
      (loaded) => isWanted && setContent(() => loaded),
      () => undefined,
    );
    return () => {
      isWanted = false;
    };
  }, [load]);
  return content;
}
