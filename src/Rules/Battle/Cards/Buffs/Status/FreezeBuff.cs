namespace ZarnGame;

/// <summary>The holder can't move: the dice show zero and the slot has no effect.</summary>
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

    /// <summary>Adjusts the duration for a holder on the caster's own side.</summary>
    public void SetFreezeBuffForSelf() => mBuffSustainRule = EBuffSustainRule.TurnStart;

    public override bool AbleToTriggerGrid() => false;

    public override bool IsFreezeMoving() => true;

    public override List<DisplayActionBase>? OnAddThis(BattleModel model, int playerIndex) =>
        [new PerformanceDA(model.getPlayer(playerIndex)!.characterCard.cardId, playerIndex, CharacterEvent.GetFreeze, effectName: null)];

    public override List<DisplayActionBase>? OnTurnEnd(BattleModel battleModel) => WideAwakeBuff.After(this, buffCarrier, battleModel);

    /// <summary>Stops the player's next throw and freezes them, unless they have just lost a turn.</summary>
    public static List<DisplayActionBase> Seize(PlayerBase player, int turns, BattleModel model) =>
        player.buffCarrier.IsWideAwake ? [] : new FreezeBuff(turns).Hold(player, model);

    /// <summary>The same, whatever has happened to the player before.</summary>
    public List<DisplayActionBase> Hold(PlayerBase player, BattleModel model) =>
        [new ApplyDiceBuffDA(player.playerIndex, [new DiceBuff(0)]), .. player.buffCarrier.AddBuff(this, model)];

    public override float GetBuffPoint(BattleModel battleModel, PlayerBase player) => Points;
}
