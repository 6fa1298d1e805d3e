/*
 * Builds a set of sample screens, one for each state of the identity check that is worth seeing,
 * without a server. `at` makes a component that starts the real reducer `moved` in a given state
 * and renders the real template with it. Buttons that only tell a move therefore work and lead to
 * the next step, while those that would reach the bank or the camera's reader do nothing.
 */
import { useReducer } from 'react';
import { View } from 'react-native';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { moved, type Check } from './check';
import { customerOf } from './customer';
import { LoginAuthenticationTemplate } from './LoginAuthenticationTemplate';
import { SuccessComponent } from './SuccessComponent';

const customer = customerOf({
  firstName: 'مریم',
  lastName: 'احمدی',
  nationalCode: '0012345678',
  formattedBirthdate: '1370/01/01',
  fastAuthenticationCardDataRequired: true,
  permissions: Object.values(PERMISSION_KEYS),
});

/**
 * Stands for the actions that need a server. With it as `compare`, confirming the form sends no
 * `submit`, so the form stays.
 */
const nothing = async () => undefined;

const at = (start: Partial<Check>) => {
  const Sheet = () => {
    // `start` is spread last and wins over the defaults: `at({})` shows the first step, and a
    // state without a verdict of its own keeps `seconds: 0`.
    const [check, tell] = useReducer(moved, { step: 'AUTHENTICATION_IN_PERSON', verdict: { seconds: 0 }, ...start });
    // What is typed reaches `check` through the move `write` and takes precedence over the
    // customer's known birth date.
    const { nationalCodeSerial = '', birthDay = customer.birthDate } = check;
    const cardData = { nationalCodeSerial, birthDay };
    return (
      <View style={{ flex: 1, minHeight: 600 }}>
        <LoginAuthenticationTemplate
          {...{ check, tell, customer, cardData, loading: false, loadAgain: undefined }}
          pass={nothing}
          compare={nothing}
          readCard={nothing}
          cancel={nothing}
          openVideoRules={nothing}
        />
      </View>
    );
  };
  return Sheet;
};

export const states = {
  ways: at({}),
  introduction: at({ step: 'INTRODUCTION_STEPS' }),
  video: at({ step: 'TAKING_VIDEO' }),
  form: at({ step: 'CONFIRMATION_FORM' }),
  card: at({ step: 'TAKE_BACK_CARD_PIC' }),
  comparing: at({ step: 'WAITING' }),
  'to correct': at({ step: 'WAITING', failure: { status: 400, message: 'تاریخ تولد با کد ملی شما همخوانی ندارد.' } }),
  'not sent': at({ step: 'WAITING', failure: {} }),
  rejected: at({ step: 'FAILED_AUTHENTICATION', verdict: { status: 'REJECTED', seconds: 600 } }),
  pending: at({ step: 'PENDING_AUTHENTICATION', verdict: { status: 'PENDING', seconds: 5400 } }),
  success: () => (
    <View style={{ height: 300 }}>
      <SuccessComponent />
    </View>
  ),
};
