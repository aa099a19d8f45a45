namespace ZarnGame;

/// <summary>Winds up the bomb that the target has, and makes it stronger.</summary>
public class PrincessYlvane_ChCardV2 : PrincessYlvane_ChCard
{
    public override List<DisplayActionBase> GetDAList(BattleModel model, UsingCardInput input)
    {
        var bomb = model.players[input.targetPlayerIndex].buffCarrier.buffDictionary.Values
            .FirstOrDefault(static buff => buff.BuffType == EBuffType.TimeBomb);
        return bomb == null
            ? base.GetDAList(model, input)
            : [new ModifyBuffDA(input.targetPlayerIndex, bomb.BuffId, [cardLevelExcel!.param1, cardLevelExcel.param3], bomb)];
    }
}
