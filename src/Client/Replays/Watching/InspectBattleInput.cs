namespace ZarnGame.Client;

/// <summary>A seat of a watched battle. It answers nothing: the inputs come from the room.</summary>
public class InspectBattleInput : SpectatedBattleInput
{
    public override Type attachUIType => typeof(InspectInputPanel);
}
