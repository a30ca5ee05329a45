/** Faces are numbered from 1, and typed as "[07]". */
export const faceCount = 35;

const twoDigits = (face: number) => String(face).padStart(2, '0');

export const faceCode = (face: number) => `[${twoDigits(face)}]`;

export const facePicture = (face: number) => `ChatFace/${twoDigits(face)}_10001.png`;

export const envelopeIcon = "<img src='Common/hongbao2.png'></img>";

/** Each face ends the run that it stands in, and begins one of this colour and size. */
export function withFaces(html: string, color: string, size: number) {
  return html.replace(/\[(\d+)\]/g, (code, digits) => {
    const face = Number(digits);
    if (face > faceCount) return code;
    return `</font><img src='${facePicture(face)}'></img><font style='fontSize:${size}' color='${color}'>`;
  });
}

/** Faces and envelopes no higher than the letters. */
export const withSmallPictures = (html: string) =>
  html.replaceAll("hongbao2.png'></img>", "hongbao1.png'></img>").replaceAll("0001.png'></img>", "0002.png'></img>");
