import { fireEvent, screen } from '@testing-library/react-native';
import { stage } from '@/components/tour/stage';
import { TourGuideAuxiliaryContext } from '@/components/tour/TourGuideAuxiliaryContext';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { clipboard } from '@/platform/clipboard';
import { DetailModalSheet } from './DetailModalSheet';

jest.mock('@/components/tour/useTourScreen', () => ({ useTourScreen: () => 'receipt' }));

const LONG = 'IR850990000000010204471001';

test('a number is copied whole, shown where it has room, and left out when the account has none', () => {
  const copy = jest.spyOn(clipboard, 'copy').mockResolvedValue();
  const copyActions = [
    { title: 'کپی شماره شبا', value: 'shaba', showValue: true },
    { title: 'کپی شماره پیگیری', value: 'originKey', showValue: true },
    { title: 'کپی شماره کارت', value: 'pan', showValue: true },
  ];
  drawWithStore(<DetailModalSheet copyActions={copyActions} shaba={LONG} originKey={LONG.slice(1)} pan="" />);

  expect(screen.queryByText(LONG)).toBeNull();
  expect(screen.getByText(LONG.slice(1))).toBeTruthy();
  expect(screen.queryByText('کپی شماره کارت')).toBeNull();
  fireEvent.press(screen.getByText('کپی شماره شبا'));
  expect(copy).toHaveBeenCalledWith(LONG);
});

test('the tour of the sheet finds every kind of action', () => {
  const add = jest.spyOn(stage, 'add');
  const names = ['tile', 'copy', 'secondary', 'other'];
  const steps = names.map((elementName, index) => ({ elementName, stepNumber: index + 1, title: 'تازه' }));
  const features = [{ id: 1, featureName: 'share', screenName: 'receipt', modalName: 'moreOptions', steps }];
  const action = (name: string) => [{ title: name, value: 'shaba', tourGuideElementName: name }];
  drawWithStore(
    <TourGuideAuxiliaryContext value={{ features, getFeatures: jest.fn(), markAsRead: jest.fn() }}>
      <DetailModalSheet
        tourKey="moreOptions"
        shaba={LONG}
        mainActions={action('tile')}
        copyActions={action('copy')}
        secondaryActoins={action('secondary')}
        otherActoins={action('other')}
      />
    </TourGuideAuxiliaryContext>,
  );
  expect(add.mock.calls.map(([{ step }]) => step.elementName)).toEqual(names);
});

test('a dimmed action still answers, to say why it is', () => {
  const explain = jest.fn();
  const item = { title: 'برداشت', disabled: true, method: explain };
  drawWithStore(<DetailModalSheet mainActions={[item]} otherActoins={[item]} />);
  screen.getAllByText('برداشت').forEach((action) => fireEvent.press(action));
  expect(explain).toHaveBeenCalledTimes(2);
});
