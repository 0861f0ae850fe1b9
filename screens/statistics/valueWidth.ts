/** Room for hundreds of hours, and for thousands of missed calls with their share. */
export const VALUE_WIDTH = 100
