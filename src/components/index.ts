/** The kit as screens use it. Components of the kit import one another's files, so that nothing is needed before it exists. */
export { BackButton } from './button/BackButton';
export { Button } from './button/Button';
export { CloseButton } from './button/CloseButton';
export { GrayButton } from './button/GrayButton';
export { DashDivider } from './divider/DashDivider';
export { Divider } from './divider/Divider';
export { ServerIcon } from './icon/ServerIcon';
export { Svg } from './icon/Svg';
export { Avatar } from './image/Avatar';
export { CustomImage } from './image/CustomImage';
export { Loading, LoadingInteraction, LottieContainer as Lottie } from './lottie';
export { Press } from './press/Press';
export { CustomAsterisk } from './text/CustomAsterisk';
export { CustomText } from './text/CustomText';
export { TourGuideAuxiliaryStep } from './tour/TourGuideAuxiliaryStep';
