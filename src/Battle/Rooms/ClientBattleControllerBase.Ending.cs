namespace ZarnGame.Battle;

// What comes after the battle.
public partial class ClientBattleControllerBase
{
    /// <summary>The server's conclusion; <c>null</c> until it arrives, and in local battles.</summary>
    public FinishBattleEvent? finishBattleEvent;

    /// <summary>The conclusion came with a resume: the battle had ended before the player was back.</summary>
    public bool HasEndedMeanwhile { get; set; }

    /// <summary>Runs when the player leaves the result, before the battle is destroyed.</summary>
    public Action? callBackWhenLeaveResultPanel;

    /// <summary>The result has been opened, so there is nothing left to resume.</summary>
    public bool IsOverOnScreen { get; set; }

    public virtual void SetCloseResultPanelCallBack(Action? callBack) => callBackWhenLeaveResultPanel = callBack;

    /// <summary>The class of the popup that tells how the battle ended; <c>null</c> for the usual one of its mode.</summary>
    public virtual Type? ResultType => null;

    /// <summary>The server has been silent for too long.</summary>
    public virtual void LoseConnection(GameOPResultCode reason) { }
}
