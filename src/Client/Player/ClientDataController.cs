using Engine;

namespace ZarnGame;

/// <summary>All that the client knows of its player: the server's records and this device's settings.</summary>
public class ClientDataController
{
    private readonly FromServerData mFromServerData = new();
    private readonly ClientLocalData mClientLocalData = new();

    public static ClientDataController Instance => World.Current.System<Home>().Data;

    public FromServerData fromServerData => mFromServerData;

    public ClientLocalData clientLocalData => mClientLocalData;

    /// <summary>Takes the device's settings into the account.</summary>
    /// <param name="onAnswer">Is called once they are there.</param>
    public void UpdatePlayerSettingToServer(Action? onAnswer = null)
    {
        var player = fromServerData.playerData;
        player.playerSetting = clientLocalData.GetPlayerSettingDBEntity(player.playerSetting);
        onAnswer?.Invoke();
    }

    /// <summary>Battles tell what everybody does; only the player's own deeds count here.</summary>
    public void OnMissionProgress(string playerKey, EMissionRuleType ruleType, int progress, string secondParam)
    {
        var player = fromServerData.playerData;
        if (playerKey == player.playerDBEntity?.PlayerKey) player.missionController?.AddMissionProgress(ruleType, progress, secondParam);
    }

    /// <summary>Keeps the one instance of a world; several worlds may live side by side.</summary>
    private sealed class Home : FrameSystem
    {
        private ClientDataController? data;

        public ClientDataController Data => data ??= new ClientDataController();
    }
}
