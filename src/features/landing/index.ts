export { LandingPageModal } from './LandingPageModal';
