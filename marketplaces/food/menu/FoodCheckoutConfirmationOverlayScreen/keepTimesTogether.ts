/** Keeps what stands in `<time>` on one line: "12:30 - 13:00" must not end in the middle. */
export const keepTimesTogether = (html: string): string =>
  html.replace(/(<time>)(.*?)(<\/time>)/g, (_all, begin: string, time: string, end: string) =>
    [begin, time.replace(/\s/g, "\u00a0").replaceAll("-", "\u2011"), end].join(""),
  );
