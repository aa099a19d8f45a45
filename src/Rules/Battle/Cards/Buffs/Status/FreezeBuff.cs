namespace ZarnGame;

/// <summary>The holder stays where he is: his dice show nothing and his slot does nothing.</summary>
public class FreezeBuff : AbilityBuffBase
{
    private const float Points = -90;

    public FreezeBuff(int roundCount)
    {
        buffType = EBuffType.Freeze;
        this.roundCount = roundCount;
        mBuffSustainRule = EBuffSustainRule.TurnEnd;
        utilityType = EBuffUtilityType.NegativeFreeze;
    }

    /// <summary>For the side whose card it is.</summary>
    public void SetFreezeBuffForSelf() => mBuffSustainRule = EBuffSustainRule.TurnStart;

    public override bool AbleToTriggerGrid() => false;

    public override bool IsFreezeMoving() => true;

    public override List<DisplayActionBase>? OnAddThis(BattleModel model, int playerIndex) =>
        [new PerformanceDA(model.getPlayer(playerIndex)!.characterCard.cardId, playerIndex, CharacterEvent.GetFreeze, effectName: null)];

    public override float GetBuffPoint(BattleModel battleModel, PlayerBase player) => Points;
}
