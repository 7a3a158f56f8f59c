let show: () => void;

/** Settled once the first home has its page, or the word that there is none: what is not needed before waits for it. */
export const homeShown = new Promise<void>((resolve) => {
  show = resolve;
});

export const tellThatHomeIsShown = (): void => show();
