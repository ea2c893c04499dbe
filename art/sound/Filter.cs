/*
 * Splits a signal into its low, middle and high parts at once, one sample at a time. tune turns
 * pitch and sharpness into coefficients, and each add moves the two stored states on and refreshes
 * all three outputs. Call tune first, since the outputs stay 0 while the divisor is 0. Tuning
 * again keeps the states, so the pitch can glide without a break.
 */
namespace Vardeen.Art.Sound;

/// <summary>A resonant filter whose pitch may move while it runs.</summary>
public sealed class Filter
{
    private double gain, damping, divisor, first, second;

    public double low { get; private set; }

    public double band { get; private set; }

    public double high { get; private set; }

    public void tune(double hertz, double sharpness)
    {
        // The tangent shoots up to infinity at half the sample rate; stopping at 0.45 of the rate
        // keeps the gain below about 6.4.
        gain = Math.Tan(Math.PI * Math.Clamp(hertz, 10, Clip.RATE * 0.45) / Clip.RATE);
        damping = 1 / sharpness;
        divisor = 1 / (1 + (gain * (gain + damping)));
    }

    public void add(double value)
    {
        // Solves the feedback for this very sample instead of using the last output, so it needs
        // both states as they were before the update below.
        high = (value - first * (gain + damping) - second) * divisor;
        var middle = (gain * high) + first;
        first = (gain * high) + middle;
        low = (gain * middle) + second;
        second = (gain * middle) + low;
        // Without this factor the peak would grow with the sharpness; with it a tone at the tuned
        // pitch passes at its own strength.
        band = middle * damping;
    }
}
