namespace ZarnGame;

/// <summary>Starts with awake secrets; lost life turns into ice patches.</summary>
public class Vyx_SnowGirl_PassiveBuff(CardLevelExcelEntity levelRow) : LostLifeCardPassiveBase(levelRow, cardId: (int)levelRow.param2)
{
    protected readonly int cardID_TrapIce = (int)levelRow.param2;
    private readonly int cardCount_Awake = (int)levelRow.param3;
    private readonly int cardID_Awake = (int)levelRow.param4;

    public override List<DisplayActionBase>? OnTurnStart(BattleModel model)
    {
        base.OnTurnStart(model);
        return model.turnCount == 1 ? [.. Enumerable.Range(0, cardCount_Awake).Select(_ => GiveOwnLevelOf(cardID_Awake))] : [];
    }

    /// <summary>The card at the passive's level, or at its lowest if that is higher.</summary>
    protected GainOneCardDA GiveOwnLevelOf(int cardId)
    {
        var lowest = CardLevelExcelManager.Instance.GetDataBy_CardID_WithLeastLevel(cardId)?.cardLevel ?? 1;
        return GiveCard(cardId, Math.Max(lowest, passiveCardLevel.cardLevel));
    }
}
