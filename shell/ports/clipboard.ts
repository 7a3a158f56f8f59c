let copied = "";

/** Where the browser keeps its clipboard closed, what the app itself copied is still there. */
export const clipboard = {
  setString(text: string): void {
    copied = text;
    navigator.clipboard?.writeText(text).catch(() => undefined);
  },
  getString: async (): Promise<string> => {
    try {
      return await navigator.clipboard.readText();
    } catch {
      return copied;
    }
  },
};
