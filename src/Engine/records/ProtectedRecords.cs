namespace Vardeen.Records;

/// <summary>The named records as the game knows them: the saved login only ever lies there enciphered.</summary>
public static class ProtectedRecords
{
    extension(CRes)
    {
        /// <summary>Stores a record; the saved login only ever in its protected form.</summary>
        public static void saveRMS(string name, sbyte[] data)
        {
            var stored = name == RecordNames.SavedLogin ? CredentialProtector.Protect(data) : data;
            if (stored != null)
            {
                Rms.saveRMS(name, stored);
            }
        }

        public static sbyte[]? loadRMS(string name)
        {
            var stored = Rms.loadRMS(name);
            if (name != RecordNames.SavedLogin || stored == null)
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

        /// <summary>Whether a reset of the game's data deletes the record.</summary>
        public static bool CheckDelRMS(string name) =>
            name is not (RecordNames.LowGraphic or RecordNames.Quality or RecordNames.SavedLogin or RecordNames.PartVersion or RecordNames.Server)
            && !name.StartsWith(RecordNames.CharacterPart, StringComparison.Ordinal);
    }

    private static void protectLegacyLogin(sbyte[] plain)
    {
        try
        {
            CRes.saveRMS(RecordNames.SavedLogin, plain);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Machine.log.warning("The saved login could not be protected: " + e.Message);
        }
    }
}
