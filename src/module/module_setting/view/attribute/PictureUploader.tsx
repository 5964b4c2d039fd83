/*
 * Fits the shared uploader to the answer of a picture attribute. The kind decides between one
 * picture and up to nine, and the parent gets plain paths, never the uploader's own file records.
 */
import { AttrTypeEnum as Kind } from '@common/enum/CommonEnums';
import { ImageUploader } from '@common/view/upload/ImageUploader';
import { type ComponentProps, useState } from 'react';

export const maxPictures = (kind: Kind) => (kind === Kind.MULTI_IMAGE ? 9 : 1);

interface PictureUploaderProps extends Pick<ComponentProps<typeof ImageUploader>, 'upload' | 'onWatch'> {
  kind: Kind;
  images: string[];
  onChange(images: string[]): void;
}

/** The pictures that answer an attribute. */
export function PictureUploader({ kind, images, onChange, ...props }: PictureUploaderProps) {
  // Upload and deletion both report the whole list that is left: `[{ path: 'a.png' }]` becomes
  // `['a.png']`, and an emptied list becomes `[]`.
  const take = (files: { path: string }[]) => onChange(files.map(({ path }) => path));
  // The uploader begins anew with every other list that it is given.
  const [first] = useState(() => images.map((path, index) => ({ path, name: `img${index}` })));
  return (
    <ImageUploader
      {...props}
      multiple={kind === Kind.MULTI_IMAGE}
      maxCount={maxPictures(kind)}
      uploaderImages={first}
      onUploadComplete={take}
      onDelete={take}
    />
  );
}
