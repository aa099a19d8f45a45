namespace ZarnGame.Client;

/// <summary>A seat that the computer plays while the screen shows it as the local player's own.</summary>
public class ConnectSelfAIBattleInput : ConnectAIBattleInput
{
    public override bool isSelf => true;

    public override Type attachUIType => typeof(BattleInputPanel1);
}
