namespace Vardeen.Records;

/// <summary>The named records as the game knows them: the saved login only ever lies there enciphered.</summary>
public static class ProtectedRecords
{
    extension(CRes)
    {
        /// <summary>Stores a record if the disk takes it; the saved login only ever in its protected form.</summary>
        public static void saveRMS(string name, sbyte[] data)
        {
            var stored = name == RecordNames.SavedLogin ? CredentialProtector.Protect(data) : data;
            if (stored != null)
            {
                Rms.attempt("save", name, () => Rms.saveRMS(name, stored));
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

            // A login of an older version lies there in the clear.
            CRes.saveRMS(name, stored);
            return stored;
        }

        /// <summary>Whether a reset of the game's data deletes the record.</summary>
        public static bool CheckDelRMS(string name) =>
            name is not (RecordNames.LowGraphic or RecordNames.Quality or RecordNames.SavedLogin or RecordNames.PartVersion or RecordNames.Server)
            && !name.StartsWith(RecordNames.CharacterPart, StringComparison.Ordinal);
    }
}
