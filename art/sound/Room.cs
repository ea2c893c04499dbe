namespace Vardeen.Art.Sound;

/// <summary>The echo of a room: eight delays that feed each other and lose their brightness.</summary>
public sealed class Room
{
    private static readonly int[] lengths = [1327, 1559, 1801, 2063, 2357, 2617, 2903, 3257];

    /// <summary>These smear each sound before it enters, or a drum would rattle back.</summary>
    private readonly Smear[] smears = [new(223), new(347), new(557)];
    private readonly float[][] delays = [.. lengths.Select(length => new float[length])];
    private readonly float[] dull = new float[8], outputs = new float[8], gains;
    private readonly int[] places = new int[8];

    /// <summary>A room whose echo has died away after so many seconds.</summary>
    public Room(double echo) =>
        gains = [.. lengths.Select(length => (float)Math.Pow(0.001, length / (echo * Clip.RATE)))];

    /// <summary>Adds the echo of a sound to both sides.</summary>
    public void add(float[] sound, float[] left, float[] right)
    {
        for (var i = 0; i < sound.Length; i++)
        {
            float sum = 0, value = sound[i];
            foreach (var smear in smears)
            {
                value = smear.next(value);
            }

            for (var k = 0; k < 8; k++)
            {
                dull[k] += 0.55f * (delays[k][places[k]] - dull[k]);
                outputs[k] = dull[k] * gains[k];
                sum += outputs[k];
            }

            left[i] += 0.35f * (outputs[0] - outputs[2] + outputs[4] - outputs[6]);
            right[i] += 0.35f * (outputs[1] - outputs[3] + outputs[5] - outputs[7]);
            for (var k = 0; k < 8; k++)
            {
                delays[k][places[k]] = value + outputs[k] - (sum * 0.25f);
                places[k] = places[k] + 1 == lengths[k] ? 0 : places[k] + 1;
            }
        }
    }

    private sealed class Smear(int length)
    {
        private readonly float[] delay = new float[length];
        private int place;

        public float next(float value)
        {
            var old = delay[place];
            var entering = value + (0.6f * old);
            delay[place] = entering;
            place = place + 1 == length ? 0 : place + 1;
            return old - (0.6f * entering);
        }
    }
}
