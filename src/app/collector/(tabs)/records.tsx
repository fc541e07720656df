export { CollectorRecordsScreen as default } from '@/features/school/collector/sessions/collector-records-screen';
