import type { UploadedFile } from '@common/bean/commonBeans';
import { StyleSheet } from '@common/ui';
import { showToast } from '@common/ui/modal/dialogs';
import { type ComponentProps, type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { AddTile } from './AddTile';
import { CloseButton } from './CloseButton';
import { Upload, type UploadProps } from './Upload';

/** A file that the school has. */
export interface UploaderFile {
  path: string;
  name: string;
}

/** What pages may ask of both uploaders. */
export interface UploaderProps {
  /** 0 for no limit. */
  maxCount?: number;
  itemStyle?: StyleProp<ViewStyle>;
  /** One that goes on when the uploader has left the screen, and that its next one shows. */
  upload?: Upload;
  /** Nothing is added or taken away any more; what is on its way arrives. */
  isLocked?: boolean;
  onUploading?(): void;
  /** Gets all files when an upload has ended. After one that failed they are the same as before. */
  onUploadComplete?(files: UploaderFile[]): void;
}

interface UploadGridProps extends UploaderProps {
  files: UploaderFile[];
  setFiles(files: UploaderFile[]): void;
  maxCount: number;
  tileStyle: ViewStyle;
  closeSize: number;
  renderFile(file: UploaderFile): ReactNode;
  add: Pick<ComponentProps<typeof AddTile>, 'label' | 'image' | 'text'>;
  onAdd(upload: Upload): void;
  send: UploadProps['send'];
  onDelete?(files: UploaderFile[]): void;
}

/** The files that the school has, and a tile that adds others. */
export function UploadGrid({ files, setFiles, maxCount, closeSize, add, isLocked, ...props }: UploadGridProps) {
  const change = (changed: UploaderFile[], tell?: (files: UploaderFile[]) => void) => {
    setFiles(changed);
    tell?.(changed);
  };
  const onUploaded = (added: UploadedFile[]) => {
    const all = [...files, ...added.map(({ path, originalName }) => ({ path, name: originalName }))];
    if (maxCount && all.length > maxCount) showToast(add.text);
    change(all.slice(0, maxCount || undefined), props.onUploadComplete);
  };
  const uploadProps: UploadProps = { send: props.send, onUploading: props.onUploading, onUploaded };
  const [upload] = useState(() => props.upload ?? new Upload(uploadProps));
  upload.props = uploadProps;
  const look = { closeSize, style: [props.tileStyle, props.itemStyle] };
  return (
    <View style={styles.grid}>
      {files.map((file, index) => (
        <View key={`${index} ${file.path}`} style={look.style}>
          {props.renderFile(file)}
          {!isLocked && (
            <CloseButton
              label="删除"
              size={closeSize}
              onPress={() =>
                change(
                  files.filter((other) => other !== file),
                  props.onDelete,
                )
              }
            />
          )}
        </View>
      ))}
      {(maxCount === 0 || files.length < maxCount) && (
        <AddTile {...add} {...look} isLocked={isLocked} upload={upload} onPress={() => props.onAdd(upload)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 } });
