namespace ZarnGame.Client;

/// <summary>The only seat of the reward map.</summary>
public class RewardMapBattleInput : LocalBattleInput
{
    public override Type attachUIType => typeof(RewardMapInputPanel);
}
