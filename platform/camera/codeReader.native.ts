/** The phone's camera reads codes itself. */
export const prepareCodeReader = async () => {}
