/** The phone's camera reads codes itself. */
export const useCodeReader = () => true
