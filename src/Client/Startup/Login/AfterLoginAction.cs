using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>What follows a login: the lobby, the choice of a name, or the first battle.</summary>
public static class AfterLoginAction
{
    /// <summary>Accounts of this tutorial type begin with a campaign battle.</summary>
    public const int GuidedTutorialType = 6;

    private static GameDefinitions Settings => GameDefinitions.Instance;

    public static Action<ConnectionController> GetAfterLoginAction(ConnectionController connection, out bool showLoadingPanel)
    {
        var player = Player;
        var needsName = NeedsName(player);
        showLoadingPanel = needsName || !NeedsFirstBattle(player);
        return needsName ? LoadChangeNameAction : showLoadingPanel ? LoadMainPanelAction : LoadFirstFightingAction;
    }

    /// <summary>The lobby, and from there back into a battle that is still running.</summary>
    public static void LoadMainPanelAction(ConnectionController connection)
    {
        Screens.ShowPanel<MainPanel>();
        AudioManager.Instance.PlayMainMusic();
        connection.InitChestList();
        connection.ReturnToBattle();
        connection.RunAction();
    }

    public static void LoadChangeNameAction(ConnectionController connection)
    {
        VideoManager.Instance.PlayVideo(static () =>
        {
            Screens.ShowPanel<NewPlayerEnterNameV2Panel>();
            if (ClientDataController.Instance.clientLocalData.HasLostLogin)
                Screens.PopupDirectly<OneButtonPopUpPanel>()!.InitPanel(ConnectionController.Text("LostAccount"));
            AudioManager.Instance.PlayMainMusic();
        });
        connection.RunAction();
    }

    public static void LoadFirstFightingAction(ConnectionController connection)
    {
        StartFirstBattle(Player.playerDeck!.First(static deck => deck.Value.deckType == EDeckType.Normal).Key);
        connection.RunAction();
    }

    /// <summary>
    /// The battle opens with the prologue. If the server refuses it, the player goes to the lobby. After a lost link it is asked for again.
    /// </summary>
    internal static void StartFirstBattle(int deckKey) =>
        new StartMatchmakingRequestAndResponseHandler(deckKey, EGameMode.FirstTutorial, [Settings.Get_FIRST_CAMPAIGN_BATTLE_ID(Player)], response =>
        {
            var connection = ConnectionController.Instance;
            var isLost = response.Result == GameOPResultCode.Disconnect_Disconnect;
            if (isLost || response.Result.IsGeneralSuccsess()) connection.StartRoutine(AskAgainUnlessItBegins(deckKey, isLost));
            else LoadMainPanelAction(connection);
        }).Send();

    /// <summary>The server forgets a search when its connection ends, also one that it has already confirmed.</summary>
    private static IEnumerator AskAgainUnlessItBegins(int deckKey, bool isLost)
    {
        var client = MPClientWrapperBase.Instance.GetMasterClient;
        do yield return Wait.NextFrame;
        while (BattleFlow.Instance.Place is PlayerPlace.Searching or PlayerPlace.Entering);
        isLost |= client != MPClientWrapperBase.Instance.GetMasterClient;
        if (isLost && BattleFlow.Instance.Place == PlayerPlace.Lobby && ConnectionController.Instance.isLogin) StartFirstBattle(deckKey);
    }

    private static bool IsOnOldLine(PlayerData player) =>
        player.playerDBEntity is { tutorialType: GuidedTutorialType } account && account.tutorialFightLine == Settings.TUTORIAL_LINE_VER_1_0_Old;

    private static bool NeedsName(PlayerData player) =>
        !player.HasFlag(Settings.FIRST_CHANGE_NAME_FLAG) && (IsOnOldLine(player) ? !player.IsInFourCardTutorialVersion : Settings.NEED_CHANGE_NAME_AT_REGIST);

    private static bool NeedsFirstBattle(PlayerData player)
    {
        // A player who is still seated in a room resumes that battle from the lobby.
        if (player.playerDBEntity is not { tutorialType: GuidedTutorialType, RoomID: <= 0 }) return false;
        var campaigns = player.campaignDBEntity ?? [];
        var firstBattle = Settings.Get_FIRST_CAMPAIGN_BATTLE_ID(player);
        var isSkipped = player.HasFlag(Settings.SKIP_BATTLE_TUTORIAL_FLAG);
        if (!IsOnOldLine(player)) return campaigns.GetValueOrDefault(firstBattle) is not { isSuccess: true } && !isSkipped;
        var isPlayed = campaigns.ContainsKey(firstBattle) || Settings.Get_OLD_FIRST_CAMPAIGN_BATTLE_ID_LIST(player).Exists(campaigns.ContainsKey);
        return !isPlayed && (player.IsInFourCardTutorialVersion || !isSkipped);
    }
}
