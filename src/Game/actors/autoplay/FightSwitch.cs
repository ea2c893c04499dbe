namespace Vardeen.Actors.AutoPlay;

/// <summary>Whether auto-fight is off, on or paused, and why. Whoever wants it otherwise says so here.</summary>
internal sealed class FightSwitch
{
    private enum State
    {
        Off,

        /// <summary>It began with an attack, and ends with its target.</summary>
        OneTarget,
        On,
        PausedByHand,
        PausedByDeath,
        PausedByWeakness,
    }

    private State state;

    /// <summary>What it goes back to when the daily quests are done; null while they don't need it.</summary>
    private State? own;

    public bool isOff => state == State.Off;
    public bool isRunning => state is State.On or State.OneTarget;
    public bool isPaused => !isOff && !isRunning;

    /// <summary>Somebody has switched it on, and it may be paused now.</summary>
    public bool isLasting => state is not (State.Off or State.OneTarget);

    /// <summary>As the player's own settings keep it: 1 on, 0 paused, -1 off. Neither a death nor a lack of stamina is the player's wish.</summary>
    public sbyte saved => (own ?? state) switch
    {
        State.OneTarget => -1,
        State.PausedByDeath or State.PausedByWeakness => 1,
        var kept => valueOf(kept),
    };

    /// <summary>-1 off, 0 paused, 1 running.</summary>
    public sbyte value => valueOf(state);

    public void turnOn() => state = State.On;

    /// <summary>Off, and not only until the daily quests are done.</summary>
    public void turnOff()
    {
        state = State.Off;
        own = own == null ? null : State.Off;
    }

    public void load(sbyte saved) => state = saved > 0 ? State.On : saved == 0 ? State.PausedByHand : State.Off;

    /// <summary>The player attacks: a paused fight goes on, and a new one lasts as long as its target.</summary>
    public void attack() => state = isPaused ? State.On : isOff ? State.OneTarget : state;

    /// <summary>The target is gone, or the player has gone on by hand.</summary>
    public void endTarget() => state = state == State.OneTarget ? State.Off : state;

    public void pauseByHand() => pause(State.PausedByHand);

    public void pauseByDeath() => pause(State.PausedByDeath);

    public void endDeath() => resumeFrom(State.PausedByDeath);

    public void pauseByWeakness() => pause(State.PausedByWeakness);

    public void endWeakness() => resumeFrom(State.PausedByWeakness);

    /// <summary>The daily quests need it.</summary>
    public void lend()
    {
        // Without a death it would be on.
        own ??= state switch
        {
            State.OneTarget => State.Off,
            State.PausedByDeath => State.On,
            _ => state,
        };
        state = State.On;
    }

    public void takeBack()
    {
        state = own ?? state;
        own = null;
    }

    public void reset()
    {
        state = State.Off;
        own = null;
    }

    private static sbyte valueOf(State state) => state switch
    {
        State.Off => -1,
        State.On or State.OneTarget => 1,
        _ => 0,
    };

    private void pause(State reason) => state = state switch
    {
        State.On => reason,
        State.OneTarget => State.Off,
        _ => state,
    };

    private void resumeFrom(State reason) => state = state == reason ? State.On : state;
}
