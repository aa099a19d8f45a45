/*
 * Keeps records as protobuf files in the device's data folder, with the friends' board also held
 * in memory. Its property loads the file when memory has nothing and writes it on each assignment
 * of a board. Saving and loading both go through PathOf, so the same name leads to the same file.
 */
using Engine;
using Files;
using ProtoBuf;

namespace ZarnGame.Ui;

// Records that are too large for the settings have files of their own.
public partial class ClientLocalData
{
    private const string LeaderBoardFile = "SNLeaderBoardData";

    private SN_LeaderBoard_ForClient_Cache? m_SNLeaderBoardData;

    /// <summary>The friends' board as the player last saw it.</summary>
    public SN_LeaderBoard_ForClient_Cache? SNLeaderBoardData
    {
        get => m_SNLeaderBoardData ??= LoadFromFile<SN_LeaderBoard_ForClient_Cache>(LeaderBoardFile);
        set
        {
            // Memory is set before the file is written, so the new board shows even if saving
            // fails. Null only empties memory, and the next read goes to the file again.
            m_SNLeaderBoardData = value;
            if (value is null) return;
            try
            {
                SaveToFile(LeaderBoardFile, value);
            }
            catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
            {
                Log.Warning($"The friends' board was not kept: {fault.Message}");
            }
        }
    }

    public static void SaveToFile<T>(string fileName, T record)
    {
        // Serializing to memory first means that a record that can't be serialized never reaches
        // the file. Faults go to the caller.
        using var bytes = new MemoryStream();
        Serializer.Serialize(bytes, record);
        SafeFile.Write(PathOf(fileName), bytes.ToArray());
    }

    /// <summary><c>null</c> if it was never saved or can't be read.</summary>
    public static T? LoadFromFile<T>(string fileName) where T : class
    {
        if (!File.Exists(PathOf(fileName))) return null;
        try
        {
            return Serializer.Deserialize<T>(File.ReadAllBytes(PathOf(fileName)).AsSpan());
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or ProtoException or OverflowException)
        {
            Log.Error($"{fileName}: {fault.Message}");
            return null;
        }
    }

    private static string PathOf(string fileName) => Path.Combine(World.Current.Device.DataFolder, fileName);
}
