namespace ZarnGame.Client;

/// <summary>A seat of a replay. It answers nothing: the inputs come from the record.</summary>
public class ReplayBattleInput : SpectatedBattleInput
{
    public override Type attachUIType => typeof(ReplayInputPanel);
}
