import { type IdCardImages, type IdCardSide, ID_CARD_SIDES } from '@/form/attachments/idCardImages';
import { Grid } from './Grid';
import { Icons } from './icons/Icons';
import { ImageUploader, type ImageUploaderProps } from './ImageUploader';

interface IDUploaderProps extends Omit<ImageUploaderProps, 'value' | 'onChange'> {
  value?: IdCardImages;
  onChange?: (change: { value: IdCardImages }) => void;
  /** The sides to upload. */
  types?: readonly IdCardSide[];
}

const LOOKS = {
  idCardFront: { source: Icons.idPerson, label: '身份证人像面' },
  idCardBack: { source: Icons.idBadge, label: '身份证国徽面' },
};

/**
 * Uploads the two sides of an identity card, one picture each.
 * @deprecated Use a field of the type `idCard`.
 */
export const IDUploader = ({ value = {}, onChange, types = ID_CARD_SIDES, ...uploader }: IDUploaderProps) => (
  <Grid>
    {types.map(side => (
      <ImageUploader
        key={side}
        {...LOOKS[side]}
        {...uploader}
        replaceable
        value={value[side]}
        onChange={({ value: pictures }) => onChange?.({ value: { ...value, [side]: pictures.slice(-1) } })}
      />
    ))}
  </Grid>
);
