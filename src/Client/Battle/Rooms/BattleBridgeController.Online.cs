using System.Collections;
using Engine;

namespace ZarnGame.Client;

// Battles that a room on the server decides.
public partial class BattleBridgeController
{
    private const float AIvsAIRevealTime = 7;

    private static ConnectionController Connection => ConnectionController.Instance;

    /// <summary>Starts a stage of the campaign, or the first lesson, whose room has just been entered.</summary>
    public void StartCampaignBattle(BattleSetting setting)
    {
        ClearQueue();
        MatchSearch.Dismiss();
        LeaveLobby();
        var battle = ClientRoomBattleController.ForGameMode(setting.gameMode);
        SetUpOnline(battle, setting);
        battle.Init();
        battle.StartGame();
    }

    /// <summary>Replaces whatever battle is on the screen by the room's, rebuilt from its past inputs.</summary>
    /// <param name="battle">A new controller.</param>
    public void Resume1v1Battle(ResumeBattleRoomData resumeData, BattleSetting setting, ClientBattleControllerBase battle, string forcePlayerKey = "")
    {
        // The events that follow the past inputs are dispatched after this response.
        ClearQueueAndStopCoroutines();
        MatchSearch.Dismiss();
        LeaveLobby();
        battle.forcePlayerKey = forcePlayerKey;
        battle.isReconnectController = true;
        SetUpOnline(battle, setting);
        battle.Init();
        battle.StartGame();
        battle.finishBattleEvent = resumeData.storedFinishBattleEvent;
        battle.HasEndedMeanwhile = battle.finishBattleEvent is not null;
        battle.battleRecordKey = resumeData.battleRecordKey;
        battle.ResumeGameOperation(resumeData.pastPIA ?? [], resumeData.turnRemainSeconds);
    }

    /// <summary>Opens a battle whose inputs come from elsewhere: a room, a watched room or a replay. The caller goes on with Init and StartGame.</summary>
    public void SetUpOnline(ClientBattleControllerBase battle, BattleSetting setting)
    {
        Open(battle);
        CheckToReplaceAIName(setting);
        setting.initAsClient();
        battle.SetData(setting);
        battle.SetInputs(Account.PlayerKey);
        if (!string.IsNullOrEmpty(setting.targetCampaignId)) battle.SetCampaignData(setting.targetCampaignId);
        Player.missionController?.AddAllMissionProgress(null, giveUpOrigin: true);
        if (battle.ReportsMissionProgress) battle.StoreAction_OnMissionProgress = ClientDataController.Instance.OnMissionProgress;
    }

    /// <summary>Bosses, the solo event's opponents and those of stories and lessons are called after their heroes.</summary>
    public static bool NamesAIAfterHero(EGameMode mode) => mode is EGameMode.PvAISpecialSingleMode or EGameMode.GuildBossFight
        or EGameMode.BattleCampaign or EGameMode.BattleCampaignAsPVP or EGameMode.FirstTutorial;

    public static void CheckToReplaceAIName(BattleSetting setting)
    {
        if (NamesAIAfterHero(setting.gameMode)) NameComputerPlayersAfterHeroes(setting);
    }

    /// <summary>The room to enter again after a reconnect, or -1.</summary>
    /// <param name="storedRoomId">The player's room as the server knows it now.</param>
    public int RoomToResume(int storedRoomId)
    {
        var battle = battleController as ClientRoomBattleController;
        if (battle is { IsSpectated: false, IsOverOnScreen: false }) return battle.battleSetting.roomId;
        // The player sees the room's result already, or is leaving it.
        if (battle?.battleSetting.roomId == storedRoomId || Connection.IsAnswerDue<PlayerLeaveBattleRoomRequest>()) return -1;
        // The battle may have begun on another device. A first login is skipped: AfterLoginAction returns.
        return Connection.IsPlayerLoaded ? storedRoomId : -1;
    }

    private static void NameComputerPlayersAfterHeroes(BattleSetting setting)
    {
        foreach (var info in setting.playerInfoList.Where(static info => info.isAI))
        {
            info.playerAccountName = BaseCardExcelManager.Instance.GetDataByID(info.playerDeck.CharacterCardId)?.cardName ?? info.playerAccountName;
        }
    }

    private IEnumerator Prepare1v1Battle(BattleSetting? setting)
    {
        var isFriendly = setting?.gameMode is EGameMode.PvPFreindFight or EGameMode.PvPFreindFairFight;
        if (setting is not null && MatchSearch.OpenPopup is { } popup)
        {
            popup.SuccessMatching(setting);
            yield return Wait.Seconds(GameDefinitions.Instance.GET_INTO_BATTLE_WAIT_TIME);
        }
        Start1v1Battle(setting);
        if (setting is not null && !isFriendly) InitLoadingBar();
    }

    private IEnumerator PrepareAIvAIBattle(BattleSetting? setting)
    {
        if (setting is not null) MatchSearch.OpenPopup?.SuccessMatching(setting);
        yield return Wait.Seconds(AIvsAIRevealTime);
        Start1v1Battle(setting, reportsMissions: false);
        if (setting is not null) InitLoadingBar();
    }

    private void Start1v1Battle(BattleSetting? setting, bool reportsMissions = true)
    {
        MatchSearch.Dismiss();
        if (setting is null) return;
        LeaveLobby();
        ClientConnectBattleController battle = new();
        SetUpOnline(battle, setting);
        if (!reportsMissions) battle.StoreAction_OnMissionProgress = null;
        battle.Init();
        battle.StartGame();
    }

    /// <summary>Shows the loading bar if the room's first input is late, and gives the connection up if it doesn't come at all.</summary>
    private void InitLoadingBar()
    {
        var bar = Manager.GetPanel<LoadingBar>(EUIPanelType.Bar);
        bar.Init();
        bar.AddCallbackFunction(GameDefinitions.Instance.BATTLE_START_LOADING_OPEN_TIME, LoadingBar.EActionType.Open);
        bar.AddCallbackFunction(GameDefinitions.Instance.BATTLE_START_LOADING_FINISH_TIME, LoadingBar.EActionType.Close, DisconnectFromStartLoadingBar);
        bar.ToggleUpdate(true);
    }

    private static void StopWatchdog()
    {
        if (Manager.FindLoaded(nameof(LoadingBar)) is LoadingBar bar) bar.Cancel();
    }

    private void DisconnectFromStartLoadingBar()
    {
        ClearQueue();
        Connection.Disconnect(GameOPResultCode.Disconnect_DisconnectFromStartLoadingBar);
    }
}
