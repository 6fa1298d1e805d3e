import { createNavigatorFactory, StackRouter, useNavigationBuilder } from '@react-navigation/native';
import type { ReactNode } from 'react';
import type { keepBeforePassword } from './navigation';

interface Props {
  children: ReactNode;
  UNSTABLE_router?: typeof keepBeforePassword;
}

/** A navigator for tests, in place of stacks and tabs. It renders nothing but its screens. */
export const { Navigator, Screen } = createNavigatorFactory(function Plain(props: Props) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, props);
  return <NavigationContent>{state.routes.map(({ key }) => descriptors[key]?.render())}</NavigationContent>;
})();
