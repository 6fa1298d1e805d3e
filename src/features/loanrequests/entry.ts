export { BPMSComment } from './comments/BPMSComment';
export { BPMS } from './landing/BPMS';
export { BPMSForm } from './step/BPMSForm';
export { BPMSGuide } from './step/BPMSGuide';
