import { HistoryScreen } from '@/features/settlement/history/history-screen';

export default function OrgHistory() {
  return <HistoryScreen role="org" />;
}
