import { act, fireEvent, screen } from '@testing-library/react-native';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { logIn } from './logIn';
import PasswordStep from './PasswordStep';

jest.mock('@/core/util/device', () => ({ forbidScreenShot: async () => undefined }));
jest.mock('@/platform/storage', () => ({ storage: { get: async () => null } }));
jest.mock('@/platform/keychain', () => ({ keychain: { biometryType: async () => null } }));
jest.mock('./logIn', () => ({ logIn: jest.fn(async () => undefined) }));
const mockCheck: { onPassed?: () => void } = {};
jest.mock('../identity/IdentityCheck', () => ({
  IdentityCheck: ({ onPassed }: { onPassed: () => void }) => {
    mockCheck.onPassed = onPassed;
    return null;
  },
}));

it.each([{ isAuthenticated: true }, { isAuthenticated: false, fastAuthenticationRequestStatus: 'PENDING' as const }])(
  'the password opens nothing before the customer has proven who they are: %o',
  async (owed) => {
    drawWithStore(<PasswordStep route={{ params: { hasPassword: true, ...owed } }} />);
    const field = screen.getByTestId('passwordInput');
    fireEvent.changeText(field, 'tavoro1234');
    await act(async () => fireEvent(field, 'submitEditing'));
    expect(logIn).not.toHaveBeenCalled();

    act(() => mockCheck.onPassed?.());
    await act(async () => fireEvent(field, 'submitEditing'));
    expect(logIn).toHaveBeenCalledTimes(1);
    jest.mocked(logIn).mockClear();
  },
);
