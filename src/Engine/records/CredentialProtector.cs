/*
 * Seals a byte record with AES-CBC and an HMAC tag, and opens it again. Protect and Unprotect both
 * rebuild the same root key from fixed strings and a random identifier kept in the preferences,
 * then derive one key for enciphering and another for signing. Losing that identifier makes
 * existing records unreadable.
 */
using System.Security.Cryptography;
using System.Text;

namespace Vardeen.Records;

/// <summary>
/// Enciphers the saved login and binds it to this machine:
/// magic (4 bytes), initialisation vector (16), ciphertext, HMAC-SHA-256 tag over all before it (32).
/// </summary>
public static class CredentialProtector
{
    private const int VectorLength = 16, TagLength = 32, BlockLength = 16;

    // Records open only with the values that wrote them: never change these.
    private const string Prefix = "vardeen-login", Application = "vardeen.client", Separator = "|";
    /// <summary>
    /// Renaming this preference would make deviceIdentifier create a new value, and older records
    /// would no longer open.
    /// </summary>
    private const string Device = "device";

    private static ReadOnlySpan<byte> magic => "CRQ1"u8;

    /// <summary>
    /// Looks at the first four bytes only; whether the record is intact is decided in Unprotect.
    /// </summary>
    public static bool IsProtected(sbyte[]? data) => data != null && ArrayCast.cast(data).AsSpan().StartsWith(magic);

    /// <summary>The protected record; null when any step fails.</summary>
    public static sbyte[]? Protect(sbyte[]? plain)
    {
        if (plain == null)
        {
            return null;
        }

        var bytes = ArrayCast.cast(plain);
        try
        {
            var root = rootKey();
            using var aes = Aes.Create();
            aes.Key = deriveKey(root, "encryption"u8);
            var vector = RandomNumberGenerator.GetBytes(VectorLength);
            // The tag is computed last because it covers everything before it. For 20 plain bytes,
            // padding gives 32 of ciphertext, so 4 + 16 + 32 = 52 are signed and the record has
            // 84.
            byte[] signed = [.. magic, .. vector, .. aes.EncryptCbc(bytes, vector)];
            return ArrayCast.cast([.. signed, .. sign(root, signed)]);
        }
        catch (Exception e) when (e is CryptographicException or IOException or UnauthorizedAccessException)
        {
            // On null, saveRMS stores nothing, so a failure here does not put the login on disk in
            // the clear.
            return null;
        }
        finally
        {
            CryptographicOperations.ZeroMemory(bytes);
        }
    }

    /// <summary>The plain bytes; null when the record is damaged or comes from another machine.</summary>
    public static sbyte[]? Unprotect(sbyte[]? stored)
    {
        // The least length is 4 + 16 + 16 + 32 = 68, as padding fills a block even for empty
        // input. The slices below rely on it.
        if (!IsProtected(stored) || stored!.Length < magic.Length + VectorLength + BlockLength + TagLength)
        {
            return null;
        }

        var bytes = ArrayCast.cast(stored).AsSpan();
        var signed = bytes[..^TagLength];
        try
        {
            var root = rootKey();
            // Checked before deciphering, so a changed record or another identifier ends here.
            if (!CryptographicOperations.FixedTimeEquals(sign(root, signed), bytes[^TagLength..]))
            {
                return null;
            }

            using var aes = Aes.Create();
            aes.Key = deriveKey(root, "encryption"u8);
            var vector = signed.Slice(magic.Length, VectorLength);
            return ArrayCast.cast(aes.DecryptCbc(signed[(magic.Length + VectorLength)..], vector));
        }
        catch (Exception e) when (e is CryptographicException or IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    private static byte[] sign(byte[] root, ReadOnlySpan<byte> signed) =>
        HMACSHA256.HashData(deriveKey(root, "authentication"u8), signed);

    /// <summary>
    /// The label keeps the two keys apart; the 32-byte result selects AES-256.
    /// </summary>
    private static byte[] deriveKey(byte[] root, ReadOnlySpan<byte> label) => HMACSHA256.HashData(root, label);

    private static byte[] rootKey() =>
        SHA256.HashData(Encoding.UTF8.GetBytes(Prefix + Application + Separator + deviceIdentifier()));

    private static string deviceIdentifier()
    {
        var identifier = Machine.files.readPreference(Device);
        if (identifier == null)
        {
            identifier = Convert.ToHexString(RandomNumberGenerator.GetBytes(32));
            // Stored before it is used: if writing fails, no record is made with an identifier
            // that would be lost.
            Machine.files.writePreference(Device, identifier);
        }

        return identifier;
    }
}
