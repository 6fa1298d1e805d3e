/*
 * Offers the introduction to the gallery as its single state.
 */
import Slider from './Slider';

export const states = {
  introduction: () => <Slider />,
};
