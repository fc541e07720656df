export { CollectorSchoolsScreen as default } from '@/features/school/collector/collector-schools-screen';
