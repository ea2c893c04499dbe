namespace Vardeen.Requests;

/// <summary>Settings records that the server keeps for each character.</summary>
public static class ServerRecords
{
    extension(CRes)
    {
        /// <summary>Keeps a settings record of this character on the server.</summary>
        public static void saveRMSName(int id, sbyte[]? data) => GlobalService.gI().Save_RMS_Server(0, id, data);
    }
}
