/** By which customers know their card. Some servers send them as a number, or leave them out. */
export const lastDigits = (cardMask: string | null | undefined): string => String(cardMask ?? "").slice(-4);
