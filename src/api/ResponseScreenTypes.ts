/** What an answer is for. One that doesn't say is a normal answer. */
export const ResponseScreenTypes = Object.freeze({ SUCCESS: "success", RESOLUTION: "resolution" });
