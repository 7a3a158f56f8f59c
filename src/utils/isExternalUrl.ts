export const isExternalUrl = (text: string): boolean => /^https?:\/\//.test(text);
