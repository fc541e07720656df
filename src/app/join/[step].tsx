export { JoinStepScreen as default } from '@/features/membership/join/join-step-screen';
