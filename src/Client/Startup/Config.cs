namespace ZarnGame;

/// <summary>Addresses that the program was built with.</summary>
public static partial class Config
{
    /// <summary>The folder of pictures that are loaded one by one.</summary>
    public static string StreamAddressForLoad { get; } = ArtFiles.Path("stream") + "/";

    /// <summary>The folder that all players share; there is none unless the game is told one.</summary>
    public static string CLOUD_SHARE_STORAGE_PATH
    {
        get => GameContext.Current.Get<SharedStorage>().Path;
        set => GameContext.Current.Get<SharedStorage>().Path = value;
    }

    private sealed class SharedStorage
    {
        public string Path { get; set; } = "";
    }
}
