const HEX = /^#(?:[\da-f]{3}|[\da-f]{6})$/i;

export const ColorUtils = {
  isValidHexColor: (text = ""): boolean => HEX.test(text),

  /** Whether dark text reads better on this colour than white text. */
  isBrightColor(text = ""): boolean {
    if (!HEX.test(text)) return false;
    const digits = text.length === 4 ? text.slice(1).replace(/./g, "$&$&") : text.slice(1);
    const color = Number.parseInt(digits, 16);
    return 0.2126 * (color >> 16) + 0.7152 * ((color >> 8) & 255) + 0.0722 * (color & 255) >= 190;
  },
};
