export { OrgHomeScreen as default } from '@/features/organisation/home-screen';
