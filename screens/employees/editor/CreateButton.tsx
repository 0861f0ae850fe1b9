import { WhiteButton, type WhiteButtonProps } from '@/ui/buttons/WhiteButton'

/** Stands under the field that it fills. */
export const CreateButton = (button: WhiteButtonProps) => <WhiteButton marginTop={14} {...button} />
