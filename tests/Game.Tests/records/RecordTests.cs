/*
 * Exercises the record store through Rms, CRes and CredentialProtector on the machine that
 * TestMachine.install sets up. Tests write through the game's calls and look into machine.files,
 * or plant bytes there and load them. A name in files.locked stands for a record that refuses to
 * be written or deleted. Jobs of other threads go through serve, which keeps Rms.update running
 * meanwhile.
 */
namespace Vardeen.Game.Tests.Records;

[Collection("game")]
public sealed class RecordTests
{
    private readonly TestMachine machine = TestMachine.install();

    [Fact]
    public void NumbersAreOneSignedByte()
    {
        // 300 is 0x12C, of which the low byte 0x2C stays and loads as 44. 127 is the highest
        // number that survives, and an absent record loads as -1.
        Rms.saveRMSInt("a", 300);
        Rms.saveRMSInt("b", 127);

        Assert.Equal([0x2C], machine.files.records["a"]);
        Assert.Equal((44, 127, -1), (Rms.loadRMSInt("a"), Rms.loadRMSInt("b"), Rms.loadRMSInt("absent")));
        // Saving to a locked record throws nothing at the caller, and the old 44 remains.
        machine.files.locked.Add("a");
        Rms.saveRMSInt("a", 1);
        CRes.saveRMS("a", [1]);
        Assert.Equal(44, Rms.loadRMSInt("a"));
    }

    [Fact]
    public void ADeletionGoesOnPastALockedRecordAndKeepsWhatThePlayerWouldMiss()
    {
        // The names are compared with regard to case: user_pass stays and USER_PASS goes. Likewise
        // img_data_char_3_1 stays while the shorter img_data_cha goes.
        string[] kept = ["user_pass", "isQty", "isLowDevice", "isIndexPart", "isIndexServer", "img_data_char_3_1"];
        string[] deleted = ["isVolume", "img_data_cha", "USER_PASS", "image7"];
        foreach (var name in kept.Concat(deleted).Append("locked"))
        {
            Rms.saveRMS(name, [1]);
        }

        machine.files.locked.Add("locked");

        AppMidlet.delRMS();
        Assert.Equal(kept.Append("locked").Order(), machine.files.recordNames().Order());
        Rms.deleteAllRecord();
        Assert.Equal(["locked"], machine.files.recordNames());
    }

    [Fact]
    public void OtherThreadsHandTheirJobsToTheMainThread()
    {
        Rms.saveRMS("old", [5]);
        sbyte[]? loaded = null;

        serve(() => Rms.saveRMS("new", [6, 7]));
        serve(() => loaded = Rms.loadRMS("old"));

        Assert.Equal([6, 7], machine.files.records["new"]);
        Assert.Equal([5], loaded!);

        // A save that fails must still release the thread that waits for it, and the load after it
        // must still be served.
        machine.files.locked.Add("old");
        serve(() => Rms.saveRMS("old", [9]));
        serve(() => loaded = Rms.loadRMS("new"));
        Assert.Equal([6, 7], loaded!);
        Assert.Contains(machine.log.lines, line => line.StartsWith("error Cannot save RMS old"));
    }

    [Fact]
    public void TheSavedLoginIsOnlyStoredProtected()
    {
        sbyte[] login = [0, 2, 65, 66];
        // A login stored as plain bytes loads as it is, and that load replaces it with a protected
        // record, which the next load opens.
        machine.files.records["user_pass"] = ArrayCast.cast(login);

        Assert.Equal(login, CRes.loadRMS("user_pass")!);
        Assert.True(CredentialProtector.IsProtected(Rms.loadRMS("user_pass")));
        Assert.Equal(login, CRes.loadRMS("user_pass")!);

        Rms.deleteAllRecord();
        CRes.saveRMS("user_pass", login);
        Assert.Equal(login, CRes.loadRMS("user_pass")!);
    }

    [Fact]
    public void AProtectedRecordOpensWholeAndOnThisMachineOnly()
    {
        var stored = CredentialProtector.Protect([1, 2, 3])!;
        Assert.NotEqual(stored, CredentialProtector.Protect([1, 2, 3])!);
        Assert.Equal([1, 2, 3], CredentialProtector.Unprotect(stored)!);
        Assert.Equal(68, CredentialProtector.Protect([])!.Length);
        Assert.Equal([], CredentialProtector.Unprotect(CredentialProtector.Protect([]))!);

        // One flipped bit at position i, or a cut to i bytes, must give null and not a part of the
        // data. The cut at 0 covers an empty record.
        for (var i = 0; i < stored.Length; i++)
        {
            var changed = stored.ToArray();
            changed[i] ^= 1;
            Assert.Null(CredentialProtector.Unprotect(changed));
            Assert.Null(CredentialProtector.Unprotect(stored[..i]));
        }

        machine.files.preferences.Clear();
        Assert.Null(CredentialProtector.Unprotect(stored));
    }

    /// <summary>Runs a job on another thread while this one serves the records.</summary>
    private static void serve(Action job)
    {
        Exception? failure = null;
        // The exception is recorded because one that escapes a bare thread would end the test
        // process.
        var thread = new Thread(() => failure = Record.Exception(job)) { Name = "network" };
        thread.Start();
        // Waiting a millisecond at a time lets the update run in between. A plain Join would leave
        // the job and this thread waiting for each other.
        while (!thread.Join(1))
        {
            Rms.update();
        }

        Assert.Null(failure);
    }
}
