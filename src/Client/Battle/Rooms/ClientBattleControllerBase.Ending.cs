namespace ZarnGame.Client;

// What comes after the battle.
public partial class ClientBattleControllerBase
{
    /// <summary>The server's conclusion; <c>null</c> until it arrives, and in local battles.</summary>
    public FinishBattleEvent? finishBattleEvent;

    /// <summary>Runs when the player leaves the result, before the battle is destroyed.</summary>
    public Action? callBackWhenLeaveResultPanel;

    /// <summary>The result has been opened, so there is nothing left to resume.</summary>
    public bool IsOverOnScreen { get; internal set; }

    public virtual void SetCloseResultPanelCallBack(Action? callBack) => callBackWhenLeaveResultPanel = callBack;

    /// <summary>The popup that tells how the battle ended.</summary>
    protected internal virtual BattleResultPopup GetResult() => BattleResultPopup.Of(battleSetting.gameMode);

    /// <summary>The server has been silent for too long.</summary>
    protected internal virtual void LoseConnection(GameOPResultCode reason) { }
}
