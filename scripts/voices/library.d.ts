// What the recording tool uses of its library, which isn't installed with the studio.
declare module '@huggingface/transformers' {
  interface Options {
    dtype?: 'q8'
    device?: 'cpu'
    session_options?: object
  }
  type Listener = (sound: Float32Array, options: object) => Promise<{ text: string }>

  export const env: { localModelPath: string }
  export const AutoTokenizer: { from_pretrained(model: string): Promise<object> }
  export const StyleTextToSpeech2Model: { from_pretrained(model: string, options: Options): Promise<object> }
  export function pipeline(task: string, model: string, options: Options): Promise<Listener>
}

declare module 'kokoro-js' {
  export class KokoroTTS {
    constructor(model: object, tokenizer: object)
    tokenizer(sounds: string, options: object): { input_ids: object }
    generate_from_ids(
      ids: object,
      options: { voice: string; speed: number },
    ): Promise<{ audio: Float32Array }>
  }
}

declare module 'phonemizer' {
  /** Each sentence in the sounds of the phonetic alphabet. */
  export function phonemize(text: string, language: string): Promise<string[]>
}
