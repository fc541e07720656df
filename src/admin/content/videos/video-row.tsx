import { memo } from 'react';

import { EditorRow, FlagSwitch } from '@/admin/kit';
import { dotted } from '@/core/format/join';
import { useT } from '@/core/language/use-t';
import { IconVideo } from '@/design-system';
import type { VideoEntry } from '@/domain/media/records';

import { storageLabel } from './video-rules';

interface VideoRowProps {
  video: VideoEntry;
  onSwitch: (video: VideoEntry) => void;
  onDelete: (video: VideoEntry) => void;
}

export const VideoRow = memo(function VideoRow({ video, onSwitch, onDelete }: VideoRowProps) {
  const t = useT();

  return (
    <EditorRow
      icon={IconVideo}
      title={video.title}
      meta={dotted(`${t('Эрэмбэ')}: ${video.order ?? 0}`, storageLabel(video))}
      onDelete={() => onDelete(video)}
    >
      <FlagSwitch flag="published" on={video.published} onPress={() => onSwitch(video)} />
    </EditorRow>
  );
});
