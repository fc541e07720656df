import { HistoryScreen } from '@/features/settlement/history/history-screen';

export default function UserHistory() {
  return <HistoryScreen role="user" />;
}
