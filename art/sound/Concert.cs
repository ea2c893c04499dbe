namespace Vardeen.Art.Sound;

/// <summary>Plays a piece into a ring: what rings on after the last bar is heard in the first one.</summary>
public sealed class Concert
{
    private readonly float[] left, right, far;
    private readonly Score score;

    private Concert(Score score)
    {
        this.score = score;
        var length = (int)(score.barCount * Score.BEATS * 60 / score.tempo * Clip.RATE);
        (left, right, far) = (new float[length], new float[length], new float[length]);
    }

    /// <summary>The left and the right side of one round.</summary>
    public static float[][] play(Score score)
    {
        var concert = new Concert(score);
        var dice = new Dice(score.notes.Count);
        for (var i = 0; i < score.notes.Count; i++)
        {
            concert.play(score.notes[i], i + 1, dice);
        }

        concert.echo();
        return [concert.left, concert.right];
    }

    private void play(ScoreNote note, int seed, Dice dice)
    {
        // Nobody plays like a clock.
        var strength = note.strength * (1 + (0.06 * dice.next()));
        var late = 0.004 * (1 + dice.next());
        var beat = 60 / score.tempo;
        var repeats = note.isRolled ? (int)Math.Ceiling(note.length * beat / 0.085) : 1;
        var length = note.length / repeats;
        for (var i = 0; i < repeats; i++)
        {
            var loudness = repeats == 1 ? 1 : 0.55 + (0.3 * Math.Sin(Math.PI * i / repeats));
            var sound = note.player.instrument.play(
                new Note(length * beat, note.pitch + score.transpose, Math.Min(1, strength * loudness), i == 0 ? note.slideFrom : 0), seed + i);
            add(sound, (int)((((note.start + (i * length)) * beat) + late) * Clip.RATE), note.player);
        }
    }

    private void add(float[] sound, int place, Player player)
    {
        var loudness = player.loudness * player.instrument.volume;
        var toLeft = (float)(loudness * Math.Cos((player.place + 1) * Math.PI / 4));
        var toRight = (float)(loudness * Math.Sin((player.place + 1) * Math.PI / 4));
        var toFar = (float)(loudness * player.instrument.distance);
        place %= left.Length;
        foreach (var value in sound)
        {
            left[place] += value * toLeft;
            right[place] += value * toRight;
            far[place] += value * toFar;
            place = place + 1 == left.Length ? 0 : place + 1;
        }
    }

    /// <summary>The first round fills the room, so that the second one starts with the echo of its own end.</summary>
    private void echo()
    {
        var room = new Room(score.echo);
        room.add(far, new float[far.Length], new float[far.Length]);
        room.add(far, left, right);
    }
}
