export { CollectorHomeScreen as default } from '@/features/school/collector/home/collector-home-screen';
