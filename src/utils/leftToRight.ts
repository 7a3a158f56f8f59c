/** An address, a number or a code keeps its order within Arabic, and the sentence around it too. */
export const leftToRight = (text: string | null | undefined): string => `\u2066${text ?? ""}\u2069`;
