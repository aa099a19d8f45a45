namespace ZarnGame;

// The time of a turn, and players who take long.
public partial class BattleInputPanel1
{
    /// <summary>The own time has run out.</summary>
    public void WhenTimesUp()
    {
        if (inputExecutor is null || !IsOwnTurn) return;
        SetStateWithType(EBattlePanelState.Block);
        bottomArea.SetSingleState(EBattleBState.PlayerBlock);
    }

    /// <summary>Somebody has done something.</summary>
    public void ResetActionTime() { }

    public void CloseThinking() { }
}
