using Engine;

namespace ZarnGame.Ui;

/// <summary>All that the client knows of its player: the server's records and this device's settings.</summary>
public class ClientDataController
{
    private readonly FromServerData mFromServerData = new();
    private readonly ClientLocalData mClientLocalData = new();

    /// <summary>Raised after each full load, also on a reconnect, before <see cref="Changed"/>: features add what the client derives itself.</summary>
    public event Action? Loaded;

    /// <summary>Raised by handlers after they have changed the player's records, for the screens that show them.</summary>
    public event Action<PlayerChange>? Changed;

    public static ClientDataController Instance => World.Current.System<Home>().Data;

    public FromServerData fromServerData => mFromServerData;

    public ClientLocalData clientLocalData => mClientLocalData;

    /// <summary>Replaces the player's records with a full load from the server.</summary>
    public void Install(PlayerData player)
    {
        player.CreateMissingMembers();
        // Each load brings only new ones, and the player may not have read the others yet.
        player.notReceivedDonateCardNotifications!.InsertRange(0, fromServerData.playerData.notReceivedDonateCardNotifications ?? []);
        fromServerData.playerData = player;
        fromServerData.unconfirmedDecks.Clear();
        // Messages may have come while the link was down.
        fromServerData.privateMessageDic.Clear();
        clientLocalData.LoadPlayerSettingFromDB(player.playerSetting!);
        if (clientLocalData.TakeSoundChosenAtLogin()) UpdatePlayerSettingToServer();
        Loaded?.Invoke();
        NotifyChanged(PlayerChange.All);
    }

    public void NotifyChanged(PlayerChange change) => Changed?.Invoke(change);

    /// <summary>Changes settings here and on the server at once, because the window may close and the link may break at any moment.</summary>
    public void ChangeSettings(Action<ClientLocalData> change)
    {
        change(clientLocalData);
        clientLocalData.SetToPlayerPref();
        UpdatePlayerSettingToServer();
    }

    /// <summary>Takes the device's settings into the account and sends them to the server.</summary>
    /// <param name="onAnswer">Called for any answer, and at once if nobody is logged in.</param>
    public void UpdatePlayerSettingToServer(Action? onAnswer = null)
    {
        var player = fromServerData.playerData;
        player.playerSetting = clientLocalData.GetPlayerSettingDBEntity(player.playerSetting);
        IScreenSurroundings.Current.SendSettings(player.playerSetting, onAnswer);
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
