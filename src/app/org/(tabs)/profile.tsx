export { ProfileView as default } from '@/features/profile/profile-view';
