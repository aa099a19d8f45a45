using Files;

namespace Engine;

/// <summary>Something that the machine lacks and that the program cannot do without. The message is for the player.</summary>
public sealed class PlatformException(string message) : Exception(message)
{
    internal static PlatformException OfDataFolder(Exception fault) =>
        new PlatformException($"The data folder can't be used: {fault.Message}").InChinese($"無法使用存放遊戲資料的資料夾：{fault.Message}");
}
