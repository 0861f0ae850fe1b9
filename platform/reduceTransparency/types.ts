/** Whether the user asked the system for solid surfaces in place of blurred ones. */
export type UseReduceTransparency = () => boolean
