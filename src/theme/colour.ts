/** An operation for a colour that callers may ask for with an opacity from 0 to 1. */
export function tint(hex: string): (opacity?: number) => string {
  const channels = [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16)).join(", ");
  return (opacity = 1) => (opacity === 1 ? hex : `rgba(${channels}, ${opacity})`);
}
