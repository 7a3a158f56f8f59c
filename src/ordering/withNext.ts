/**
 * Loads a screen that orders along with what follows: the bank's page, and what tells the customer that the order is
 * placed. Once something is paid, or filed, none of that may fail to load.
 */
export const withNext =
  <Screen>(load: () => Promise<Screen>, ...next: (() => Promise<unknown>)[]) =>
  async (): Promise<Screen> => {
    const bankPage = import("../webview/WebViewScreen");
    return (await Promise.all([load(), bankPage, ...next.map((one) => one())]))[0];
  };
