namespace ZarnGame.Battle;

/// <summary>A battle that this device alone decides, against opponents who think.</summary>
public class ClientLocalAIBattleController : ClientLocalBattleController
{
    protected override BattleInputType OpponentType => BattleInputType.LocalAI;
}
