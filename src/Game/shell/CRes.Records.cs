namespace Vardeen.Shell;

public static partial class CRes
{
    internal const string SAVED_LOGIN = "user_pass";
    private const string CHARACTER_PARTS = "img_data_char";

    /// <summary>Stores a record; the saved login only ever in its protected form.</summary>
    public static void saveRMS(string name, sbyte[] data)
    {
        var stored = name == SAVED_LOGIN ? CredentialProtector.Protect(data) : data;
        if (stored != null)
        {
            Rms.saveRMS(name, stored);
        }
    }

    public static sbyte[]? loadRMS(string name)
    {
        var stored = Rms.loadRMS(name);
        if (name != SAVED_LOGIN || stored == null)
        {
            return stored;
        }
        if (CredentialProtector.IsProtected(stored))
        {
            return CredentialProtector.Unprotect(stored);
        }
        protectLegacyLogin(stored);
        return stored;
    }

    /// <summary>Keeps a settings record of this character on the server.</summary>
    public static void saveRMSName(int id, sbyte[]? data) => GlobalService.gI().Save_RMS_Server(0, id, data);

    /// <summary>Whether a reset of the game's data deletes the record.</summary>
    public static bool CheckDelRMS(string name) =>
        name is not ("isLowDevice" or "isQty" or SAVED_LOGIN or "isIndexPart" or "isIndexServer")
        && !name.StartsWith(CHARACTER_PARTS, StringComparison.Ordinal);

    private static void protectLegacyLogin(sbyte[] plain)
    {
        try
        {
            saveRMS(SAVED_LOGIN, plain);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Machine.log.warning("The saved login could not be protected: " + e.Message);
        }
    }
}
