interface Spacing {
  top: number;
  bottom: number;
  left: number;
  right: number;
}

/** The margins of one item of a list: `gap` between items, `spacing` around them all. */
export function itemStyle(
  index: number,
  count: number,
  isHorizontal: boolean,
  { top, bottom, left, right }: Spacing,
  gap: number,
) {
  const isFirst = index === 0;
  const isLast = index === count - 1;
  return isHorizontal
    ? {
        marginStart: isFirst ? left : 0,
        marginEnd: isLast ? right : gap,
        marginTop: top,
        marginBottom: bottom,
      }
    : {
        marginStart: left,
        marginEnd: right,
        marginTop: isFirst ? top : 0,
        marginBottom: isLast ? bottom : gap,
      };
}
