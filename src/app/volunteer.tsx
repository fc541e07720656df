export { VolunteerPage as default } from '@/features/public/volunteer/volunteer-page';
