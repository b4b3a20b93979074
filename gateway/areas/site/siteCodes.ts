/** The numbers that people read and type: of applies, notices and confirmation sheets. */
export const siteCodes = {
  enter: {
    apply: (id: string) => `JC${id}`,
    notice: (id: string) => `JT${id}`,
    sheet: (id: string) => `JQ${id}`,
  },
  exit: {
    apply: (id: string) => `TC${id}`,
    notice: (id: string) => `TT${id}`,
    sheet: (id: string) => `TQ${id}`,
  },
};
