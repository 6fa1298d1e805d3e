/*
 * Chooses one of three buttons by `type` and passes the props on. The secondary one is assembled
 * here: it takes the main button's prop names and maps them to those of `GrayButton`.
 */
import { BUTTON_TYPES } from '@/core/constants/inputs';
import { GrayButton, type GrayButtonProps } from './GrayButton';
import { IconButton, type IconButtonProps } from './IconButton';
import { MainButton, type MainButtonProps } from './MainButton';
import { usePressProtection } from './usePressProtection';

interface SecondaryButtonProps
  extends
    Omit<GrayButtonProps, 'label' | 'onPress' | 'style'>,
    Pick<MainButtonProps, 'buttonLabel' | 'onSubmit' | 'checkValidation' | 'wrapperStyle'> {}

/**
 * `type` tells the three sets of props apart. It is optional for the main button alone, so leaving
 * it out selects that one.
 */
type Props =
  | ({ type?: typeof BUTTON_TYPES.main } & MainButtonProps)
  | ({ type: typeof BUTTON_TYPES.secondary } & SecondaryButtonProps)
  | ({ type: typeof BUTTON_TYPES.icon } & IconButtonProps);

/**
 * A component of its own, so that the hook runs unconditionally here and not behind the branches
 * of `Button`. `disabled` goes both to the look and to the press protection.
 */
const SecondaryButton = ({ buttonLabel, onSubmit, checkValidation, wrapperStyle, ...look }: SecondaryButtonProps) => (
  <GrayButton
    {...look}
    label={buttonLabel}
    onPress={usePressProtection(onSubmit, checkValidation, look.disabled)}
    style={wrapperStyle}
  />
);

/** The button of a form: the green main one, a grey secondary one beside it, or an icon. */
export const Button = (props: Props) => {
  if (props.type === BUTTON_TYPES.secondary) return <SecondaryButton {...props} />;
  if (props.type === BUTTON_TYPES.icon) return <IconButton {...props} />;
  return <MainButton {...props} />;
};
