import { WhiteButton, type WhiteButtonProps } from '@/ui/WhiteButton'

/** Stands under the field that it fills. */
export const CreateButton = (button: WhiteButtonProps) => <WhiteButton marginTop={14} {...button} />
