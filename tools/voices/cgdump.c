/* Writes what a flite voice model says about a sentence, before it becomes sound.

   cgdump VOICE STRETCH, with one "OUTFILE<tab>TEXT" a line on the standard input. Each file holds
   32-bit floats: a header (sample rate, frames, channels, strengths, alpha, seconds a frame), then for
   each frame the pitch, the cepstrum and how voiced each frequency band is. */
#include <stdio.h>
#include <stdlib.h>
#include <string.h>
#include <flite/flite.h>
#include <flite/cst_cg.h>

cst_voice *register_cmu_us_rms(const char *);
cst_voice *register_cmu_us_awb(const char *);
cst_voice *register_cmu_us_slt(const char *);

static cst_voice *load_voice(const char *name) {
  if (!strcmp(name, "rms")) return register_cmu_us_rms(NULL);
  if (!strcmp(name, "awb")) return register_cmu_us_awb(NULL);
  return register_cmu_us_slt(NULL);
}

static int dump(cst_voice *voice, const cst_cg_db *db, const char *text, const char *path) {
  cst_utterance *said = flite_synth_text(text, voice);
  const cst_val *track = feat_val(said->features, "param_track");
  cst_track *params = db->do_mlpg ? mlpg(val_track(track), (cst_cg_db *)db) : val_track(track);
  cst_track *strengths =
      feat_present(said->features, "str_track") ? val_track(feat_val(said->features, "str_track")) : NULL;
  int bands = strengths ? strengths->num_channels : 0;

  FILE *out = fopen(path, "wb");
  if (!out) return 1;
  float head[6] = {db->sample_rate, params->num_frames, params->num_channels, bands, db->mlsa_alpha, db->frame_advance};
  fwrite(head, sizeof(float), 6, out);
  for (int i = 0; i < params->num_frames; i++) {
    fwrite(params->frames[i], sizeof(float), params->num_channels, out);
    if (strengths) {
      int last = strengths->num_frames - 1;
      fwrite(strengths->frames[i < last ? i : last], sizeof(float), bands, out);
    }
  }
  int failed = fclose(out);
  if (db->do_mlpg) delete_track(params);
  delete_utterance(said);
  return failed;
}

int main(int count, char **words) {
  if (count < 3) return 2;
  flite_init();
  cst_voice *voice = load_voice(words[1]);
  feat_set_float(voice->features, "duration_stretch", atof(words[2]));
  const cst_cg_db *db = val_cg_db(feat_val(voice->features, "cg_db"));
  char line[4096];
  while (fgets(line, sizeof line, stdin)) {
    char *text = strchr(line, '\t');
    if (!text) continue;
    *text++ = 0;
    text[strcspn(text, "\n")] = 0;
    if (dump(voice, db, text, line)) return 1;
  }
  return 0;
}
