namespace ZarnGame.Client;

// Into a replay and out of it.
public partial class BattleBridgeController
{
    /// <returns>False if the record is damaged; the screen hasn't changed then.</returns>
    public bool StartReplay(ReplaySource source)
    {
        if (source.QuickToEnd() is not { } finalModel) return false;
        LeaveLobby();
        ClientReplayBattleController replay = new(source, finalModel);
        BeginReplay(replay);
        replay.DequeueReplayPIAToReal();
        return true;
    }

    /// <summary>Closes the result and brings back the screens from before the replay.</summary>
    public void FinishReplay(UIPopupBase result)
    {
        RemoveStage();
        FinishBattle(result, null, showMainImmediately: false);
    }

    /// <summary>Swaps the stage under the replay's panel, which stays.</summary>
    internal void ReplaceReplay(ClientReplayBattleController replay)
    {
        RemoveStage();
        BeginReplay(replay);
    }

    internal void RemoveStageOf(ClientReplayBattleController replay)
    {
        if (battleController == replay) RemoveStage();
    }

    private void BeginReplay(ClientReplayBattleController replay)
    {
        SetUpOnline(replay, replay.Source.MakeSetting());
        replay.Init();
        replay.StartGame();
    }

    private void RemoveStage()
    {
        var stage = battleController?.host.Object;
        EndDemoBattle();
        if (stage != null) stage.DestroyNow();
        DisplayerHandler.Instance.RemoveAll();
        CutinManager.Instance.HideCutin();
        Manager.HideAllUIBase<UIBarBase>();
        Manager.HideAllUIBase<UICutInBase>();
    }
}
