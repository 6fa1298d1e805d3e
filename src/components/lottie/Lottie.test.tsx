/*
 * Renders `Lottie` with a real animation file, then checks the props that reach the native player
 * and the callbacks that the caller gets. The player's own events are sent by hand, so a callback
 * that comes without one was caused by `Lottie` and the code below it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { AccessibilityInfo } from 'react-native';
import type { AnimationData } from '@/theme/animations';
import { Lottie } from './Lottie';

const smile = jest.requireActual<AnimationData>('@/asset/animations/smile.json');

/**
 * The empty `act` lets pending promises settle, such as a loader's answer or the motion setting.
 * Before that `Lottie` renders an empty view, and `find` in `player` throws when there is no
 * match.
 */
const open = async (element: ReactElement) => {
  render(element);
  await act(async () => {});
};
const player = () => screen.UNSAFE_root.find((node: { type: unknown }) => String(node.type) === 'LottieAnimationView');
const end = (isCancelled: boolean) => fireEvent(player(), 'animationFinish', { nativeEvent: { isCancelled } });

describe('an animation on a phone', () => {
  it('plays at its own speed when the speed is 0', async () => {
    await open(<Lottie source={smile} speed={0} />);
    expect(player().props.speed).toBe(1);
  });

  it('reports that it is there, though an iPhone’s player doesn’t', async () => {
    const loaded = jest.fn();
    await open(<Lottie source={smile} onAnimationLoaded={loaded} />);
    expect(loaded).toHaveBeenCalledTimes(1);
  });

  it('reports its end, but not that it was stopped', async () => {
    const finished = jest.fn();
    await open(<Lottie source={smile} autoPlay onAnimationFinish={finished} />);
    // The cancelled end comes first: had it been reported as well, the count after the real end
    // would be 2.
    end(true);
    expect(finished).not.toHaveBeenCalled();
    end(false);
    expect(finished).toHaveBeenCalledTimes(1);
  });

  // The first source fails when its promise is rejected, the other two in `isPlayable`: `layers`
  // is no array, or a `uri` field is present. In each case `failed` becomes true, and the effect
  // in `Lottie` calls the callback.
  it.each([
    ['can not be loaded', () => Promise.reject(new Error('offline'))],
    ['is no animation', { ...smile, layers: 'none' } as unknown as AnimationData],
    ['would be fetched from elsewhere', { ...smile, uri: 'https://example.com/a.json' }],
  ])('lets what waits for its end go on when the file %s', async (_, source) => {
    const finished = jest.fn();
    await open(<Lottie source={source} autoPlay onAnimationFinish={finished} />);
    expect(finished).toHaveBeenCalledTimes(1);
    expect(screen.toJSON()).not.toHaveProperty('children.0.type', 'LottieAnimationView');
  });

  it('gets only the pictures and texts of a file from the bank, and no address in it', async () => {
    const picture = 'data:image/png;base64,iVBORw0KGgo=';
    const list = [{ fName: 'B Yekan', fFamily: 'x} * { background: url(//elsewhere)', fPath: ['//elsewhere'] }];
    // Only the first picture is in the file itself. The last one hides its address in a list,
    // where the reviver sees the key `0` instead of `p`; the address then loses its slashes like
    // other texts.
    const assets = [
      { id: 'inside', u: '', p: picture, e: 1 },
      { id: 'outside', u: '//elsewhere/', p: 'a.png' },
      { id: 'hidden', p: ['//elsewhere/a.png'] },
    ];
    const layers = [
      { ty: 1, sc: '#00ff00', ks: { p: { a: 0, k: [1, 2, 0] } } },
      { ty: 1, sc: 'url(//elsewhere#a)' },
      { ty: 5, t: { d: { k: [{ s: { f: 'B Yekan', t: 'تا ۵۰٪: (امروز)' }, t: 0 }] } } },
    ];
    await open(<Lottie source={{ ...smile, fonts: { list }, assets, layers } as AnimationData} />);
    const { sourceJson } = player().props;
    expect(sourceJson).not.toMatch(/\/\/|url\(/);
    expect(JSON.parse(sourceJson)).toMatchObject({
      v: smile.v,
      assets: [assets[0], {}, {}],
      layers: [layers[0], {}, layers[2]],
    });
  });

  it('stands still on its last frame for a customer who wants less motion', async () => {
    jest.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockResolvedValue(true);
    const finished = jest.fn();
    await open(<Lottie source={smile} autoPlay onAnimationFinish={finished} />);
    // `orderFor` picks `op - 1`, here frame 89 of 90. `toBeCloseTo` compares to two decimals,
    // which is enough to tell 0.989 from 1.
    expect(player().props.progress).toBeCloseTo(89 / 90);
    expect(finished).toHaveBeenCalledTimes(1);
  });
});
